import { useCartChange } from '../cart/shared/useCartChange';

type Place = {
  /** The id of a saved address, which is enough for the back end. */
  id?: string;
  zipcode?: string | null;
  latitude?: number | null;
  longitude?: number | null;
};

/** Sends the cart to another place. What the cart then says of its place is what screens show. */
export function usePlaceChange() {
  const change = useCartChange();
  return ({ id, zipcode, latitude, longitude }: Place) =>
    change('ADDRESS_CHANGE', {
      address: {
        id,
        zipcode,
        coordinate: latitude && longitude ? { latitude, longitude } : undefined,
      },
    });
}
