import { useEffect, useEffectEvent, useState } from 'react';
import { GetWelvioActiveStatusForUhid_CM, type ProgrammeStatus } from '@/api/programmes';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppConfig } from '@/config/AppConfig';
import { getAllWelvioAppointments } from '@/graphql/calls/programmes';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { getItem, setItem } from '@/helpers/expiringStorage';
import { ownProfile } from '@/helpers/ownProfile';
import { CommonBugFender } from '@/platform/logging';
import { forPresentUser } from '@/helpers/presentUser';
import { useSelection } from '../loads/useSelection';
import { healthChecksAhead, type HealthCheck } from './model';

const KEY = 'mobileNumber_CM_Result';
const A_DAY = 1440;

/** Who of the family takes part. Asked once a day, and again for somebody who is new in the family. */
async function statusesOf(family: readonly Patient[], uhid: string) {
  const kept = await getItem<{ data?: ProgrammeStatus[] }>(KEY).catch(() => null);
  if (kept?.data?.some((one) => one.uhid === uhid)) return kept.data;
  const uhids = family.map((one) => one.uhid).filter((one) => typeof one === 'string' && one !== '');
  const { response: data = [] } = (await GetWelvioActiveStatusForUhid_CM(uhids as string[])).data;
  const record = { data };
  if (data.length) setItem(KEY, record, A_DAY);
  return data;
}

async function takesPart(family: readonly Patient[], uhid: string | null | undefined) {
  const main = ownProfile(family);
  if (!main?.uhid || !uhid) return false;
  try {
    return (await statusesOf(family, uhid)).find((one) => one.uhid === uhid)?.isChronActive === true;
  } catch (error) {
    void CommonBugFender('Welvio_checkIsWelvioActive_error_ConsultRoom', error);
    return false;
  }
}

const nothing: HealthCheck[] = [];

async function fetchHealthChecks(client: VeloraClient, patientId: string) {
  try {
    const { data } = await getAllWelvioAppointments(client, patientId);
    return healthChecksAhead(data.data.getAllWelvioAppointments?.appointments);
  } catch (error) {
    void CommonBugFender('inside the getWelvioAppointemnt', error);
    return nothing;
  }
}

/** Whether the selected patient takes part in the health-check programme, and what they have booked there. */
export function useWelvio() {
  const client = useClient();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const isSelected = useSelection();
  // With the patient each belongs to: the next one must not see it.
  const [participant, setParticipant] = useState<string>();
  const [booked, setBooked] = useState<{ patientId: string; healthChecks: HealthCheck[] }>();

  function loadWelvioAppointments() {
    if (!patient) return;
    const { id: patientId } = patient;
    void fetchHealthChecks(forPresentUser(client), patientId).then((healthChecks) => {
      if (isSelected(patientId)) setBooked({ patientId, healthChecks });
    });
  }

  const load = useEffectEvent(() => {
    if (!patient || AppConfig.Configuration.IS_LEANER_VERSION) return;
    const { id, uhid } = patient;
    void takesPart(family, uhid).then((isActive) => {
      if (isSelected(id)) setParticipant(isActive ? id : undefined);
    });
    loadWelvioAppointments();
  });
  useEffect(() => load(), [patient?.id, patient?.uhid]);

  return {
    isWelvioActive: patient !== undefined && participant === patient.id,
    healthChecks: booked && booked.patientId === patient?.id ? booked.healthChecks : nothing,
    loadWelvioAppointments,
    endWelvio: () => setParticipant(undefined),
  };
}
