import { HOUR } from '../core/dates.ts';
import { places } from '../maps/places.ts';
import type { Product } from './catalogue.ts';

/** Where a pin code lies and which hub serves it. Pin codes that share three digits are neighbours. */
export function areaOf(pincode: string | null | undefined) {
  if (!/^[1-9]\d{5}$/.test(pincode ?? '')) return undefined;
  const place =
    places.find((one) => one.pincode === pincode) ??
    places.find((one) => one.pincode.slice(0, 3) === pincode!.slice(0, 3));
  return place && { ...place, pincode: pincode!, hub: `${place.stateCode}_${place.pincode.slice(0, 3)}` };
}

/** Known, but no rider goes there, and no pharmacy is near. */
const remote = '682025';
/** Pin codes that are known, but that no rider goes to. */
const unserved = ['682024', remote];

/** Where medicines are delivered. */
export const isServed = (pincode: string | null | undefined) =>
  areaOf(pincode) !== undefined && !unserved.includes(pincode!);

export const expressHours = 4;

/** A few products are sold out everywhere, a few more in one region. */
export function isInStock({ id }: Pick<Product, 'id'>, pincode?: string | null) {
  if (id % 41 === 7) return false;
  return (id + Number(pincode?.slice(0, 3) ?? 0)) % 47 !== 11;
}

/** Hours until a product arrives: from the pharmacy near by, or from the hub. */
const hoursOf = ({ id }: Product) => (id % 9 === 4 ? 30 : expressHours);

/** The next full hour by which a rider can come: between 9 in the morning and 9 in the evening. */
export function arrival(hours: number, from = Date.now()) {
  const at = new Date(Math.ceil((from + hours * HOUR) / HOUR) * HOUR);
  if (at.getHours() > 21) at.setDate(at.getDate() + 1);
  if (at.getHours() > 21 || at.getHours() < 9) at.setHours(9, 0, 0, 0);
  return at;
}

/** In these cities a pharmacist first has to send for what a prescription names. */
const waits: Record<string, number | undefined> = { Bengaluru: 48, Mysuru: 72 };

/** When an order by prescription arrives. */
export const prescriptionArrival = (pincode: string | null | undefined) =>
  arrival(waits[areaOf(pincode)?.city ?? ''] ?? expressHours);

export type Delivery = { exists: boolean; hours: number; at: Date; storeType: 'store' | 'hub' };

export function deliveryOf(product: Product, pincode: string | null | undefined): Delivery {
  const hours = hoursOf(product);
  return {
    exists: isServed(pincode) && isInStock(product, pincode),
    hours,
    at: arrival(hours),
    storeType: hours === expressHours ? 'store' : 'hub',
  };
}

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
const two = (value: number) => String(value).padStart(2, '0');

/** As the delivery-time service writes moments: 05-Mar-2030 19:30. */
export const tatText = (at: Date) =>
  `${two(at.getDate())}-${months[at.getMonth()]}-${at.getFullYear()} ${two(at.getHours())}:${two(at.getMinutes())}`;

/** Whom to call where no rider goes. */
export const nearestPharmacy = (pincode: string) =>
  pincode === remote ? {} : { phoneNumber: storeOf(pincode).phone };

/** The pharmacy that delivers, or where an order is picked up. */
export function storeOf(pincode: string | null | undefined) {
  const area = areaOf(pincode) ?? areaOf('500033')!;
  return {
    storeCode: `VP${area.pincode}`,
    storename: `Velora Pharmacy ${area.area}`,
    address: `${area.area}, ${area.city}, ${area.state} ${area.pincode}`,
    city: area.city,
    state: area.state,
    zipcode: area.pincode,
    phone: '08000000000',
    workinghrs: '24 Hrs',
  };
}
