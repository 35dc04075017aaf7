/*
 * Holds the answers about medicine and symptoms and sends them for one saved reading. submit hands
 * save to useSaving, save shows the loading state around send, and send turns a refusal into an
 * error. Only a successful answer closes the questions, so after a failure the choices remain and
 * can be sent again.
 */
import { useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import { updateBloodGlucoseReadingForPatient } from '@/graphql/calls/glucose';
import { useClient } from '@/graphql/client/context';
import { holdOnce, SaveError } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';

const NOTE_MS = 3000;

/** What else the user tells of a reading. It can be told once. */
export function useFollowUp(readingId: string, patientId: string) {
  const client = useClient();
  const { setLoading, showVelAlert } = useUIElements();
  const [hasMedicine, setHasMedicine] = useState(false);
  const [symptoms, setSymptoms] = useState<string[]>([]);
  const [isAsked, setIsAsked] = useState(true);
  const [isNoted, setIsNoted] = useState(false);
  const { run } = useSaving(() =>
    showVelAlert({ title: common.uhOh, description: common.somethingWentWrong }),
  );

  async function send() {
    const { data } = await updateBloodGlucoseReadingForPatient(
      client,
      readingId,
      patientId,
      hasMedicine,
      symptoms,
    );
    const answer = data.updateBloodGlucoseReading;
    // An answer without a status counts as a failure. Throwing here skips the steps in save that
    // close the questions.
    if (!answer?.status) throw new SaveError('refused', answer?.message ?? undefined);
    return answer;
  }

  async function save() {
    setLoading(true);
    try {
      const { message } = await holdOnce(send);
      setIsAsked(false);
      setIsNoted(true);
      // The note goes after three seconds, but isAsked stays false, so the questions do not
      // return.
      setTimeout(() => setIsNoted(false), NOTE_MS);
      showVelAlert({
        title: common.hiWithSmiley,
        description: message || texts.valueUpdateSuccessMessage,
      });
    } finally {
      // Runs after a failure too; otherwise the loading state would stay on.
      setLoading(false);
    }
  }

  return {
    isAsked,
    isNoted,
    hasMedicine,
    symptoms,
    toggleMedicine: () => setHasMedicine(!hasMedicine),
    toggleSymptom(symptom: string) {
      // A shorter list means the symptom was chosen. Hungry on Fatigue and Hungry leaves Fatigue;
      // Thirsty removes nothing and is appended.
      const others = symptoms.filter((one) => one.toLowerCase() !== symptom.toLowerCase());
      setSymptoms(others.length < symptoms.length ? others : [...symptoms, symptom]);
    },
    submit: () => void run(`${AppRoutes.SummaryScreen}_updatePatientGlucoseReadings`, save),
  };
}

export type FollowUp = ReturnType<typeof useFollowUp>;
