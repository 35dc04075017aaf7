/*
 * Tells CleverTap of a one-tap package being viewed and of a press on the purchase button. Both
 * start from the shared fields about the buyer and add what belongs to the moment.
 */
import type { ConsultPackageDetails, ConsultPlan } from '@/api/contentTypes';
import type { Reader } from '@/components/shared/booking/useReader';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { getUserType } from '@/helpers/profiles';
import { aboutHome } from '../../../doctors/search/events';
import { aboutBuyer, aboutPlan } from '../../events';

/**
 * The fields about home and membership go along just for a reader whose home is new; spreading
 * false adds nothing.
 */
export const oneTapViewed = (reader: Reader) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_ONETAP_PACKAGE_VIEWED, {
    ...aboutBuyer(reader.patient),
    Relation: reader.patient?.relation,
    'Package Name': 'OneTap',
    ...(reader.home.isNew && {
      ...aboutHome(reader),
      'Orvana User': reader.isMember,
      User_Type: getUserType(reader.family),
    }),
  });

type Chosen = { details: ConsultPackageDetails; plan: ConsultPlan | undefined; isOneTap: boolean };

export function purchasePressed({ patient }: Reader, { details, plan, isOneTap }: Chosen) {
  // The two names are keys of CleverTapEventName, so renaming a key there must be followed here.
  const event = isOneTap ? 'CONSULT_PACKAGE_BOOK_ONE_TAP_CLICKED' : 'CONSULT_PACKAGE_PROCEED_TO_PAY_CLICKED';
  postCleverTapEvent(CleverTapEventName[event], {
    ...aboutBuyer(patient),
    ...aboutPlan(details, plan),
    'Plan Price': plan?.PlanPrice,
    ...(isOneTap && { Vertical: 'one-tap' }),
  });
}
