/*
 * Sends a feedback to the server and turns the outcome into true or false, so callers need no
 * error handling of their own. The loader goes up before the request and comes down on either
 * outcome. A failure is reported and shown to the user before false is returned.
 */
import { inTime } from '@/common/inTime';
import { ADD_PATIENT_FEEDBACK } from '@/graphql/documents/account/feedback';
import { useClient } from '@/graphql/client/context';
import type { VariablesOf } from '@/graphql/graphql';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { CommonBugFender } from '@/platform/logging';
import type { SelectedPatient } from '@/providers/kitContexts';
import { useUIElements } from './UIElementsContext';

/**
 * Derived from the mutation's variables, so it follows the document; `NonNullable` leaves out a
 * missing input.
 */
type Feedback = NonNullable<VariablesOf<typeof ADD_PATIENT_FEEDBACK>['patientFeedbackInput']>;

/** Stores a feedback behind the global loader; tells whether it was stored. */
export function useSendFeedback(patient: SelectedPatient | undefined, doctorId?: string) {
  const client = useClient();
  const { setLoading } = useUIElements();

  return async (patientFeedbackInput: Feedback): Promise<boolean> => {
    setLoading(true);
    try {
      const request = client.mutate({ mutation: ADD_PATIENT_FEEDBACK, variables: { patientFeedbackInput } });
      // A rejection from `inTime` ends in the same catch as one from the request.
      await inTime(request, 'Sending the feedback');
      return true;
    } catch (error) {
      reportFailure(error, patient, doctorId);
      return false;
    } finally {
      // Runs before the promise settles, so the loader has been told to go by the time the caller
      // gets the answer.
      setLoading(false);
    }
  };
}

function reportFailure(error: unknown, patient: SelectedPatient | undefined, doctorId?: string) {
  postCTConsultAPIError(patient, 'feedback_popup', 'addPatientFeedback', error, doctorId);
  // Not waited for, so the logging does not hold up the message to the user.
  void CommonBugFender('FeedbackPopup', error);
  handleGraphQlError(error);
}
