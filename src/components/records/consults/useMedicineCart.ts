/*
 * Turns the medicines and prescriptions of a health record into a change of one patient's pharmacy
 * cart. The returned order finds the patient, goes through goOnFor and starts the inner order
 * under useSaving. That one reconciles the quantities with what the cart holds, dispatches to the
 * store and then opens the cart screen.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useGoOnFor } from '@/components/shared/people/who/useGoOnFor';
import type { CartSource } from '@/graphql/enums/pharmacy';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { uploadEPrescriptionsToServerCart, type EPrescription } from '@/helpers/pharmacy/ePrescriptions';
import { useSaving } from '@/helpers/useSaving';
import type { Patient } from '@/providers/appCommonValues';
import { patientFor } from '@/providers/choosePatient';
import { useAllCurrentPatients } from '@/providers/patients';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { heldLines } from '@/store/pharmacyCart/heldLines';
import type { CartChange } from '@/store/pharmacyCart/serverCalls';
import { store } from '@/store/store';

type Line = { medicineSKU: string; quantity: number };

/** Orders what a health record names. A failure is recorded under the tag, if there is one. */
export function useMedicineCart(tag = '') {
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const { allCurrentPatients: family, currentPatient } = useAllCurrentPatients();
  const goOnFor = useGoOnFor();
  const { isBusy, run } = useSaving(() => handleGraphQlError());

  async function order(
    patient: Patient | undefined,
    prescriptions: readonly EPrescription[],
    medicines: readonly Line[],
    cartSource?: keyof typeof CartSource,
  ) {
    // The owner can be undefined up to this point. Throwing inside the task given to run stops the
    // order before anything is dispatched or opened.
    if (!patient) throw new Error('Nobody is selected');
    const patientId = patient.id;
    // Without medicines there are no quantities to compare, so the held lines are not asked for.
    const held = medicines.length ? await heldLines({ client, patientId }) : [];
    // The larger quantity wins and the two are not added up, so ordering again does not pile up: 2
    // wanted with 5 held gives 5, and 3 wanted with none held gives 3.
    const lines = medicines.map(({ medicineSKU, quantity }) => ({
      medicineSKU,
      quantity: Math.max(quantity, held.find(({ sku }) => sku === medicineSKU)?.quantity ?? 0),
    }));
    // Takes the action type first, so that the upload helper can be handed a callback that needs
    // nothing but the cart input.
    const change = (type: string) => (cartInputDataV2: CartChange['cartInputDataV2']) =>
      store.dispatch({ type, payload: { cartInputDataV2, client } });
    if (prescriptions.length)
      uploadEPrescriptionsToServerCart(
        prescriptions,
        patient,
        change(PharmacyActionTypes.UPLOAD_PRESCRIPTIONS),
        lines,
        cartSource,
      );
    else change(PharmacyActionTypes.ADD_TO_CART)({ medicineOrderCartLineItems: lines, patientId });
    navigation.navigate(AppRoutes.PharmacyCart);
  }

  return {
    isBusy,
    /** Puts medicines and the prescriptions that go with them into the cart of their patient, and opens it. */
    order(prescriptions: readonly EPrescription[], ...more: [readonly Line[], (keyof typeof CartSource)?]) {
      // The first prescription alone decides the patient. With no prescriptions, patientFor gets
      // undefined in its place.
      const owner = currentPatient && patientFor(family, currentPatient, prescriptions[0]?.patientId);
      goOnFor(owner?.id, () => void run(tag, () => order(owner, prescriptions, ...more)));
    },
  };
}
