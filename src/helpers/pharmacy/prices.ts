export const getSpecialPriceFromRelativePrices = (price: number, specialPrice: number, newPrice: number) =>
  (specialPrice / price) * newPrice;

/**
 * What a product page shows: the price at the user's pin code, when it is known and close enough to the
 * catalogue's to be trusted, with the discount kept in proportion.
 */
export function getPriceAndSpecialPrice(
  price = 0,
  specialPrice: number | string = 0,
  unitMrp = 0,
  packSize: number | string = 0,
  thresholdPercentage = 0,
): { price: number | string; specialPrice: number | string } {
  const packPrice = unitMrp * Number(packSize);
  const isClose = Math.abs(((price - packPrice) / price) * 100) < thresholdPercentage;
  if (!packPrice || !isClose) return { price, specialPrice };
  return {
    price: packPrice.toFixed(2),
    specialPrice: getSpecialPriceFromRelativePrices(price, Number(specialPrice), packPrice),
  };
}

export function isCartPriceWithInSpecifiedRange(
  oldPrice: number,
  newPrice: number,
  upperPercentage: number,
  lowerPercentage: number,
) {
  const change = Math.abs(((oldPrice - newPrice) / oldPrice) * 100);
  return change >= lowerPercentage && change <= upperPercentage;
}
