/*
 * Gives a screen a function that puts a question to the vaccination service and hands on the
 * answer, with isBusy for its spinner. Each question gets a client of its own, built with the
 * token that useAuth returns at that moment.
 */
import { useNavigation } from '@react-navigation/native';
import { inTime } from '@/common/inTime';
import { common } from '@/config/strings/common';
import type { VeloraClient } from '@/graphql/client/client';
import { buildVaccineGraphQLClient } from '@/graphql/client/vaccinationClient';
import { useSaving } from '@/helpers/useSaving';
import { showAlert } from '@/platform/alerts';
import { useAuth } from '@/providers/Auth';

const sayGeneralError = () => showAlert('oops!', common.phr_api_error_text);

/** Asks the registry one thing at a time. What comes after the user has left the screen is dropped. */
export function useRegistry(tellFailure = sayGeneralError) {
  const navigation = useNavigation();
  const { returnAuthToken } = useAuth();
  // A failure is told only while the screen has the focus, just like an answer.
  const { isBusy, run } = useSaving(() => {
    if (navigation.isFocused()) tellFailure();
  });

  const ask = <Answer>(
    tag: string,
    question: (client: VeloraClient) => Promise<Answer>,
    onAnswer: (answer: Answer) => void,
  ) =>
    void run(tag, async () => {
      // The wait for the token comes first and lies outside inTime, which wraps the question
      // alone.
      const client = buildVaccineGraphQLClient((await returnAuthToken()) ?? '');
      const answer = await inTime(question(client), tag);
      if (navigation.isFocused()) onAnswer(answer);
    });

  return { isBusy, ask };
}
