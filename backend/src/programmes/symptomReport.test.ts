/*
 * Checks the medical priorities of the symptom report: emergencies must lead whatever else is
 * reported, common long-term conditions alone must not raise an alarm, and children get their own
 * doctor and no lab tests. The alarm cases run likely over many combinations of symptoms, while
 * the last two tests go through reportOf and summaryOf.
 */
import { explained, likely, reportOf, summaryOf } from './symptomReport.ts';

const alarms: [reported: string[], condition: string][] = [
  [['chest pain'], 'Angina'],
  [['breathlessness'], 'Angina'],
  [['palpitations'], 'Angina'],
  [['wheezing'], 'Asthma attack'],
  [['numbness'], 'Stroke'],
  [['blurred vision'], 'Stroke'],
  [['seizures'], 'Seizure'],
  [['fever', 'stiff neck'], 'Meningitis'],
  [['high blood pressure', 'headache'], 'Hypertensive crisis'],
  [['high blood sugar', 'vomiting'], 'Ketoacidosis'],
  [['always thirsty', 'vomiting'], 'Ketoacidosis'],
  [['appendix pain'], 'Appendicitis'],
  [['fever in children'], 'Fever in a child'],
  [['low mood'], 'Depression'],
];
const keys = explained.map(({ key }) => key);

/**
 * Yields the reported symptoms with every combination of up to three more. Starting each level
 * after the last added key avoids the same set in another order: with keys a, b, c and more = 2 it
 * adds nothing, a, ab, ac, b, bc, c.
 */
function* withOthers(reported: string[], more = 3, from = 0): Generator<string[]> {
  yield reported;
  if (!more) return;
  for (let at = from; at < keys.length; at++) yield* withOthers([...reported, keys[at]!], more - 1, at + 1);
}

test.each(alarms)('%j leads every report as %s, whatever else troubles', (reported, condition) => {
  // Keeps the combinations that fail: the condition is missing, or it or something before it is
  // not urgent.
  const hidden = withOthers(reported).filter((all) => {
    const found = likely(all);
    const at = found.findIndex(({ name }) => name === condition);
    return at < 0 || !found.slice(0, at + 1).every(({ isUrgent }) => isUrgent);
  });
  // The iterator is lazy, so a failure stops after five examples, while a pass has gone through
  // all combinations.
  expect(hidden.take(5).toArray()).toEqual([]);
});

test('what many live with is no emergency by itself', () => {
  // The sign is part of the compared value so that a failure names it.
  for (const sign of ['high blood pressure', 'high blood sugar', 'asthma'])
    expect([sign, likely([sign]).filter(({ isUrgent }) => isUrgent)]).toEqual([sign, []]);
});

test('chest pain with a cold says first to call an ambulance, on paper, too, and leads to a cardiologist', () => {
  const conversation = {
    patientName: 'Asha Rao',
    symptoms: ['fever', 'cough', 'headache', 'burning urine', 'chest pain'],
    since: '',
    present: [],
    absent: [],
  };
  const { diseases, specialities } = reportOf('', conversation);
  expect(diseases[0]).toMatchObject({
    name: 'Angina',
    PrevalenceText: 'Emergency: call an ambulance. Less common',
  });
  expect(specialities[0]).toMatchObject({ name: 'Cardiology' });
  const lines = summaryOf(conversation);
  const warning = lines.findIndex((line) => /^Angina: .*ambulance/.test(line));
  // findIndex gives -1 for a missing line, so this also proves that the warning is there, and the
  // next check that Influenza is.
  expect(warning).toBeGreaterThan(0);
  expect(warning).toBeLessThan(lines.findIndex((line) => line.startsWith('Influenza')));
});

test('a coughing child is sent to a paediatrician, without lab tests for grown-ups', () => {
  const cough = { patientName: 'Ishaan Rao', symptoms: ['cough'], since: '', present: [], absent: [] };
  const { specialities, labs } = reportOf('', { ...cough, isChild: true });
  expect(specialities[0]).toMatchObject({ name: 'Paediatrics' });
  expect(labs).toEqual([]);
  // The same cough without isChild does give lab tests, so the empty list above comes from the
  // age.
  expect(reportOf('', cough).labs).not.toEqual([]);
});
