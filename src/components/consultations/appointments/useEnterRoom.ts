/*
 * Builds the handler that leads from an appointment's page into its chat room. Each press is
 * logged, a consultation already begun is also reported to analytics, and the navigation comes
 * last.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes, type RouteName } from '@/common/routes';
import { postAppointmentCleverTapEvents } from '@/helpers/analytics/consultEvents';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { replaced } from '@/helpers/stackActions';
import { CommonLogEvent } from '@/platform/logging';
import type { OnlineAppointment } from './online/model';
import { useKnownPatient } from './useKnownPatient';
import type { useSecretary } from './useSecretary';

type Page = {
  route: RouteName;
  appointment: OnlineAppointment;
  secretary: ReturnType<typeof useSecretary>;
  /** The page stays below the room, which takes its place otherwise. */
  staysBelow?: boolean;
};

/** Leads from the page of an appointment into its consult room. */
export function useEnterRoom({ route, appointment, secretary, staysBelow }: Page) {
  const navigation = useNavigation<Navigation>();
  const patient = useKnownPatient();
  return () => {
    // A first start skips this event and leaves only the log entry below; the secretary is needed
    // for nothing else here.
    if (appointment.isConsultStarted)
      postAppointmentCleverTapEvents(
        CleverTapEventName.CONSULT_CONTINUE_CONSULTATION_CLICKED,
        appointment,
        patient,
        secretary,
      );
    void CommonLogEvent(route, 'START_CONSULTATION_CLICKED');
    const params = { data: appointment, callType: '' };
    // With navigate the page remains in the stack, so going back from the room returns to it. The
    // replacing action removes the page, so going back leads to whatever lay beneath.
    if (staysBelow) navigation.navigate(AppRoutes.ChatRoom, params);
    else navigation.dispatch(replaced(AppRoutes.ChatRoom, params));
  };
}
