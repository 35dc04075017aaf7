/*
 * Holds the lab-test cart in React state and hands it to the components below, along with the
 * operations that change it. Two carts can exist at once: the one shown, which may be a side
 * booking, and the user's own, reached through ownCart, which is the one restored and saved. A
 * kept value passes through withConsequences with the present family, then into shared state and,
 * for the own cart, on to the device. Saving holds back until the first restore has asked which
 * values changed before it.
 */
import {
  createContext,
  use,
  useEffect,
  useLayoutEffect,
  useState,
  type ContextType,
  type PropsWithChildren,
  type SetStateAction,
} from 'react';
import { getPatientDetailsById } from '@/helpers/labTests/patients';
import { goods, onBankPaid } from '@/helpers/payments/bankPayments';
import { onChangedElsewhere } from '@/platform/storage';
import { FamilyContext, LabTestCartCount } from '@/providers/kitContexts';
import { withConsequences } from './diagnosticsCartFollowing';
import { cartOperations, type CartOperations } from './diagnosticsCartOperations';
import { patientCartOperations, type PatientCartOperations } from './diagnosticsCartPatients';
import {
  ordersOf,
  ownCart,
  ownOf,
  sideBookingOperations,
  type SideBookingOperations,
} from './diagnosticsCartSideBooking';
import { restoreCart, saveCartValue } from './diagnosticsCartStorage';
import { cartTotals } from './diagnosticsCartTotals';
import {
  cartValues,
  diagnosticsCartValues,
  keptValues,
  setterNames,
  type DiagnosticsCartValues,
  type DiagnosticsCartItem,
  type DiagnosticsPatientCartItem,
  type Keep,
  type KeptValue,
  type SideBooking,
} from './diagnosticsCartValues';
import { useSharedState, type SettersOf } from './sharedState';

type Setters = SettersOf<DiagnosticsCartValues, typeof setterNames>;
type Operations = CartOperations &
  PatientCartOperations &
  SideBookingOperations &
  Pick<Setters, 'setModifiedPatientCart'> & {
    addCartItemTo: (booking: SideBooking | undefined, item: DiagnosticsCartItem) => void;
  };

/**
 * Operations replace the plain setters of the same name. Leaving out setSideBooking and
 * setCartAside means that consumers start or end a side booking through its operations.
 */
export type DiagnosticsCart = DiagnosticsCartValues &
  Omit<Setters, keyof Operations | 'setSideBooking' | 'setCartAside'> &
  Operations &
  ReturnType<typeof ordersOf> &
  ReturnType<typeof cartTotals> & { uploadPrescriptionRequired: false };

export const DiagnosticsCartContext = createContext<DiagnosticsCart | null>(null);

/** The lab-test cart of the whole application. Six of its values are kept on the device. */
export function DiagnosticsCartProvider({ children }: PropsWithChildren) {
  const { values, latest, change, setters } = useSharedState(diagnosticsCartValues, { setterNames });
  // Built once by the state initializer, so the family, the read flag and the set of early changes
  // in its closure survive renders, and the effects below do not run again for new function
  // identities.
  const [{ operations, own, changedBeforeRead, setFamily }] = useState(() =>
    createOperations(latest, change),
  );

  const family = use(FamilyContext);
  // Layout effects run before passive ones, so the family is already set when the effect below
  // starts to restore the cart.
  useLayoutEffect(() => setFamily(family), [family, setFamily]);

  useEffect(() => {
    void restoreCart(own.latest, own.change, changedBeforeRead);
  }, [own, changedBeforeRead]);

  // Tabs of a browser share one cart: without reading it again, one tab would undo the changes of another.
  useEffect(() => {
    // The empty set says that no value was changed ahead of this reading; the early changes matter
    // to the first one alone.
    const readAgain = () => void restoreCart(own.latest, own.change, () => new Set());
    const stops = Object.values(keptValues).map(({ key }) => onChangedElsewhere(key, readAgain));
    return () => stops.forEach((stop) => stop());
  }, [own]);

  // When a bank decides late, the tests that it pays for are still in the cart.
  useEffect(
    () =>
      onBankPaid(({ paysFor }) => {
        // Lists per patient the tests that this payment covers: with tests 7 and 9 in the cart of
        // a patient and a payment for 9, ids is [9]. It looks at the own cart, even while a side
        // booking is shown.
        const paid = own.latest().patientCartItems.map(({ patientId, cartItems }) => ({
          patientId,
          ids: cartItems.flatMap(({ id }) => (paysFor.includes(goods.labTest(patientId, id)) ? id : [])),
        }));
        if (paid.every(({ ids }) => !ids.length)) return;
        for (const { patientId, ids } of paid) own.removeDuplicatePatientCartItems(patientId, ids);
        // Asked after the removal, so it sees what is left. Unpaid tests or an open side booking
        // keep the rest of the cart information in place.
        if (!latest().sideBooking && !latest().cartItems.length) operations.clearDiagnosticCartInfo();
      }),
    [latest, own, operations],
  );

  // The order of the spreads matters: the operations come after the setters, so that setCartItems
  // and its like save to the device instead of changing the state alone.
  const cart: DiagnosticsCart = {
    ...values,
    ...setters,
    ...operations,
    ...ordersOf(values),
    ...cartTotals(values),
    uploadPrescriptionRequired: false,
  };
  return (
    <DiagnosticsCartContext value={cart}>
      <LabTestCartCount value={ownOf(values).cartItems.length}>{children}</LabTestCartCount>
    </DiagnosticsCartContext>
  );
}

export function useDiagnosticsCart() {
  const cart = use(DiagnosticsCartContext);
  if (!cart) throw new Error('useDiagnosticsCart needs a DiagnosticsCartProvider above it');
  return cart;
}

type Family = ContextType<typeof FamilyContext>;

function createOperations(
  latest: () => DiagnosticsCartValues,
  change: (part: Partial<DiagnosticsCartValues>) => void,
) {
  let family: Family = [];
  let isRead = false;
  const changed = new Set<KeptValue>();
  const own = ownCart(latest, change);
  /** A write before the device was read would wipe what it holds. */
  function save(name: KeptValue) {
    if (isRead) void saveCartValue(name, own.latest()[name]);
    else changed.add(name);
  }
  // Changes the own cart without saving it. Restoring and a new family come through here, so
  // neither writes back to the device by itself.
  const changeOwn = (part: Partial<DiagnosticsCartValues>) =>
    own.change(withConsequences(own.latest(), part, family));
  const changeShown = (part: Partial<DiagnosticsCartValues>) =>
    change(withConsequences(latest(), part, family));

  const keepOwn: Keep = (name, value) => {
    // Taken before the change, to find by identity which other kept values the consequences have
    // replaced.
    const before = own.latest();
    changeOwn({ [name]: value });
    const after = own.latest();
    // The named value is saved even if it is the same object as before, the others only if
    // replaced. If a new cartItems also leads to a new value under another kept name, both are
    // saved.
    for (const one of Object.keys(keptValues) as KeptValue[])
      if (one === name || after[one] !== before[one]) save(one);
  };
  /** No side booking outlives a restart: the device holds the user's own cart meanwhile. */
  const keep: Keep = (name, value) =>
    latest().sideBooking && name in cartValues ? changeShown({ [name]: value }) : keepOwn(name, value);
  const ofShown = cartOperations(latest, change, keep);
  const ofOwn = cartOperations(own.latest, own.change, keepOwn);
  const ofOwnPatients = patientCartOperations(own.latest, own.change, keepOwn, () => family);
  return {
    operations: {
      ...keepingSetters(latest, keep),
      ...ofShown,
      ...patientCartOperations(latest, change, keep, () => family),
      ...sideBookingOperations(latest, change),
      /** Where an answer is late, its item still comes into the cart for which it was asked, if that is there. */
      addCartItemTo(booking: SideBooking | undefined, item: DiagnosticsCartItem) {
        // Compared by identity; undefined on both sides means the own cart. With another booking
        // open by now, an item for the own cart goes there unseen, and one for a booking that has
        // ended is dropped.
        if (booking === latest().sideBooking) ofShown.addCartItem(item);
        else if (!booking) ofOwn.addCartItem(item);
      },
      setModifiedPatientCart: (value: SetStateAction<DiagnosticsPatientCartItem[]>) =>
        changeShown({
          modifiedPatientCart: typeof value === 'function' ? value(latest().modifiedPatientCart) : value,
        }),
    },
    own: {
      latest: own.latest,
      change: changeOwn,
      removeDuplicatePatientCartItems: ofOwnPatients.removeDuplicatePatientCartItems,
    },
    changedBeforeRead: () => {
      // From here on save writes straight to the device, so this must be called once the reading
      // no longer needs the old contents.
      isRead = true;
      return changed;
    },
    /** Who may have which test depends on their profile. Without one nobody can be booked for, nor taken out. */
    setFamily(profiles: Family) {
      // Set before changeOwn, which reads it to work out the consequences.
      family = profiles;
      const { patientCartItems } = own.latest();
      const known = patientCartItems.filter(({ patientId }) => getPatientDetailsById(family, patientId));
      // An empty family may just not have arrived yet, so it removes nobody. With profiles for A
      // alone, the entries of A stay and those of B go.
      changeOwn(family.length ? { patientCartItems: known } : {});
    },
  };
}

function keepingSetters(latest: () => DiagnosticsCartValues, keep: Keep) {
  // An updater function is given the latest value, not the one of the last render, so two updates
  // in a row build on each other.
  const setter =
    <Name extends KeptValue>(name: Name) =>
    (value: SetStateAction<DiagnosticsCartValues[Name]>) =>
      keep(
        name,
        typeof value === 'function'
          ? (value as (old: DiagnosticsCartValues[Name]) => DiagnosticsCartValues[Name])(latest()[name])
          : value,
      );
  return {
    setCartItems: setter('cartItems'),
    setEPrescriptions: setter('ePrescriptions'),
    setPhysicalPrescriptions: setter('physicalPrescriptions'),
    setShowMultiPatientMsg: setter('showMultiPatientMsg'),
    setRecentSearchItems: setter('recentSearchItems'),
  };
}
