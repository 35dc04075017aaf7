import { useCartChange } from '../cart/shared/useCartChange';

type Place = {
  /** Of a saved address; the back end knows the rest of it. */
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
