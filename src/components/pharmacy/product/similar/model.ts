/*
 * Turns a fast substitute into what its card can show. productOfSubstitute maps it to the common
 * product shape, whose price and specialPrice substitutePrices then words, while arrivalOf works
 * separately on the delivery fields.
 */
import { AppConfig } from '@/config/AppConfig';
import { dateFormatterDDMM } from '@/helpers/dates';
import { getDiscountPercentage, percentOff, rupees } from '@/helpers/money';
import { productOfCatalogue, type Product } from '../../productCards/model';
import type { FastSubstitute } from '../related/useFastSubstitutes';

/** The substitute as a product, at the price of the pharmacy that delivers it. */
export function productOfSubstitute(substitute: FastSubstitute): Product {
  const { price, tatPrice, image, is_in_stock, MaxOrderQty } = substitute;
  // A missing price counts as 0, and no delivering price is below that, so no special price
  // arises.
  const listPrice = price ?? 0;
  // With a list price of 100, a tatPrice of 85 becomes the special price; 100, 0 or null leaves it
  // undefined.
  return productOfCatalogue({
    ...substitute,
    id: 0,
    price: listPrice,
    special_price: tatPrice && tatPrice < listPrice ? tatPrice : undefined,
    image: image ?? '',
    is_in_stock: is_in_stock ?? 0,
    MaxOrderQty: MaxOrderQty ?? 0,
  });
}

/** When a substitute would come: the nearest say it in hours. */
export function arrivalOf({ tat, tatDuration }: Pick<FastSubstitute, 'tat' | 'tatDuration'>) {
  const hours = tatDuration?.[0];
  // The null check lets 0 hours through as a real value.
  if (hours != null && hours <= AppConfig.Configuration.EXPRESS_MAXIMUM_HOURS)
    return { isExpress: true, text: `within ${hours} hours` };
  return { text: tat ? `Delivery By\n${dateFormatterDDMM(tat, 'D MMM | hh:mm A')}` : '' };
}

export function substitutePrices({ price, specialPrice }: Pick<Product, 'price' | 'specialPrice'>) {
  if (!specialPrice) return { price: rupees(price) };
  // For 100 and 85 this gives "15.0", keeping the decimal even when it is zero.
  const discount = getDiscountPercentage(price, specialPrice).toFixed(1);
  return { price: rupees(specialPrice), listPrice: `MRP ${rupees(price)}`, discount: percentOff(discount) };
}
