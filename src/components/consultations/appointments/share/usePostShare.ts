import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import { useClient } from '@/graphql/client/context';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { replaced } from '@/helpers/stackActions';
import { useNewestWins } from '@/helpers/newestWins';
import { storagePermissions } from '@/helpers/permissions';
import { showAlert } from '@/platform/alerts';
import type { SharedFile } from '@/platform/incomingShares';
import { CommonBugFender } from '@/platform/logging';
import { isOnline } from '../changes/model';
import type { AppointmentRecord } from '../record';
import { useKnownPatient } from '../useKnownPatient';
import { filesIn, shareableIn } from './model';

const TITLE = 'Uh oh! :(';

type Load = { state: 'loading' | 'failed' } | { state: 'loaded'; appointments: AppointmentRecord[] };

/** Takes what another application has shared to the consult room of an appointment. */
export function usePostShare() {
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<{ share: { sharedFiles?: SharedFile[] } | undefined }>>();
  const client = useClient();
  const loads = useNewestWins();
  const [load, setLoad] = useState<Load>({ state: 'loading' });
  const patientMobile = useKnownPatient()?.mobileNumber;

  const loadShareableAppointments = () =>
    loads.run(
      async () => {
        const request = client.query({
          query: GET_PATIENT_ALL_APPOINTMENTS,
          variables: { patientId: '', patientMobile: patientMobile ?? '', offset: 0, limit: 100 },
        });
        const { data } = await inTime(request, 'Loading the appointments');
        return shareableIn(data.getPatientAllAppointments);
      },
      {
        onAnswer: (appointments) => setLoad({ state: 'loaded', appointments }),
        onFailure(error) {
          void CommonBugFender('PostShareAppointmentSelectorScreen', error);
          setLoad({ state: 'failed' });
        },
      },
    );
  const loadFirst = useEffectEvent(loadShareableAppointments);
  useEffect(() => {
    if (patientMobile) loadFirst();
  }, [patientMobile]);

  function shareFilesToAppointment(appointment: AppointmentRecord) {
    if (!isOnline(appointment)) return showAlert(TITLE, 'You can only share files with online appointments');
    const sharedFilesList = filesIn(params?.sharedFiles ?? []);
    if (!sharedFilesList.length)
      return showAlert(TITLE, 'Only pictures and PDF documents can be shared with a doctor.');
    return navigation.dispatch(
      replaced(AppRoutes.ChatRoom, {
        data: appointment,
        callType: '',
        sharedFilesList,
      }),
    );
  }

  return {
    load,
    goBack: () => navigation.goBack(),
    loadAgain() {
      setLoad({ state: 'loading' });
      loadShareableAppointments();
    },
    pick: (appointment: AppointmentRecord) =>
      void storagePermissions(() => shareFilesToAppointment(appointment)),
  };
}
