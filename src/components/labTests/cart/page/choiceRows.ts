/*
 * Builds the rows and notices of the sheet that asks for whom an item is. Each listed patient is
 * checked against the item's gender, their age and what is in their cart. The result is plain
 * data, computed without state, so the sheet can call it at each render.
 */
import { checkPatientAge, checkSimilarTests } from '@/helpers/labTests/checks';
import { filteredPatientsList } from '@/helpers/labTests/patients';
import type { DiagnosticsPatientCartItem } from '@/helpers/labTests/types';
import { genderAndAge } from '@/helpers/profiles';
import { ifKnown, nameInTitleCase } from '@/helpers/text';
import type { Patient } from '@/providers/appCommonValues';
import { idOf, titleOf } from '../../cards/model';
import type { TestItem } from '../../cards/types';
import { patientNameText } from '../../prescriptions/booking/patientText';

type Offered = {
  item: TestItem;
  gender?: string;
  /** What each patient is to get already. */
  carts: readonly DiagnosticsPatientCartItem[];
};

/** What a patient has that is not booked together with the item. */
const similarOf = (patient: Patient, { item, carts }: Offered) =>
  carts
    .find(({ patientId }) => patientId === patient.id)
    ?.cartItems.find((own) => checkSimilarTests([own]).notAddedItemId === Number(idOf(item)));

/** Who can be chosen for an item, and why others cannot. */
export function choiceRows(patients: readonly Patient[], offered: Offered) {
  const { item, gender } = offered;
  // Any other value, such as "ALL" or none, restricts nobody.
  const onlyFor = gender === 'MALE' || gender === 'FEMALE' ? gender : undefined;
  // Under a restriction, a patient whose gender is not filled in counts as other too.
  const isOther = (patient: Patient) => onlyFor !== undefined && patient.gender !== onlyFor;
  const listed = filteredPatientsList(patients).map((patient) => ({
    patient,
    similar: similarOf(patient, offered),
  }));
  // One notice covers all conflicts, and names the item found for the last such patient in the
  // list.
  const similar = listed.findLast((one) => one.similar)?.similar;
  const kind = (item.diagnosticInclusions ?? item.inclusionData ?? []).length > 1 ? 'package' : 'test';
  // Age is kept apart from isUnavailable and brings no notice. The final filter drops the false or
  // undefined left by conditions that do not hold.
  return {
    rows: listed.map(({ patient, similar: own }) => ({
      patient,
      name: patientNameText(patient),
      details: genderAndAge(patient),
      isUnavailable: isOther(patient) || own !== undefined,
      isChild: checkPatientAge(patient),
    })),
    notices: [
      listed.some(({ patient }) => isOther(patient)) &&
        `This ${kind} can be added for ${onlyFor?.toLowerCase()} patients only.`,
      similar && `${nameInTitleCase(titleOf(item))} cannot be added${ifKnown` along with ${similar.name}`}`,
    ].filter((notice) => typeof notice === 'string'),
  };
}
