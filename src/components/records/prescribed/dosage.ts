import { medUnitFormatArray } from '@/helpers/records/medicineDoses';

type Text = string | null | undefined;
type Texts = readonly Text[] | null | undefined;

export type PrescribedMedicine = {
  id?: Text;
  medicineName?: Text;
  routeOfAdministration?: Text;
  medicineCustomDetails?: Text;
  /** How much at each time of the day, parted by hyphens. */
  medicineCustomDosage?: Text;
  medicineTimings?: Texts;
  medicineUnit?: Text;
  medicineFormTypes?: Text;
  medicineDosage?: Text;
  medicineFrequency?: Text;
  medicineConsumptionDurationInDays?: number | string | null;
  medicineConsumptionDurationUnit?: Text;
  medicineToBeTaken?: Texts;
  medicineInstructions?: Text;
};

const wordsOf = (name: string) => name.toLowerCase().replaceAll('_', ' ');
const listOf = (names: Texts) => (names ?? []).flatMap((name) => (name ? [wordsOf(name)] : [])).join(', ');
const spaced = (text: string) => text && `${text} `;

const unitOf = ({ medicineUnit }: PrescribedMedicine) =>
  medUnitFormatArray.find(({ key }) => key === medicineUnit)?.value ?? 'others';

const times = ['MORNING', 'NOON', 'EVENING', 'NIGHT'];
const timingsOf = ({ medicineTimings }: PrescribedMedicine) =>
  times.filter((time) => medicineTimings?.includes(time));

function timesOf(medicine: PrescribedMedicine) {
  const words = timingsOf(medicine).map(wordsOf);
  const last = words.pop() ?? '';
  return words.length ? `${words.join(', ')} & ${last}` : last;
}

function durationOf(medicine: PrescribedMedicine) {
  const { medicineConsumptionDurationInDays: count, medicineConsumptionDurationUnit: unit } = medicine;
  if (unit === 'TILL_NEXT_REVIEW') return 'till next review ';
  if (!count) return '';
  return `for ${count} ${unit ? `${unit.toLowerCase().slice(0, -1)}(s) ` : ''}`;
}

/** At which places there is a quantity: zeros tell at which times nothing is taken. */
const placesIn = (quantities: string[]) => quantities.flatMap((one, at) => (one && one !== '0' ? at : []));

/** Whether each quantity has a time. "1-0-1" is for the morning and, being of three, for the evening or the night. */
function isTimed(quantities: string[], timings: string[]) {
  const places = placesIn(quantities);
  if (places.length !== timings.length) return false;
  const last = quantities.length - 1;
  return (
    places.length === quantities.length ||
    places.every((place, at) => place === Math.min(times.indexOf(timings[at]!), last))
  );
}

function customLine(medicine: PrescribedMedicine, quantities: string[]) {
  const when = timesOf(medicine);
  // Only the doctor knows to which time a quantity belongs if they do not match.
  const amounts = isTimed(quantities, timingsOf(medicine))
    ? placesIn(quantities).map((place) => quantities[place])
    : [medicine.medicineCustomDosage];
  const food = listOf(medicine.medicineToBeTaken);
  const unit = unitOf(medicine);
  return [
    spaced(amounts.map((amount) => `${amount ?? ''} ${unit}`).join(' - ')),
    spaced(when && `(${when})`),
    durationOf(medicine),
    food && `${food}.`,
  ].join('');
}

function standardLine(medicine: PrescribedMedicine) {
  const { medicineDosage, medicineUnit, medicineFrequency } = medicine;
  const frequency = medicineFrequency === 'STAT' ? 'STAT (Immediately)' : wordsOf(medicineFrequency ?? '');
  const times = timesOf(medicine);
  return [
    `${medicineDosage ?? ''} `,
    medicineUnit ? spaced(unitOf(medicine)) : '',
    spaced(frequency),
    durationOf(medicine),
    spaced(listOf(medicine.medicineToBeTaken)),
    spaced(times && `in the ${times}`),
  ].join('');
}

/** How a medicine is taken, in a sentence where it is to begin with a verb. */
export function dosageOf(medicine: PrescribedMedicine, hasVerb = false) {
  // What a doctor has written in their own words stands as it is.
  if (medicine.medicineCustomDetails?.trim()) return medicine.medicineCustomDetails;
  const quantities = (medicine.medicineCustomDosage ?? '').split('-');
  const verb = medicine.medicineFormTypes === 'OTHERS' ? 'Take ' : 'Apply ';
  const line = placesIn(quantities).length ? customLine(medicine, quantities) : standardLine(medicine);
  const instructions = medicine.medicineInstructions;
  return `${hasVerb ? verb : ''}${line}${instructions ? `\nInstructions: ${instructions}` : ''}`;
}
