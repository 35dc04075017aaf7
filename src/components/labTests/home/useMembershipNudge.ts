import { useSelector } from 'react-redux';
import { useConfiguration } from '@/config/useConfiguration';
import type { ItemId } from '@/helpers/labTests/types';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { getCityNudgeMessage } from '../plans/model';

/** What the operator tells the users of a city of the membership; undefined where nothing is to be told. */
export function useMembershipNudge(cityId: ItemId | undefined) {
  const { paysMemberPrices: isMember } = useDiagnosticsCart();
  const { isMembershipUnknown } = useSelector(orvanaMembershipSelector);
  const conditions = useConfiguration().DIAGNOSTICS_NUDGE_MESSAGE_CONDITION;
  const isWanted = conditions.some(({ Orvana, NonOrvana }) => (isMember ? Orvana : NonOrvana));
  const { getCityConfigDetails, isCityMsgVisible } = getCityNudgeMessage(undefined, cityId);
  // Who may be a member already is sold no membership.
  if (!isMember && isMembershipUnknown) return undefined;
  return isWanted && isCityMsgVisible ? getCityConfigDetails : undefined;
}
