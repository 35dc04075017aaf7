/*
 * Loads the products that are bought along with one product at the place of the cart. The pin code
 * is first turned into a rough point, which goes into the query together with the SKU. The product
 * itself leads the list.
 */
import { useSelector } from 'react-redux';
import type { ProductDetails } from '@/common/pharmacyTypes';
import { useClient } from '@/graphql/client/context';
import { PHARMACY_FREQUENTLY_BOUGHT_TOGETHER } from '@/graphql/documents/pharmacy/discovery';
import { useLoad } from '@/helpers/useLoad';
import { placeOfCart } from '../../places/placeOfCart';
import { roughPointOf } from './roughPoint';

export type BundleItem = {
  sku: string;
  name: string;
  price: number;
  specialPrice?: number;
  image?: string | null;
};

/**
 * With the product itself, the list holds three at most.
 */
const MOST_OTHERS = 2;

type Listed = {
  sku?: string | null;
  name?: string | null;
  price?: number | string | null;
  special_price?: number | string | null;
  image?: string | null;
};

/**
 * Brings both sources, the product and its add-ons, into one shape. A special price of null, 0 or
 * text that is no number becomes undefined; "120.5" becomes 120.5.
 */
const itemOf = ({ sku, name, price, special_price, image }: Listed): BundleItem => ({
  sku: sku ?? '',
  name: name ?? '',
  price: Number(price ?? 0),
  specialPrice: Number(special_price) || undefined,
  image,
});

/**
 * One shared array, so that renders without an answer return the same reference.
 */
const none: BundleItem[] = [];

/** A product and what is bought along with it; empty where nothing is. */
export function useBoughtTogether(details: ProductDetails | undefined): BundleItem[] {
  const client = useClient();
  const { pincode } = useSelector(placeOfCart);

  async function ask(known = none) {
    // Without the place there is nothing to choose from.
    const point = await roughPointOf(pincode).catch(() => undefined);
    // Only a failed lookup stops here. An empty point is still truthy, so the query then goes out
    // without coordinates.
    if (!point || !details?.sku) return known;
    const { data } = await client.query({
      query: PHARMACY_FREQUENTLY_BOUGHT_TOGETHER,
      variables: { pharmaBoughtTogetherInput: { sku: details.sku, pincode, ...point } },
    });
    const others = data.pharmaBoughtTogether?.addOns ?? [];
    if (!others.length) return known;
    return [itemOf({ ...details, image: details.image?.[0] }), ...others.slice(0, MOST_OTHERS).map(itemOf)];
  }
  const { answer } = useLoad('ProductDetails_fetchBoughtTogether', ask, {
    key: details?.sku ?? '',
    // The product is read anew for another place, and so are these.
    params: details,
  });
  return answer ?? none;
}
