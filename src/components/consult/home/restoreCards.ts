/*
 * Keeps the past doctors and the symptom content in the app's cache and puts them back into the
 * consult data later.
 */
import type { AskVeloraContent } from '@/api/staticFiles';
import type { ConsultData } from '@/app/providers/ConsultData';
import { appGlobalCache } from '@/helpers/cache';
import type { ConsultedDoctor } from './events';

const DOCTORS = 'pastDoctors';
const SYMPTOMS = 'askVeloraContent';

/**
 * Stored as a JSON string, so `restoreCards` must parse it, while the symptom content goes in and
 * out as it is.
 */
export const keepDoctors = (doctors: ConsultedDoctor[]) =>
  appGlobalCache.set(DOCTORS, JSON.stringify(doctors));
export const keepSymptoms = (content: AskVeloraContent) => appGlobalCache.set(SYMPTOMS, content);

type Receivers = Pick<ConsultData, 'setPastConsultedDoctors' | 'setAskVeloraContent'>;

/** Fills the cards with what they showed the last time, where nothing newer is there. */
export async function restoreCards({ setPastConsultedDoctors, setAskVeloraContent }: Receivers) {
  const [doctors, symptoms] = await Promise.all([
    appGlobalCache.get<string>(DOCTORS),
    appGlobalCache.get<AskVeloraContent>(SYMPTOMS),
  ]);
  // The updater sees the state at the moment it applies, so content that arrived during the cache
  // read stays.
  if (symptoms) setAskVeloraContent((known) => known ?? symptoms);
  if (doctors)
    setPastConsultedDoctors((known) => (known.length ? known : (JSON.parse(doctors) as ConsultedDoctor[])));
}
