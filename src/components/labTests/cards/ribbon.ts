import { diagnosticsDisplayPrice } from '@/helpers/labTests/prices';
import { createCashbackRibbonText, hasOrvanaPriceForItem } from '@/helpers/labTests/savings';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';

export type Ribbon = { leftText?: string; cashbackText?: string };

/** What divides the width of the screen into that of the ribbon, where an item has a row to itself. */
export function ribbonPart(isMember: boolean, leftText?: string, rightText?: string, ofBoth = 1.85) {
  if (!leftText) return 2.7;
  if (rightText) return isMember ? ofBoth : 2.15;
  return isMember ? 3 : 3.7;
}

/** What membership brings with an item of the cart. */
export function ribbonOf(item: DiagnosticsCartItem, isMember: boolean): Ribbon | undefined {
  const prices = diagnosticsDisplayPrice(item, isMember);
  const orvanaPrice = item.orvanaSpecialPrice ?? 0;
  const hasOrvanaPrice = hasOrvanaPriceForItem(prices, isMember, prices.priceToShow, orvanaPrice);
  const { leftText, rightText } = createCashbackRibbonText(
    isMember,
    hasOrvanaPrice,
    orvanaPrice,
    item.additionalCashback,
  );
  return leftText || rightText ? { leftText, cashbackText: rightText } : undefined;
}
