/*
 * Turns free text about an illness into symptoms, diagnoses, medicines and advice. The demo rows
 * are parsed once, when the module loads, into a pattern and a treatment each; heardFrom then
 * strips denied complaints from the text and collects the rows that match. Age limits the
 * treatment but not the symptoms reported.
 */
import { complaintRows } from '../../demo/complaints.ts';
import type { PrescriptionLine } from '../../demo/prescriptions.ts';
import { rowsOf } from '../core/tables.ts';

/**
 * Indexed by the number of timings, so a row may name at most four.
 */
const frequencies = ['', 'ONCE_A_DAY', 'TWICE_A_DAY', 'THRICE_A_DAY', 'FOUR_TIMES_A_DAY'];

const complaints = rowsOf(complaintRows).map(
  ([
    words = '',
    symptom = '',
    diagnosis = '',
    fromAge,
    product = '',
    dose = '',
    when = '',
    days,
    advice = '',
  ]) => {
    const timings = when.split(', ');
    // The last word is the unit and the rest the dosage: "0.5 tablet" gives "tablet" and "0.5".
    const unit = dose.split(' ').at(-1)!;
    const medicine: PrescriptionLine = {
      product,
      dosage: dose.slice(0, -unit.length - 1),
      unit,
      timings,
      frequency: frequencies[timings.length]!,
      days: Number(days),
    };
    // Only the start of a word is anchored, so "cough" also finds "coughing".
    return {
      words: new RegExp(`\\b(?:${words.replaceAll(', ', '|')})`, 'i'),
      symptom,
      diagnosis,
      fromAge: Number(fromAge),
      medicines: product ? [medicine] : [],
      advice,
    };
  },
);

/** Such as "no fever or cough" and "I don't have a cold". */
const denied = /(?:\b(?:no|not|without)|n['’]t)(?: (?:have|had|got|any|an?))* \w+(?:,? (?:n?or) \w+)*/gi;
const time = /\b(?:(?:\d+|an?|one|two|three|four|five|few|some) (?:hour|day|week|month|year)s?|yesterday)\b/i;

/** What a doctor makes of the words of somebody of an age; undefined where they name no complaint that is known. */
export function heardFrom(text: string, age: number) {
  // Must come before the matching: "no fever or cough but a headache" keeps only the headache.
  const told = text.replaceAll(denied, '');
  const named = complaints.filter(({ words }) => words.test(told));
  if (!named.length) return undefined;
  const since = time.exec(told)?.[0] ?? '';
  const treated = named.filter(({ fromAge }) => fromAge <= age);
  const medicines = treated.flatMap((one) => one.medicines);
  // Where nobody of this age may be treated, diagnosis and medicines stay empty and the
  // paediatrician is advised. Medicines are listed once per product.
  return {
    symptoms: named.map(({ symptom }) => ({ symptom, since, howOften: '', severity: '' })),
    diagnosis: [...new Set(treated.map(({ diagnosis }) => diagnosis))],
    medicines: [...new Map(medicines.map((one) => [one.product, one])).values()],
    advice: treated.length
      ? treated.map(({ advice }) => advice)
      : ['Please take your child to a paediatrician, who can examine them'],
  };
}
