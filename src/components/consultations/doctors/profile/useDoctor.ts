import { within } from '@/common/within';
import { getNextAvailableSlots } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import { GET_DOCTOR_DETAILS_BY_ID } from '@/graphql/documents/consultations/doctors';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { LIMIT } from '@/helpers/consultations/searching';
import { getNetStatus } from '@/helpers/deviceFacts';
import { CommonBugFender } from '@/platform/logging';
import { useLoaded } from './useLoaded';

export type Report = (operation: string, error: unknown) => void;
type Answer = DoctorRecord | 'missing' | 'failed';
type Options = { onArrive: (doctor: DoctorRecord) => void; report: Report };

/** Loads the doctor, and then when they are next free. */
export function useDoctor(requestedId: string, { onArrive, report }: Options) {
  const client = useClient();
  const isConnected = useLoaded('connection', async () => Boolean(await getNetStatus()));

  const answer = useLoaded(isConnected ? requestedId : undefined, async (id): Promise<Answer> => {
    try {
      const question = { query: GET_DOCTOR_DETAILS_BY_ID, variables: { id } };
      const request = client.query(question);
      const { data } = await within(LIMIT, request, 'Loading the doctor');
      const found: DoctorRecord | null = data.getDoctorDetailsById;
      if (!found) return 'missing';
      onArrive(found);
      return found;
    } catch (error) {
      void CommonBugFender('DoctorDetails_fetchDoctorDetails', error);
      report('getDoctorDetailsById', error);
      return 'failed';
    }
  });
  const doctor = typeof answer === 'object' ? answer : undefined;

  const slots = useLoaded(doctor?.id, async (id) => {
    try {
      const today = new Date().toISOString().slice(0, 10);
      return (await getNextAvailableSlots(client, [id], today)).data[0];
    } catch (error) {
      void CommonBugFender('DoctorDetails_fetchNextAvailableSlots', error);
      report('getDoctorNextAvailableSlot', error);
      return undefined;
    }
  });

  return {
    isConnected,
    doctor,
    slots: { online: slots?.availableSlot ?? '', visit: slots?.physicalAvailableSlot ?? '' },
    whyNot: typeof answer === 'string' ? answer : undefined,
  };
}
