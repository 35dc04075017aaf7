/*
 * Puts chosen health records into the cart of the person they belong to, and can move the
 * medicines that need a prescription along with them. `put` first settles on a single owner, then
 * goes on as that person through `goOnFor`, and only then starts the upload. `fill` makes the cart
 * changes one after another, each depending on the answer to the one before.
 */
import { useGoOnFor } from '@/components/shared/people/who/useGoOnFor';
import type { ChosenRecord } from '@/components/shared/prescriptions/records/types';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { uploadEPrescriptionsToServerCart } from '@/helpers/pharmacy/ePrescriptions';
import { getCartItemQty, isPrescriptionRequiredForCart } from '@/helpers/pharmacy/shipments';
import { showAlert } from '@/platform/alerts';
import { patientFor, personOf } from '@/providers/choosePatient';
import { useAllCurrentPatients } from '@/providers/patients';
import type { PharmacyActionTypes } from '@/store/actionTypes';
import type { CartAnswer, CartChange } from '@/store/pharmacyCart/serverCalls';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';

const ONE_PATIENT = 'One order is for one patient. Please choose the prescriptions of one of your family.';

type Change = CartChange['cartInputDataV2'];
type Options = {
  /** The medicines on prescription follow the prescription into the cart of another. */
  withMedicines?: boolean;
  /** Called once it is sure whose cart the prescriptions go into. */
  onPut: () => void;
};

/**
 * Medicines are ordered for whom they were prescribed. Who chooses the prescription of a relative goes on with
 * that relative's cart.
 */
export function useRecordsIntoCart() {
  const client = useClient();
  const { allCurrentPatients: family, currentPatient: patient } = useAllCurrentPatients();
  const goOnFor = useGoOnFor();

  // Turns a dispatched cart action into a promise that resolves when `onAnswer` is called, so that
  // `fill` can wait for each change. If it is never called, the steps after it do not run.
  const change = (type: keyof typeof PharmacyActionTypes, cartInputDataV2: Change) =>
    new Promise<CartAnswer>((onAnswer) =>
      store.dispatch({ type, payload: { client, cartInputDataV2, onAnswer } }),
    );

  // The order protects the medicines: they leave the former cart only after the owner's cart has
  // answered the addition. An empty answer at either earlier step ends the move and leaves the
  // former cart as it was.
  async function fill(input: Change, former: string, medicines: { sku: string; quantity: number }[]) {
    const held = (await change('UPLOAD_PRESCRIPTIONS', input))?.data;
    if (!held || !medicines.length) return;
    // The larger quantity wins, not the sum: with 2 in the former cart and 3 in the owner's, 3 is
    // sent, and with 2 and 1 it is 2. The owner's own quantity is thus not lowered.
    const lines = medicines.map(({ sku, quantity }) => ({
      medicineSKU: sku,
      quantity: Math.max(quantity, getCartItemQty(held.medicineOrderCartLineItems, sku)),
    }));
    const { patientId } = input;
    if (!(await change('ADD_TO_CART', { patientId, medicineOrderCartLineItems: lines }))) return;
    const gone = lines.map((line) => ({ ...line, quantity: 0 }));
    await change('DELETE_ITEM_FROM_CART', { patientId: former, medicineOrderCartLineItems: gone });
  }

  return function put(records: readonly ChosenRecord[], { withMedicines = false, onPut }: Options) {
    if (!patient) return;
    // The set folds records of the same person into one entry, and a record without a patient
    // counts as the current patient's. Anything left in `others` means a second person, and
    // nothing is uploaded.
    const [ownerId, ...others] = new Set(records.map((one) => personOf(family, one.patientId || patient.id)));
    if (others.length) return void showAlert(common.note, ONE_PATIENT);
    const owner = patientFor(family, patient, ownerId);
    const { serverCartItems } = pharmacyCartSelector(store.getState());
    // Collected before `goOnFor`, while the store still holds the cart being left. The list stays
    // empty unless the caller asked for medicines and the owner is someone else, and then `fill`
    // stops after the upload. A line without a quantity counts as 1.
    const medicines = (serverCartItems ?? []).flatMap((line) =>
      withMedicines && owner !== patient && line && isPrescriptionRequiredForCart([line])
        ? [{ sku: line.sku, quantity: line.quantity ?? 1 }]
        : [],
    );
    goOnFor(owner.id, () => {
      onPut();
      uploadEPrescriptionsToServerCart(records, owner, (input) => void fill(input, patient.id, medicines));
    });
  };
}
