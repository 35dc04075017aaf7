import { conditionRows } from '../../demo/conditions.ts';
import { labPackages, labTests } from '../../demo/labItems.ts';
import { specialities } from '../consultations/specialities.ts';
import { dayText } from '../core/dates.ts';
import { idFor, rowsOf } from '../core/tables.ts';
import { pictureAddress } from '../core/pictures.ts';

const capital = (text: string) => text[0]!.toUpperCase() + text.slice(1);

/** Everything that people come to a doctor with, once. */
export const symptoms = [...new Set(specialities.flatMap((speciality) => speciality.symptoms))].map(
  (key) => ({
    id: idFor(key),
    key,
    name: capital(key),
    description: specialities.find((speciality) => speciality.symptoms.includes(key))!.friendly,
  }),
);

const conditions = rowsOf(conditionRows).map(
  ([name = '', common = '', about = '', signs = '', tests = '']) => ({
    name,
    common,
    about,
    signs: signs.split(', '),
    tests: tests.split(', ').filter(Boolean),
  }),
);

/** The symptoms that the checker can make something of. */
export const explained = symptoms.filter(({ key }) => conditions.some(({ signs }) => signs.includes(key)));

export type Conversation = {
  patientName: string;
  /** The keys of the symptoms. */
  symptoms: string[];
  since: string;
  present: string[];
  absent: string[];
};

/** The illnesses that fit, those with the most reported symptoms first. */
const likely = ({ symptoms: reported }: Conversation) =>
  conditions
    .map((condition) => ({
      ...condition,
      matching: condition.signs.filter((sign) => reported.includes(sign)),
    }))
    .filter(({ matching }) => matching.length)
    .toSorted((one, other) => other.matching.length - one.matching.length)
    .slice(0, 4);

/** What only a hospital does has no id in the catalogue. */
function labOf(test: string) {
  const offered = [...labTests, ...labPackages].find(({ id }) => String(id) === test);
  return { Level1: offered?.name ?? test, description: offered?.about ?? '', velora_id: offered?.id ?? 0 };
}

export function reportOf(origin: string, conversation: Conversation) {
  const found = likely(conversation);
  const fitting = specialities.filter((speciality) =>
    speciality.symptoms.some((symptom) => conversation.symptoms.includes(symptom)),
  );
  const tests = new Set(found.flatMap((condition) => condition.tests));
  return {
    diseases: found.map(({ name, common, about, matching }) => ({
      name,
      PrevalenceText: common,
      description: about,
      selectedSymptoms: matching.map(capital),
    })),
    specialities: (fitting.length ? fitting : specialities.slice(0, 1)).map(({ name, icon }) => ({
      name,
      url: pictureAddress(origin, 'tile', icon),
    })),
    labs: [...tests].map(labOf),
    symptoms: conversation.symptoms.map((symptom) => ({
      name: capital(symptom),
      present: true,
      features: conversation.since ? { Since: [conversation.since] } : {},
    })),
    past_history: {
      present: conversation.present.map((name) => ({ name })),
      absent: conversation.absent.map((name) => ({ name })),
    },
  };
}

export function summaryOf(conversation: Conversation) {
  const report = reportOf('', conversation);
  const names = (list: { name: string }[]) => list.map(({ name }) => name).join(', ') || '-';
  return [
    '# Symptom report',
    conversation.patientName,
    dayText(Date.now()),
    '',
    `Symptoms: ${names(report.symptoms)}`,
    `Since: ${conversation.since || '-'}`,
    `Earlier illnesses: ${names(report.past_history.present)}`,
    '',
    '# Possible conditions',
    ...report.diseases.map(({ name, PrevalenceText }) => `${name} (${PrevalenceText.toLowerCase()})`),
    '',
    `Doctors to ask: ${names(report.specialities)}`,
    'This is no diagnosis. Please speak to a doctor.',
  ];
}
