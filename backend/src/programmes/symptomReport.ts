/*
 * Turns reported symptoms into a report: possible conditions, doctors, lab tests and a printable
 * summary. At load, the demo tables become symptoms, conditions and explained. For each
 * conversation likely picks the conditions, and reportOf derives doctors and tests from that
 * choice. summaryOf turns the same findings into lines of text. Symptoms are matched by their
 * exact keys throughout, and the capitalised names are for display.
 */
import { conditionRows } from '../../demo/conditions.ts';
import { labPackages, labTests } from '../../demo/labItems.ts';
import { specialities, type Speciality } from '../consultations/specialities.ts';
import { dayText } from '../core/dates.ts';
import { idFor, rowsOf } from '../core/tables.ts';
import { pictureAddress } from '../core/pictures.ts';

/**
 * Needs at least one character, as an empty text has no first letter.
 */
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

/**
 * A comma parts alternative signs and a plus joins symptoms that must occur together: "fever +
 * stiff neck, seizures" becomes [[fever, stiff neck], [seizures]]. Splitting an empty tests column
 * gives one empty string, which the filter removes.
 */
const conditions = rowsOf(conditionRows).map(
  ([name = '', common = '', about = '', signs = '', tests = '', urgency = '']) => ({
    name,
    common,
    about,
    signs: signs.split(', ').map((sign) => sign.split(' + ')),
    tests: tests.split(', ').filter(Boolean),
    isUrgent: urgency === 'urgent',
  }),
);

/** The symptoms that the checker can make something of. */
export const explained = symptoms.filter(({ key }) =>
  conditions.some(({ signs }) => signs.flat().includes(key)),
);

export type Conversation = {
  patientName: string;
  isChild?: boolean;
  /** The keys of the symptoms. */
  symptoms: string[];
  /**
   * Empty when the person did not say; the report then omits it and the summary prints a dash.
   */
  since: string;
  present: string[];
  absent: string[];
};

/** The illnesses that cannot wait, and the others. */
export const byUrgency = <Disease extends { isUrgent: boolean }>(diseases: Disease[]) =>
  [diseases.filter(({ isUrgent }) => isUrgent), diseases.filter(({ isUrgent }) => !isUrgent)] as const;

/**
 * Limits the list as a whole, but urgent conditions are kept even beyond it.
 */
const MOST = 4;

/**
 * The illnesses that fit: all that cannot wait, whatever else was reported, then those with the most reported
 * symptoms.
 */
export function likely(reported: string[]) {
  // A sign counts when all its symptoms were reported, so fever alone does not match "fever +
  // stiff neck". The Set counts a symptom once even if several signs share it.
  const fitting = conditions
    .map((condition) => ({
      ...condition,
      matching: [
        ...new Set(condition.signs.filter((sign) => sign.every((one) => reported.includes(one))).flat()),
      ],
    }))
    .filter(({ matching }) => matching.length);
  const [urgent, others] = byUrgency(fitting);
  // The sort is stable, so conditions with equally many matches keep the order of the table. It
  // works on the new array from byUrgency and leaves conditions as it is.
  others.sort((one, other) => other.matching.length - one.matching.length);
  // One urgent condition leaves room for three others. With five, 4 - 5 is -1, and slice(0, -1)
  // would let nearly all others in, so Math.max holds it at 0.
  return [...urgent, ...others.slice(0, Math.max(MOST - urgent.length, 0))];
}

/** The doctors who treat what was reported, first those for children and for what cannot wait. */
function doctorsFor({ symptoms: reported, isChild }: Conversation, urgent: string[]) {
  const treats = (signs: string[]) => (speciality: Speciality) =>
    speciality.symptoms.some((symptom) => signs.includes(symptom));
  const fitting = specialities.filter(treats(reported));
  const forChildren = specialities.filter(({ name }) => isChild && name === 'Paediatrics');
  // A Set keeps the place of the first insertion, so a doctor who fits several groups appears
  // once, at the most pressing place. If nobody fits, the first speciality of the list stands in.
  const all = new Set([...forChildren, ...fitting.filter(treats(urgent)), ...fitting]);
  return all.size ? [...all] : specialities.slice(0, 1);
}

/** What only a hospital does has no id in the catalogue. */
function labOf(test: string) {
  // The condition table holds tests as text, so the catalogue id is turned into text for the
  // comparison. A test that is not found keeps its own text as the name and gets id 0.
  const offered = [...labTests, ...labPackages].find(({ id }) => String(id) === test);
  return { Level1: offered?.name ?? test, description: offered?.about ?? '', velora_id: offered?.id ?? 0 };
}

export function reportOf(origin: string, conversation: Conversation) {
  const found = likely(conversation.symptoms);
  // Only symptoms that led to an urgent condition move a doctor forward. In a report of cough and
  // chest pain, the chest pain does so through Angina.
  const urgentSigns = found.flatMap(({ isUrgent, matching }) => (isUrgent ? matching : []));
  // The Set lists a test once when several conditions ask for it. Children get none.
  const tests = new Set(conversation.isChild ? [] : found.flatMap((condition) => condition.tests));
  return {
    diseases: found.map(({ name, common, about, matching, isUrgent }) => ({
      name,
      // Its first words always show, what the illness is only on demand.
      PrevalenceText: isUrgent ? `Emergency: ${about.split(': ').at(-1)} ${common}` : common,
      description: about,
      selectedSymptoms: matching.map(capital),
    })),
    specialities: doctorsFor(conversation, urgentSigns).map(({ name, icon }) => ({
      name,
      url: pictureAddress(origin, 'tile', icon),
    })),
    labs: [...tests].map(labOf),
    symptoms: conversation.symptoms.map((symptom) => {
      // Each symptom names the rest as its company. A lone symptom has no others, and spreading
      // the resulting 0 adds no feature, just as an empty since adds none.
      const others = conversation.symptoms.filter((one) => one !== symptom).map(capital);
      return {
        name: capital(symptom),
        present: true,
        features: {
          ...(conversation.since && { Since: [conversation.since] }),
          ...(others.length && { 'Together with': others }),
        },
      };
    }),
    past_history: {
      present: conversation.present.map((name) => ({ name })),
      absent: conversation.absent.map((name) => ({ name })),
    },
  };
}

export const emergency = 'This may be an emergency';

export function summaryOf(conversation: Conversation) {
  // The summary prints no picture addresses, so the origin can be empty.
  const report = reportOf('', conversation);
  const names = (list: { name: string }[]) => list.map(({ name }) => name).join(', ') || '-';
  // The diseases in the report do not carry isUrgent, so the conditions are fetched once more to
  // print emergencies before the rest.
  const [urgent, others] = byUrgency(likely(conversation.symptoms));
  return [
    '# Symptom report',
    conversation.patientName,
    dayText(Date.now()),
    '',
    ...(urgent.length ? [`# ${emergency}`] : []),
    ...urgent.map(({ name, about }) => `${name}: ${about}`),
    '',
    `Symptoms: ${names(report.symptoms)}`,
    `Since: ${conversation.since || '-'}`,
    `Earlier illnesses: ${names(report.past_history.present)}`,
    '',
    ...(others.length ? ['# Possible conditions'] : []),
    ...others.map(({ name, common }) => `${name}${common && ` (${common.toLowerCase()})`}`),
    '',
    `Doctors to ask: ${names(report.specialities)}`,
    'This is no diagnosis. Please speak to a doctor.',
  ];
}
