/*
 * Loads the appointments that can still receive files and takes the files in the route's params to
 * the chat room of the one picked. The records are asked for by mobile number and narrowed by
 * shareableIn; an empty list and a failed load each end in an alert. A pick goes through
 * storagePermissions first, then through the checks of appointment and files, and only then
 * replaces the screen with the room.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { replaced } from '@/helpers/stackActions';
import { storagePermissions } from '@/helpers/permissions';
import { useLoad } from '@/helpers/useLoad';
import type { SharedFile } from '@/platform/incomingShares';
import { isOnline } from '../changes/model';
import type { AppointmentRecord } from '../record';
import { useKnownPatient } from '../useKnownPatient';
import { filesIn, shareableIn } from './model';

/** Takes what another application has shared to the consult room of an appointment. */
export function usePostShare() {
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<{ share: { sharedFiles?: SharedFile[] } | undefined }>>();
  const client = useClient();
  const { showVelAlert } = useUIElements();
  const tell = (description: string) => showVelAlert({ title: 'Uh oh! :(', description });
  // The number is both a query variable and the key of the load below, so the two must keep coming
  // from the same value.
  const patientMobile = useKnownPatient()?.mobileNumber ?? '';
  const appointments = useLoad(
    '',
    async () => {
      // A single page is asked for and filtered afterwards, so the list on show can be much
      // shorter than the 100 records requested.
      const { data } = await client.query({
        query: GET_PATIENT_ALL_APPOINTMENTS,
        variables: { patientId: '', patientMobile, offset: 0, limit: 100 },
      });
      // Throws if either list is missing, so an incomplete answer counts as a failure and not as a
      // patient without appointments.
      return shareableIn(data.getPatientAllAppointments);
    },
    {
      key: patientMobile,
      onAnswer(answer) {
        if (!answer.length) tell('No appointment details to show .');
      },
      onFailure: () => tell("Couldn't load appointment details."),
    },
  );

  // The appointment is checked before the files, so a pick that is not online is refused whatever
  // was shared. filesIn drops entries without an address or a file name: of two pictures and a
  // link, the two pictures go on, and the alert comes only when nothing is left.
  function shareFilesToAppointment(appointment: AppointmentRecord) {
    if (!isOnline(appointment)) return tell('You can only share files with online appointments');
    const sharedFilesList = filesIn(params?.sharedFiles ?? []);
    if (!sharedFilesList.length) return tell('Only pictures and PDF documents can be shared with a doctor.');
    return navigation.dispatch(
      replaced(AppRoutes.ChatRoom, {
        data: appointment,
        callType: '',
        sharedFilesList,
      }),
    );
  }

  return {
    appointments,
    goBack: () => navigation.goBack(),
    // The share is handed over as a callback, so neither the checks nor the navigation happen
    // unless storagePermissions runs it.
    pick: (appointment: AppointmentRecord) =>
      void storagePermissions(() => shareFilesToAppointment(appointment)),
  };
}
