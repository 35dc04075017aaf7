import { fetchAskVeloraContent, type AskVeloraContent } from '@/api/staticFiles';
import type { ConsultData } from '@/providers/ConsultData';
import { appGlobalCache } from '@/helpers/cache';
import type { ConsultedDoctor } from './events';

/** What the cards showed the last time: there from the first moment, until something newer is. */

const DOCTORS = 'pastDoctors';
const SYMPTOMS = 'askVeloraContent';
const LONGEST_WAIT = 500;

export const keepDoctors = (doctors: ConsultedDoctor[]) =>
  appGlobalCache.set(DOCTORS, JSON.stringify(doctors));

export async function restoreDoctors({
  setPastConsultedDoctors,
}: Pick<ConsultData, 'setPastConsultedDoctors'>) {
  const kept = await appGlobalCache.get<string>(DOCTORS);
  if (!kept) return;
  const doctors = JSON.parse(kept) as ConsultedDoctor[];
  setPastConsultedDoctors((known) => (known.length ? known : doctors));
}

type SymptomReceiver = Pick<ConsultData, 'setAskVeloraContent'>;

/** The symptoms as the operator has them today. Without an answer those of the last time stay. */
export async function loadSymptoms({ setAskVeloraContent }: SymptomReceiver) {
  try {
    const { data } = await fetchAskVeloraContent();
    if (!data) return;
    setAskVeloraContent(data);
    await appGlobalCache.set(SYMPTOMS, data);
  } catch {
    // Without symptoms the card still leads to the symptom checker.
  }
}

/** The first time there is nothing to restore: a short wait spares the user a page that jumps. */
export async function restoreSymptoms(receiver: SymptomReceiver) {
  const kept = await appGlobalCache.get<AskVeloraContent>(SYMPTOMS);
  if (kept) return receiver.setAskVeloraContent((known) => known ?? kept);
  const timeIsUp = new Promise<void>((resolve) => setTimeout(resolve, LONGEST_WAIT));
  return Promise.race([loadSymptoms(receiver), timeIsUp]);
}
