/*
 * Builds the entries of the account menu with their titles, icons and press handlers. All but the
 * referral entry get their handler from `leadTo`, which reports the choice, opens the screen and
 * then reports the profile access. The referral entry sends its own event and leaves it to
 * `useWithCampaign` when its screen opens. Analytics and the patient id in the params come from
 * the current patient, while `profile` supplies just the mobile number for the family members.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation, ScreenName } from '@/common/navigation';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { AppointmentsIcons } from '@/components/ui/icons/AppointmentsIcons';
import { Location } from '@/components/ui/icons/Location';
import { ManageProfileIcon } from '@/components/ui/icons/ManageProfileIcon';
import { MyMembershipIcon } from '@/components/ui/icons/MyMembershipIcon';
import { NeedHelpIcon } from '@/components/ui/icons/NeedHelpIcon';
import { OrdersAndAppointments } from '@/components/ui/icons/OrdersAndAppointments';
import { ReferAndEarn } from '@/components/ui/icons/ReferAndEarn';
import { CleverTapEventName as events, type CleverTapEvent } from '@/helpers/analytics/names';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { useWithCampaign } from '@/components/shared/referral/useWithCampaign';
import { entryChosen, profileAccessed, referralChosen } from './events';

type MenuEntry = { title: string; icon: ReactNode; onPress: () => void };

/** The entries that lead to other screens. */
export function useMenu(profile: Patient | undefined): MenuEntry[] {
  const navigation = useNavigation<Navigation>();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  // The key has spaces, hence the rename; the value goes into the referral event alone.
  const { 'Orvana Membership Added': membershipAdded } = useSelector(pharmacyOrvanaAttributesSelector);
  const who = { patient, family };

  // Returns the handler instead of acting, so calling it while rendering sends and opens nothing
  // before the tap. `type` is the name that AppsFlyer and Firebase receive and may differ from the
  // title: 'Orders & Appointments' reports 'Orders & Transactions'.
  const leadTo =
    (route: ScreenName, params: object | undefined, event: CleverTapEvent, type: string) => () => {
      entryChosen(event, who);
      navigation.navigate(route, params);
      profileAccessed(type);
    };

  const openReferral = useWithCampaign('MyAccount_GetRewardCampaignID', () => {
    // The campaign may have loaded after the user has left.
    if (navigation.isFocused()) navigation.navigate(AppRoutes.ShareReferLink, { comingFrom: 'my account' });
  });
  // The event goes out on the tap itself, before `openReferral` runs, so the tap is reported even
  // when the user leaves and `ShareReferLink` does not open.
  function refer() {
    referralChosen(who, membershipAdded);
    openReferral();
  }

  // `patientId` is undefined while there is no current patient. The appointments get these params
  // with `isBack` added, the orders menu gets them as they are.
  const ofPatient = { patientId: patient?.id, fromNotification: false };
  return [
    {
      title: 'Manage Family Members',
      icon: <ManageProfileIcon />,
      onPress: leadTo(
        AppRoutes.ManageProfile,
        { mobileNumber: profile?.mobileNumber },
        events.MY_ACCOUNT_FAMILY_MEMBER_CLICK,
        'Manage Family Members',
      ),
    },
    {
      title: 'Address Book',
      icon: <Location />,
      onPress: leadTo(
        AppRoutes.AddressBook,
        undefined,
        events.MY_ACCOUNT_ADDRESS_BOOK_CLICKED,
        'Address Book',
      ),
    },
    {
      title: 'My Appointments',
      icon: <AppointmentsIcons />,
      onPress: leadTo(
        AppRoutes.Consult,
        { ...ofPatient, isBack: true },
        events.CONSULT_ACTIVE_APPOINTMENTS,
        'My Appointments',
      ),
    },
    {
      title: 'Orders & Appointments',
      icon: <OrdersAndAppointments />,
      onPress: leadTo(
        AppRoutes.TxnsandPayments,
        ofPatient,
        events.MY_ACCOUNT_PAYMENT_CLICKED,
        'Orders & Transactions',
      ),
    },
    {
      title: 'Orvana & Other Memberships',
      icon: <MyMembershipIcon style={{ width: 24, height: 24 }} resizeMode="contain" />,
      onPress: leadTo(
        AppRoutes.MyMembership,
        { comingFrom: 'MyAccount' },
        events.MY_ACCOUNT_MEMBERSHIP_CLICKED,
        'Orvana & Membership',
      ),
    },
    { title: 'Refer & Earn', icon: <ReferAndEarn />, onPress: refer },
    {
      title: 'Need Help',
      icon: <NeedHelpIcon />,
      onPress: leadTo(AppRoutes.MobileHelp, undefined, events.MY_ACCOUNT_NEED_HELP_CLICKED, 'Need Help'),
    },
  ];
}
