/*
 * Gives a press handler that first navigates and then sends an analytics event. The patient, the
 * family and the membership are read while rendering, since hooks cannot run inside the handler.
 */
import { use } from 'react';
import { useSelector } from 'react-redux';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { nameOf, roundedAge } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { goTo } from '@/helpers/goTo';
import { getUserType } from '@/helpers/profiles';
import { publish } from '@/platform/bus';
import { holdsMembership } from '@/store/orvanaMembership/slice';
import { FamilyContext, SelectedPatientContext } from '@/providers/kitContexts';

/** Goes back, or home, and reports who did so on which page. */
export function useLeaveTab(isBack: boolean, page?: string) {
  const patient = use(SelectedPatientContext);
  const family = use(FamilyContext);
  const isMember = useSelector(holdsMembership);

  // The values are those of the last render, so the event still describes the page being left
  // although the navigation has been asked for before.
  return () => {
    if (isBack) publish(PubSubTypes.Back);
    else goTo({ name: AppRoutes.HOME, isReset: true });
    // Without a selected patient the fields read with `?.` are undefined, and the event is sent
    // all the same.
    postCleverTapEvent(CleverTapEventName.HOME_ICON_CLICKED, {
      'Patient name': nameOf(patient),
      'Patient UHID': patient?.uhid,
      'Patient gender': patient?.gender,
      'Mobile Number': patient?.mobileNumber,
      'Customer ID': patient?.id,
      'Patient age': roundedAge(patient),
      User_Type: getUserType(family),
      'Page name': page,
      'Orvana Member': isMember ? 'True' : 'False',
    });
  };
}
