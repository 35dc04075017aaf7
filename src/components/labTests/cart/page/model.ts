import { sumBy } from 'es-toolkit/math/sumBy';
import type { Maybe } from '@/common/maybe';
import { isDiagnosticSelectedCartEmpty } from '@/helpers/labTests/patients';
import { getCartValueForPatient } from '@/helpers/labTests/prices';
import type { DiagnosticsCartItem, ItemId } from '@/helpers/labTests/types';
import { plainRupees } from '@/helpers/money';
import { genderAndAge } from '@/helpers/profiles';
import { countOf } from '@/helpers/text';
import type { Patient } from '@/providers/appCommonValues';
import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';
import { orderInChange } from '../../orderInChange';
import { patientNameText } from '../../prescriptions/booking/patientText';

/** How to prepare for an item, and how many values it measures. */
export type ReportFact = {
  itemId?: Maybe<ItemId>;
  itemPrepration?: string;
  itemParameterCount?: number;
};

/** What each patient is to get: also what comes to an order that is being changed. */
export const selectedCartsOf = (
  cart: Pick<DiagnosticsCart, 'modifiedOrder' | 'modifiedPatientCart' | 'patientCartItems'>,
) => isDiagnosticSelectedCartEmpty(orderInChange(cart) ? cart.modifiedPatientCart : cart.patientCartItems);

/** Such as "2 items | 7 tests included ". */
export function countLine(items: readonly DiagnosticsCartItem[], facts: readonly ReportFact[]) {
  const ids = new Set(items.map(({ id }) => Number(id)));
  const known = facts.filter(({ itemId }) => ids.has(Number(itemId)));
  const tests =
    sumBy(known, ({ itemParameterCount }) => itemParameterCount ?? 0) ||
    sumBy(items, ({ parameterCount }) => parameterCount || 1);
  return `${countOf(items.length, 'item')} | ${countOf(tests, 'test')} included `;
}

/** The head of a patient's part of the list. */
export function patientLines(
  patient: Patient | undefined,
  items: readonly DiagnosticsCartItem[],
  facts: readonly ReportFact[],
  isMember: boolean,
) {
  return {
    name: patientNameText(patient),
    details: patient ? genderAndAge(patient) : '',
    count: countLine(items, facts),
    value: plainRupees(getCartValueForPatient(items, isMember)),
  };
}
