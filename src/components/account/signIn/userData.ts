import type { AppCommonData } from '@/providers/AppCommonData';
import type { Patient } from '@/providers/appCommonValues';
import type { ConsultData } from '@/providers/ConsultData';
import type { VeloraClient } from '@/graphql/client/client';
import { fetchConsultSegmentForScreens } from '@/helpers/consultations/consultSegment';
import { fetchPhrNotificationCount } from '@/helpers/records/phrNotificationCount';

export type UserDataReceivers = Pick<AppCommonData, 'setPhrNotificationData'> &
  Pick<ConsultData, 'setConsultHomeScreenIdentifier'>;

type User = { profile: Patient; isLeaner: boolean };

/**
 * Fetches what home and the consultations show of a signed-in user. A part that fails does not stop the others;
 * missing counts of new records are logged under `countsFailure`.
 */
export async function loadUserData(
  client: VeloraClient,
  { profile, isLeaner }: User,
  { setPhrNotificationData, setConsultHomeScreenIdentifier }: UserDataReceivers,
  countsFailure?: string,
) {
  await Promise.all([
    fetchConsultSegmentForScreens(client, setConsultHomeScreenIdentifier),
    !isLeaner &&
      profile.firstName &&
      fetchPhrNotificationCount(client, profile.id, setPhrNotificationData, countsFailure),
  ]);
}
