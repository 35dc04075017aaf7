/*
 * Picks a city's membership nudge from the configuration and words what membership would bring.
 * The nudge table is read from AppConfig at each call, so a changed configuration counts from the
 * next call on. The texts depend on nothing but the two amounts passed in, and nothing is kept
 * between calls.
 */
import type { Maybe } from '@/common/maybe';
import { AppConfig } from '@/config/AppConfig';
import type { NudgeMessage } from '@/config/labTestValues';
import { diagnosticsOrvana } from '@/config/strings/labTestCart';
import { roundOff } from '@/helpers/labTests/savings';
import type { ItemId } from '@/helpers/labTests/types';
import { plainRupees, rupees } from '@/helpers/money';

type NudgeTable = Maybe<Record<string, NudgeMessage | undefined>>;

const EVERY_OTHER_CITY = '0';

/**
 * A city's own entry wins even when it is hidden; the fallback serves where that entry is null or
 * undefined.
 */
export const findCitySpecificNudgeMessage = (table: NudgeTable, cityKey: string) =>
  table?.[cityKey] ?? table?.[EVERY_OTHER_CITY];

/** What the lab-test pages of a city tell of the membership. A known location counts before `cityId`. */
export function getCityNudgeMessage(location: Maybe<{ cityId?: Maybe<ItemId> }>, cityId: Maybe<ItemId>) {
  // An empty object is as good as no location, so `cityId` decides then.
  const isKnown = location != null && Object.keys(location).length > 0;
  const getCityConfigDetails = findCitySpecificNudgeMessage(
    AppConfig.Configuration.DIAGNOSTICS_HOMEPAGE_ORVANA_NUDGE_MESSAGE,
    String(isKnown ? location.cityId : cityId),
  );
  return { getCityConfigDetails, isCityMsgVisible: getCityConfigDetails?.visible === true };
}

const noTexts = {
  firstLineLeftText: '',
  firstLineMiddleText: '',
  firstLineRightText: '',
  secondLineLeftText: '',
  secondLineRightText: '',
};
const CASHBACK = diagnosticsOrvana.getAdditionalCashback;

/** What membership would bring with an order. A first-line text that is empty leaves the page's own in place. */
export function textToShowForNonOrvana(orvanaSaving: number, totalOrvanaCashback: number): typeof noTexts {
  if (orvanaSaving > 0 && totalOrvanaCashback > 0)
    return {
      ...noTexts,
      secondLineLeftText: CASHBACK,
      secondLineRightText: rupees(roundOff(totalOrvanaCashback)),
    };
  // Reached with a positive saving but no cashback, or with a negative saving: neither changes the
  // page.
  if (orvanaSaving !== 0) return noTexts;
  if (totalOrvanaCashback > 0)
    return {
      ...noTexts,
      firstLineLeftText: CASHBACK,
      firstLineMiddleText: plainRupees(totalOrvanaCashback),
    };
  if (totalOrvanaCashback !== 0) return noTexts;
  // Both amounts are exactly 0 here. The middle text is a space, not an empty string, so it still
  // replaces the page's own.
  return {
    ...noTexts,
    firstLineLeftText: diagnosticsOrvana.extraCashbackOnOrvana,
    firstLineMiddleText: ' ',
  };
}
