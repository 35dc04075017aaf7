/*
 * Draws the list of patients for the order held in `change.choice`, and nothing while there is no
 * choice. What the list reports goes straight back to `change`, which keeps the state; this
 * component has none of its own.
 */
import { AppRoutes } from '@/common/routes';
import { shownItems } from '@/components/shared/orders/labTests/order';
import { PatientListOverlay } from '@/components/shared/people/sheet/PatientListOverlay';
import { checkPatientWithSkuGender } from '@/helpers/labTests/checks';
import { getPatientDetailsById } from '@/helpers/labTests/patients';
import { useAllCurrentPatients } from '@/providers/patients';
import { isForAnyAge } from './switchPatient';
import type { PatientChange } from './usePatientChange';

type OrderPatientListProps = {
  change: PatientChange;
  /** Leaves the list of orders, too. */
  leave: () => void;
};

/** The family, for an order that is to go to another one of them. */
export function OrderPatientList({ change, leave }: OrderPatientListProps) {
  const { allCurrentPatients } = useAllCurrentPatients();
  if (!change.choice) return null;
  const { order, outcome } = change.choice;
  const items = shownItems(order.diagnosticOrderLineItems);
  // The default applies only where the check names no gender: an empty `removeAllOther` and a
  // patient with 'FEMALE' give 'female', while a first entry of 'male' would stay 'male'.
  const [gender = order.patientObj?.gender?.toLowerCase()] = checkPatientWithSkuGender(items).removeAllOther;
  return (
    <PatientListOverlay
      source={AppRoutes.YourOrdersTest}
      patientSelected={getPatientDetailsById(allCurrentPatients, order.patientId)}
      subTitle=""
      skuItem={items}
      skuGender={gender}
      showGenderSkuMsg={allCurrentPatients.some(
        (patient) => checkPatientWithSkuGender(items, patient).nonValidPatient,
      )}
      removeAllSwitchRestrictions={isForAnyAge(order)}
      responseMessage={outcome}
      onPressDone={change.give}
      onPressAddNewProfile={change.addProfile}
      showCloseIcon
      onCloseIconPress={change.close}
      onPressClose={change.close}
      onPressAndroidBack={() => {
        // Closing comes first because `close` also calls a waiting `onRead`; without it, a reload
        // that waits for the user to read of the success would go on waiting.
        change.close();
        leave();
      }}
      onCloseError={change.forgetFailure}
      refetchResult={change.close}
    />
  );
}
