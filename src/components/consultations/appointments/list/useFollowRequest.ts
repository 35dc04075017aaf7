/*
 * Searches the loaded rows for the appointment that the route parameters name, and opens its chat
 * room or its details.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { isVisit } from '../changes/model';
import type { AppointmentRecord } from '../record';
import type { ListParams } from './model';

/** Opens the appointment that the list was asked for, once it is loaded, and only once. */
export function useFollowRequest(params: ListParams) {
  const navigation = useNavigation<Navigation>();
  // Holds the parameters themselves rather than a flag: later answers for the same object are
  // ignored, while a new object is followed again.
  const followed = useRef<ListParams>(undefined);

  return function follow(page: AppointmentRecord[]) {
    const isAsked = params.redirectToApmntDetail || params.redirectToChatRoom;
    if (!isAsked || followed.current === params) return;
    const data = page.find(({ id }) => id === params.redirectedAptmntId);
    // Leaves `followed` unset, so an appointment that is not among the first rows is still opened
    // once a later page brings it.
    if (!data) return;
    followed.current = params;
    const details =
      params.redirectAppointmentType === 'ONLINE' && !isVisit(data)
        ? AppRoutes.AppointmentOnlineDetails
        : AppRoutes.AppointmentDetailsPhysical;
    // Without a doctor, or for a visit, a request for the chat room falls back to the details.
    const toRoom = params.redirectToChatRoom && data.doctorInfo && !isVisit(data);
    navigation.navigate(toRoom ? AppRoutes.ChatRoom : details, { data, from: 'medibar' });
  };
}
