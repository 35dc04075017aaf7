/*
 * Gathers what the membership page needs, from route parameters, shared app data, the store and
 * the loaded details, into one object for the view. The plan's loaded name decides first which of
 * three views applies, and the subscription id follows the same choice. The hook also holds the
 * popup that is open, which the benefit action can set, and reports the visit after mounting.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Orvana } from '@/config/strings/membership';
import { postOrvanaWEGEvent } from '@/helpers/analytics/membershipEvents';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { holdsMembership, orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { useMembershipDetails, type MembershipOpening } from '../loads/useMembershipDetails';
import { useBenefitAction } from './benefits/useBenefitAction';
import type { Popup } from './MembershipPopups';
import { partnerPage } from './model';

export type MembershipDetailsParams = MembershipOpening & {
  /** Callers hand it on; the page finds out by itself. */
  isActive?: boolean;
  /** Where the user comes from, for reports. */
  comingFrom?: string;
  /** With it, "back" leads to the list of memberships. */
  source?: string;
};

export function useDetailsPage() {
  const navigation = useNavigation<StackNavigation>();
  // The route can be opened without parameters; the default lets the code below read fields
  // without checking.
  const { params = {} } = useRoute<RouteProp<{ MembershipDetails: MembershipDetailsParams | undefined }>>();
  const app = useAppCommonData();
  const patient = useCurrentPatient();
  const { orvanaSubscriptionId, orvanaPlanValidity, renewNow } = useSelector(orvanaMembershipSelector);
  const isMember = useSelector(holdsMembership);
  const { varaSubscriptionId } = useSelector(pharmacyHomepageSelector);
  const details = useMembershipDetails(params);
  const [popup, setPopup] = useState<Popup>();
  const { corporatePlan, planName } = details;

  const isOrvana = planName === Orvana.planName;
  // The Orvana name wins over the route's flag, so a page opened with isCorporatePlan is still
  // shown as Orvana when the loaded plan has that name.
  const isCorporate = !isOrvana && Boolean(params.isCorporatePlan);
  const partnerPlan = app.varaUserSubscriptions;
  const followBenefit = useBenefitAction({ isOrvana, corporatePlan, onPopup: setPopup });

  // An effect event reads the current patient and store values without making them dependencies,
  // so a later change to them doesn't send the report again.
  const reportView = useEffectEvent(() => {
    tagScreenForUxCam('Orvana Landing Page');
    // Tests the route's type rather than the loaded planName, as the report runs right after
    // mounting and doesn't wait for the details. Other types get the screen tag but no event.
    if (params.membershipType !== Orvana.planName) return;
    const runningState = renewNow === 'yes' ? 'About to Expire' : 'Not Expiring';
    // Expiry outranks the renewal flag: an expired plan with renewNow 'yes' is reported as
    // Expired.
    const state = params.isExpired ? 'Expired' : runningState;
    postOrvanaWEGEvent(patient, state, 'viewed', orvanaPlanValidity, isMember, params.comingFrom);
  });
  useEffect(() => reportView(), []);

  function subscriptionId() {
    if (isOrvana) return orvanaSubscriptionId;
    // A corporate plan that is missing or has no _id gives an empty string.
    return isCorporate ? (corporatePlan?._id ?? '') : varaSubscriptionId;
  }

  // The details are spread first, so a field of the same name below replaces theirs. As const
  // keeps view a union of three literals instead of a plain string.
  return {
    ...details,
    comingFrom: params.comingFrom,
    view: isOrvana ? 'orvana' : isCorporate ? 'corporate' : 'partner',
    partner: partnerPage(planName, partnerPlan, app.varaUpgradeUserSubscriptions),
    subscriptionId: subscriptionId(),
    popup,
    setPopup,
    followBenefit,
    openHome: () => navigation.navigate(AppRoutes.TabBar),
    goBack() {
      const { source } = params;
      // An empty source counts as none and takes the plain step back. Otherwise popTo returns to
      // the list and hands it the source again.
      if (source)
        navigation.popTo(AppRoutes.MyMembership, { source, comingFrom: AppRoutes.MembershipDetails });
      else navigation.goBack();
    },
  } as const;
}
