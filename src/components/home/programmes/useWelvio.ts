/*
 * Loads two facts about the selected patient: whether they take part in the programme, and how
 * many health checks lie ahead. Participation is asked for the whole family in one call, kept in
 * expiring storage and then looked up by hospital ID, while the count is fetched for the one
 * patient. Until an answer is there, callers see `false` and 0. They can also have the count
 * loaded again or declare the participation ended.
 */
import { GetWelvioActiveStatusForUhid_CM, type ProgrammeStatus } from '@/api/programmes';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppConfig } from '@/config/AppConfig';
import { getAllWelvioAppointments } from '@/graphql/calls/programmes';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { getItem, setItem } from '@/helpers/expiringStorage';
import { ownProfile } from '@/helpers/ownProfile';
import { useLoad } from '@/helpers/useLoad';
import { healthChecksAhead } from './model';

const KEY = 'mobileNumber_CM_Result';
/**
 * 24 × 60, a day in minutes.
 */
const A_DAY = 1440;

/** Who of the family takes part. Asked once a day. */
async function statusesOf(family: readonly Patient[]) {
  // A failed read counts as nothing kept, so the statuses are requested instead of the whole load
  // failing.
  const kept = await getItem<{ data?: ProgrammeStatus[] }>(KEY).catch(() => null);
  if (kept?.data) return kept.data;
  const uhids = family.map((one) => one.uhid).filter((one) => typeof one === 'string' && one !== '');
  const { response: data = [] } = (await GetWelvioActiveStatusForUhid_CM(uhids as string[])).data;
  const record = { data };
  // An empty answer is not kept, so the next load asks again rather than living with it for a day.
  if (data.length) setItem(KEY, record, A_DAY);
  return data;
}

async function takesPart(family: readonly Patient[], uhid: string | null | undefined) {
  const main = ownProfile(family);
  // Ends before storage or the network is touched when either the main profile or the selected
  // patient has no hospital ID.
  if (!main?.uhid || !uhid) return false;
  // A hospital ID that is absent from the answer, or a flag that is not exactly `true`, means no
  // participation.
  return (await statusesOf(family)).find((one) => one.uhid === uhid)?.isChronActive === true;
}

async function countHealthChecks(client: VeloraClient, patientId: string) {
  const { data } = await getAllWelvioAppointments(client, patientId);
  return healthChecksAhead(data.data.getAllWelvioAppointments?.appointments);
}

/** Whether the selected patient takes part in the health-check programme, and what they have booked there. */
export function useWelvio() {
  const client = useClient();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const { id = '', uhid } = patient ?? {};
  const isWanted = !AppConfig.Configuration.IS_LEANER_VERSION;
  const participation = useLoad(
    'Welvio_checkIsWelvioActive_error_ConsultRoom',
    () => takesPart(family, uhid),
    { key: id && `${id} ${uhid}`, isWanted },
  );
  // Not wanted for a patient without a hospital ID, whose count then stays at the default of 0.
  const booked = useLoad('inside the getWelvioAppointemnt', () => countHealthChecks(client, id), {
    key: id,
    isWanted: isWanted && Boolean(uhid),
  });

  return {
    isWelvioActive: participation.answer ?? false,
    healthCheckCount: booked.answer ?? 0,
    loadWelvioAppointments: booked.load,
    endWelvio: () => participation.take(false),
  };
}
