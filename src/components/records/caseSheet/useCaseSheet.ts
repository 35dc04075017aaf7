/*
 * Loads a case sheet along with the user's profiles and hands it out only if its patient is one of
 * them. The answer is one of three states, known, denied or none, and until there is an answer the
 * state of the loader itself is passed on. A refusal that says no case sheet exists counts as an
 * answer, while other errors go through the loader's failure path.
 */
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { CommonBugFender } from '@/platform/logging';
import { useAuth } from '@/providers/Auth';
import { patientsOf } from '@/providers/auth/profiles';
import { useAllCurrentPatients } from '@/providers/patients';
import { fetchCaseSheet, type CaseSheet } from './caseSheet';
import { hasNoCaseSheet } from './model';

/**
 * Ties the sheet to the state: a check for 'known' is enough for the compiler to accept the sheet
 * as present.
 */
type Found = { state: 'none' | 'denied'; sheet?: undefined } | { state: 'known'; sheet: CaseSheet };

const FAILURE = 'ConsultDetails_GET_SD_LATEST_COMPLETED_CASESHEET_DETAILS_PHR';

/** The case sheet of an appointment, once it is certain that it belongs to one of the user's profiles. */
export function useCaseSheet(appointmentId: string | undefined, doctorId: string | null | undefined) {
  const client = useClient();
  const { getPatientApiCall } = useAuth();
  const { currentPatient, allCurrentPatients: family } = useAllCurrentPatients();

  const tellFailure = (error: unknown) =>
    postCTConsultAPIError(
      currentPatient,
      'consult_details',
      'getSDLatestCompletedCaseSheet',
      error,
      doctorId,
    );

  // Both requests run side by side, and nothing is returned until the two are in, so a sheet
  // cannot show before its owner is checked.
  async function ask(): Promise<Found> {
    const [sheet, profiles] = await Promise.all([
      fetchCaseSheet(client, appointmentId ?? ''),
      // A link may open the page before the family's profiles are loaded.
      currentPatient ? family : getPatientApiCall().then(patientsOf),
    ]);
    // A plain Error does not count as the refusal handled below, so an empty answer is reported as
    // a failure and not as a consultation that never took place.
    if (!sheet) throw new Error('The answer holds no case sheet');
    // A sheet without a patient compares undefined with the profile ids and ends as denied.
    return profiles.some(({ id }) => id === sheet.patient?.id)
      ? { state: 'known', sheet }
      : { state: 'denied' };
  }

  const load = useLoad(
    FAILURE,
    () =>
      ask().catch((error: unknown): Found => {
        // The expected refusal is still logged and reported, but it becomes the state 'none' and
        // so gets the page's own alert instead of the general error message.
        if (!hasNoCaseSheet(error)) throw error;
        void CommonBugFender(FAILURE, error);
        tellFailure(error);
        return { state: 'none' };
      }),
    {
      onFailure(error) {
        tellFailure(error);
        handleGraphQlError(error);
      },
    },
  );
  return load.state === 'loaded' ? load.answer : { state: load.state, sheet: undefined };
}
