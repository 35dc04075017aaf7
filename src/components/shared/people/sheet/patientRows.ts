import { getAge } from '@/helpers/dates';
import { checkPatientWithSkuGender, isTooYoungForOrder } from '@/helpers/labTests/checks';
import type { Patient } from '@/providers/appCommonValues';
import { checkUhidForAllPatient, filteredPatientsList } from '@/helpers/labTests/patients';

type Text = string | null | undefined;

/** An item of a placed order. */
export type OrderedItem = { itemObj?: { gender?: Text } | null };

const salutations: Record<string, string | undefined> = { FEMALE: 'Ms.', MALE: 'Mr.' };

/** Whether a patient may have the items of an order. */
function mayHave(patient: Patient, items?: readonly OrderedItem[]) {
  if (isTooYoungForOrder(patient)) return false;
  if (!items || ['all', 'other'].includes(patient.gender?.toLowerCase() ?? '')) return true;
  return !checkPatientWithSkuGender(items, patient).nonValidPatient;
}

type Rules = { isForOrder: boolean; isUnrestricted?: boolean; items?: readonly OrderedItem[] };

/** The family as the list shows it; only who is registered with the hospital can be chosen. */
export const patientRows = (family: readonly Patient[], { isForOrder, isUnrestricted, items }: Rules) =>
  checkUhidForAllPatient(filteredPatientsList(family)).map((patient) => {
    const { gender, firstName, lastName, dateOfBirth } = patient;
    const salutation = isForOrder ? salutations[gender ?? ''] : undefined;
    return {
      patient,
      name: [salutation, firstName, lastName].filter(Boolean).join(' '),
      details: `${gender ?? ''}, ${dateOfBirth ? getAge(dateOfBirth) : ''}`,
      isDisabled: isForOrder && !isUnrestricted && !mayHave(patient, items),
    };
  });

export type PatientRowRecord = ReturnType<typeof patientRows>[number];
