import { differenceBy } from 'es-toolkit/array/differenceBy';
import { allowedFor } from '@/helpers/labTests/itemRules';
import { getPatientDetailsById } from '@/helpers/labTests/patients';
import type { Profile } from './diagnosticsCartPatients';
import { cartTotalOf } from './diagnosticsCartTotals';
import type {
  DiagnosticsCartItem,
  DiagnosticsCartValues,
  DiagnosticsPatientCartItem,
} from './diagnosticsCartValues';

type Carts = DiagnosticsPatientCartItem[];

const keyOf = ({ id }: DiagnosticsCartItem) => Number(id);
/** Compared as the device keeps them. */
const unlessSame = (carts: Carts, before: Carts) =>
  JSON.stringify(carts) === JSON.stringify(before) ? before : carts;

/** A change of the cart with all that follows from it for the patients and the prescriptions. */
export function withConsequences(
  before: DiagnosticsCartValues,
  part: Partial<DiagnosticsCartValues>,
  family: readonly Profile[],
): Partial<DiagnosticsCartValues> {
  const now = { ...before, ...part };
  const held = new Map(now.cartItems.map((item) => [keyOf(item), item]));
  const gone = differenceBy(before.cartItems, now.cartItems, keyOf);
  /** What has left the cart is booked for nobody, and what stays costs the same for all. */
  const itemsInStep = (cartItems: DiagnosticsCartItem[]) =>
    differenceBy(cartItems, gone, keyOf).map((item) => ({
      ...item,
      ...held.get(keyOf(item)),
      isSelected: item.isSelected,
    }));

  const patientCartItems = now.patientCartItems
    .map(({ patientId, cartItems }) => ({
      patientId,
      cartItems: allowedFor(getPatientDetailsById(family, patientId), itemsInStep(cartItems)),
    }))
    .filter(({ cartItems }) => cartItems.length > 0);
  // Whatever comes into the cart while an order is changed is to join that order.
  const joining = differenceBy(now.cartItems, before.cartItems, keyOf);
  const modifiedPatientCart = now.modifiedPatientCart.map(({ patientId, cartItems }) => ({
    patientId,
    cartItems: [...differenceBy(itemsInStep(cartItems), joining, keyOf), ...joining],
  }));

  const changed = {
    ...part,
    patientCartItems: unlessSame(patientCartItems, before.patientCartItems),
    modifiedPatientCart: unlessSame(modifiedPatientCart, before.modifiedPatientCart),
  };
  const isEmptied = cartTotalOf(before) > 0 && cartTotalOf({ ...before, ...changed }) === 0;
  return isEmptied ? { ...changed, physicalPrescriptions: [], ePrescriptions: [] } : changed;
}
