import type { SymptomReport } from '@/api/symptoms';

export type Condition = NonNullable<SymptomReport['diseases']>[number];

const SHOWN = { conditions: 3, specialities: 2, tests: 5 };
const namesOf = (items: readonly { name?: string }[] = []) => items.map(({ name = '' }) => name);

/** What the page shows of a report. */
export function shownOf(report: SymptomReport) {
  const { diseases = [], specialities = [], labs = [], past_history: history } = report;
  return {
    conditions: diseases.slice(0, SHOWN.conditions),
    specialities: specialities.slice(0, SHOWN.specialities),
    tests: labs.slice(0, SHOWN.tests),
    symptoms: presentSymptoms(report).map(({ name, features }) => ({
      name,
      lines: Object.entries(features ?? {}).map(([feature, answers]) => `${feature}: ${answers.join(',')}`),
    })),
    confirmed: namesOf(history?.present),
    denied: namesOf(history?.absent),
  };
}

export const presentSymptoms = ({ symptoms = [] }: SymptomReport) =>
  symptoms.filter(({ present }) => present);

/** All of them, also those for which the page has no room. */
export const specialityNames = ({ specialities }: SymptomReport) => namesOf(specialities);

/** The suggested tests that are on offer, by their ids in the catalogue. */
export const bookableTests = ({ labs = [] }: SymptomReport) =>
  labs.map((test) => Number(test.velora_id)).filter(Boolean);

export const suggestedTests = (report: SymptomReport) =>
  shownOf(report)
    .tests.map(({ Level1 }) => Level1)
    .join(', ');
