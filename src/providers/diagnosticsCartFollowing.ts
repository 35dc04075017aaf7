import { differenceBy } from 'es-toolkit/array/differenceBy';
import { cartsInStep, isWantedFor } from '@/helpers/labTests/itemRules';
import { getPatientDetailsById } from '@/helpers/labTests/patients';
import type { Profile } from './diagnosticsCartPatients';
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

/** A change of the cart with all that follows from it: who gets what, and what goes with the last test. */
export function withConsequences(
  before: DiagnosticsCartValues,
  part: Partial<DiagnosticsCartValues>,
  family: readonly Profile[],
): Partial<DiagnosticsCartValues> {
  const now = { ...before, ...part };
  const gone = differenceBy(before.cartItems, now.cartItems, keyOf);
  const inStep = (carts: Carts) =>
    cartsInStep(
      carts.map(({ patientId, cartItems }) => ({
        patientId,
        cartItems: differenceBy(cartItems, gone, keyOf),
      })),
      now.cartItems,
      family,
    );
  /** Whoever wants nothing any more is no patient of this booking. */
  const isPatient = ({ patientId, cartItems }: DiagnosticsPatientCartItem) =>
    cartItems.some((item) => isWantedFor(getPatientDetailsById(family, patientId), item));

  const patientCartItems = inStep(now.patientCartItems).filter(isPatient);
  const hasLostPatients = before.patientCartItems.length > 0 && !patientCartItems.length;
  const isEmptied = before.cartItems.length > 0 && !now.cartItems.length;
  return {
    ...part,
    patientCartItems: unlessSame(patientCartItems, before.patientCartItems),
    modifiedPatientCart: unlessSame(inStep(now.modifiedPatientCart), before.modifiedPatientCart),
    ...(hasLostPatients && { physicalPrescriptions: [], ePrescriptions: [] }),
    // A plan that was to be bought with these tests leaves the cart with them.
    ...(isEmptied && now.selectedOrvanaPlan && { isOrvanaAddedToCart: false, selectedOrvanaPlan: undefined }),
  };
}
