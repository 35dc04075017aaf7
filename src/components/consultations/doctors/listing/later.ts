export { FilterScene } from '../filter/FilterScene';
export { BookingRequest } from '../request/BookingRequest';
export { NearbyPopup } from '../sort/NearbyPopup';
