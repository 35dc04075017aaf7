import dayjs from 'dayjs';
import { use } from 'react';
import { useSelector } from 'react-redux';
import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { getUserType } from '@/helpers/profiles';
import { publish } from '@/platform/bus';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { FamilyContext, SelectedPatientContext } from '@/providers/handedDown';

const home: NavigationRequest = { name: AppRoutes.HOME, isReset: true };

/** Goes back, or home, and reports who did so on which page. */
export function useLeaveTab(isBack: boolean, page?: string) {
  const patient = use(SelectedPatientContext);
  const family = use(FamilyContext);
  const { orvanaSubscriptionId } = useSelector(orvanaMembershipSelector);

  return () => {
    if (isBack) publish(PubSubTypes.Back);
    else publish(PubSubTypes.Navigation, home);
    postCleverTapEvent(CleverTapEventName.HOME_ICON_CLICKED, {
      'Patient name': `${patient?.firstName ?? ''} ${patient?.lastName ?? ''}`,
      'Patient UHID': patient?.uhid,
      'Patient gender': patient?.gender,
      'Mobile Number': patient?.mobileNumber,
      'Customer ID': patient?.id,
      'Patient age': Math.round(dayjs().diff(patient?.dateOfBirth || 0, 'year', true)),
      User_Type: getUserType(family),
      'Page name': page,
      'Orvana Member': orvanaSubscriptionId ? 'True' : 'False',
    });
  };
}
