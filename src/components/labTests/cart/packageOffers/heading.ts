import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { spacedRupees } from '@/helpers/money';
import type { RecommendedPackage } from './offers';

/** How many tests a package adds, and at which price; undefined if the price stays the same. */
export function headingOf(
  { extraInclusionsCount }: Pick<RecommendedPackage, 'extraInclusionsCount'>,
  newTests: string,
  priceDiff: number,
  patientCount = 1,
) {
  if (!priceDiff) return undefined;
  const forAll = patientCount > 1 ? ` for ${patientCount} patients` : '';
  const price = `${spacedRupees(Math.round(priceDiff))} Only${forAll}`;
  if (!newTests) return priceDiff < 0 ? diagnosticsCartPage.addExtraTest : `Add a package @ ${price}`;
  const count = extraInclusionsCount ?? 0;
  if (priceDiff < 0) return `Add ${count} more tests @ no extra cost`;
  return `Add ${count} more ${count > 1 ? 'Tests' : 'Test'} @ ${price}`;
}
