/*
 * Loads in a chain: first the state of the network, then the doctor, then that doctor's next free
 * slots. Each step waits for the one before through isWanted or its key. The answer for the doctor
 * has three meanings that whyNot relies on: undefined is not there yet, null is not found, and a
 * record is found.
 */
import { getNextAvailableSlots } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import { GET_DOCTOR_DETAILS_BY_ID } from '@/graphql/documents/consultations/doctors';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { today } from '@/helpers/days';
import { getNetStatus } from '@/helpers/netStatus';
import { useLoad } from '@/helpers/useLoad';

export type Report = (operation: string, error: unknown) => void;
type Options = { onArrive: (doctor: DoctorRecord) => void; report: Report };

/** Loads the doctor, and then when they are next free. */
export function useDoctor(requestedId: string, { onArrive, report }: Options) {
  const client = useClient();
  const { answer: isConnected } = useLoad('DoctorDetails_getNetStatus', async () =>
    Boolean(await getNetStatus()),
  );

  const { state, answer } = useLoad(
    'DoctorDetails_fetchDoctorDetails',
    async () => {
      const variables = { id: requestedId };
      const { data } = await client.query({ query: GET_DOCTOR_DETAILS_BY_ID, variables });
      const found: DoctorRecord | null = data.getDoctorDetailsById;
      // Runs inside the load, before the record is returned, so the page can set its first
      // choices. A missing doctor does not trigger it.
      if (found) onArrive(found);
      return found;
    },
    {
      isWanted: isConnected === true,
      onFailure: (error) => report('getDoctorDetailsById', error),
    },
  );
  const doctor = answer ?? undefined;

  const doctorId = doctor?.id ?? '';
  const { answer: slots } = useLoad(
    'DoctorDetails_fetchNextAvailableSlots',
    async () => (await getNextAvailableSlots(client, [doctorId], today())).data[0],
    { key: doctorId, onFailure: (error) => report('getDoctorNextAvailableSlot', error) },
  );

  return {
    isConnected,
    doctor,
    slots: { online: slots?.availableSlot ?? '', visit: slots?.physicalAvailableSlot ?? '' },
    whyNot: state === 'failed' ? ('failed' as const) : answer === null ? ('missing' as const) : undefined,
  };
}
