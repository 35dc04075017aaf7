/*
 * Sends the two answers about diabetes as a GraphQL mutation and tells the user how it went. The
 * callback given to useSaving holds the error alert, and the work passed to run ends by closing
 * the questions and thanking the user. The caller gets isBusy to show progress.
 */
import { common } from '@/config/strings/common';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { ADD_DIABETIC_QUESTIONNAIRE } from '@/graphql/documents/records/programmes';
import { holdOnce } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';

/** Sends what somebody with diabetes has told about it. `onEnd` closes the questions. */
export function useQuestionnaire(onEnd: () => void) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { orvanaSubscription } = useAppCommonData();
  const { showVelAlert } = useUIElements();

  const { isBusy, run } = useSaving(() =>
    showVelAlert({
      title: common.uhOh,
      description: 'Error while connecting to the Doctor, Please try again',
    }),
  );

  // The shorthand below puts these parameter names into the mutation's input as they stand, so
  // renaming them would change the fields sent.
  const submit = (diabetic_type: string, diabetic_year: string) =>
    void run('MembershipDetails_addDiabeticQuestionnaire', async () => {
      const plan = orvanaSubscription?.name;
      const answers = { patientId: patient?.id, plan, diabetic_type, diabetic_year };
      const { data } = await holdOnce(() =>
        client.mutate({
          mutation: ADD_DIABETIC_QUESTIONNAIRE,
          variables: { addDiabeticQuestionnaireInput: answers },
        }),
      );
      // A reply without success is thrown like a failed request, which keeps the questions open
      // and skips the thanks.
      if (!data.addDiabeticQuestionnaire?.success) throw new Error('The answers were not taken');
      onEnd();
      showVelAlert({ title: 'Thanks!', description: 'Your information has been submitted' });
    });
  return { isBusy, submit };
}
