/*
 * Asks the content service about tests in one city, and answers with an empty list both when it
 * declines and when the call fails.
 */
import type { Maybe } from '@/common/maybe';
import { AppConfig } from '@/config/AppConfig';
import { getDiagnosticCartItemReportGenDetails } from '@/api/content';
import type { LabTestCartDetails } from '@/api/contentTypes';
import { CommonBugFender } from '@/platform/logging';
import type { ItemId } from './types';

/** How to prepare for tests, and when their reports come. Empty when that cannot be found out. */
export async function fetchTestReportGenDetails(
  ids: string | readonly ItemId[],
  cityId?: Maybe<ItemId>,
): Promise<LabTestCartDetails[]> {
  // Both forms end alike: "7,8" and ["7", 8] become "7,8".
  const itemIds = (typeof ids === 'string' ? ids.split(',') : ids).map(Number).join(',');
  const city = Number(cityId) || AppConfig.Configuration.DIAGNOSTIC_DEFAULT_CITYID;
  try {
    const { data } = await getDiagnosticCartItemReportGenDetails(itemIds, city);
    // An answer without success or data ends as an empty list too, but is not logged.
    return (data.success && data.data) || [];
  } catch (error) {
    void CommonBugFender('helpers_fetchTestReportGenDetails', error);
    return [];
  }
}
