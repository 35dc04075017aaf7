import { ADD_PATIENT_FEEDBACK } from '@/graphql/documents/account/feedback';
import { useClient } from '@/graphql/client/context';
import type { VariablesOf } from '@/graphql/graphql';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { CommonBugFender } from '@/helpers/logging';
import { showAlert } from '@/platform/alerts';
import type { SelectedPatient } from './handedDown';
import { useUIElements } from './UIElementsContext';

type Feedback = NonNullable<VariablesOf<typeof ADD_PATIENT_FEEDBACK>['patientFeedbackInput']>;

/** Stores a feedback behind the global loader; tells whether it was stored. */
export function useSendFeedback(patient: SelectedPatient | undefined, doctorId = '') {
  const client = useClient();
  const { setLoading } = useUIElements();

  return async (patientFeedbackInput: Feedback): Promise<boolean> => {
    setLoading(true);
    try {
      await client.mutate({ mutation: ADD_PATIENT_FEEDBACK, variables: { patientFeedbackInput } });
      return true;
    } catch (error) {
      reportFailure(error, patient, doctorId);
      return false;
    } finally {
      setLoading(false);
    }
  };
}

function reportFailure(error: unknown, patient: SelectedPatient | undefined, doctorId: string) {
  postCleverTapEvent('Patient API_Error', {
    'Patient Name': `${patient?.firstName} ${patient?.lastName}`,
    'Patient ID': patient?.id,
    'Patient Number': patient?.mobileNumber,
    'Doctor ID': doctorId,
    'Screen Name': 'feedback_popup',
    'API Name': 'addPatientFeedback',
    'Error Name': error instanceof Error ? error.message : error,
  });
  void CommonBugFender('FeedbackPopup', error);
  showAlert('Uh oh.. :(', 'Oops! seems like we are having an issue. Please try again.');
}
