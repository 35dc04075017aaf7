import {
  createContext,
  use,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
  type ContextType,
  type PropsWithChildren,
  type SetStateAction,
} from 'react';
import { calculateDiagnosticCartItems } from '@/helpers/labTests/patients';
import { goods, onBankPaid } from '@/helpers/payments/bankPayments';
import { onChangedElsewhere } from '@/platform/storage';
import { FamilyContext, LabTestCartCount } from '@/providers/kitContexts';
import { cartOperations, type CartOperations } from './diagnosticsCartOperations';
import { patientCartOperations, type PatientCartOperations } from './diagnosticsCartPatients';
import {
  ordersOf,
  ownCart,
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
  type Keep,
  type KeptValue,
} from './diagnosticsCartValues';
import { useSharedState, type SettersOf } from './sharedState';

type Setters = SettersOf<DiagnosticsCartValues, typeof setterNames>;
type Operations = CartOperations & PatientCartOperations & SideBookingOperations;

export type DiagnosticsCart = DiagnosticsCartValues &
  Omit<Setters, keyof Operations | 'setSideBooking' | 'setCartAside'> &
  Operations &
  ReturnType<typeof ordersOf> &
  ReturnType<typeof cartTotals> & { uploadPrescriptionRequired: false };

export const DiagnosticsCartContext = createContext<DiagnosticsCart | null>(null);

/** The lab-test cart of the whole application. Six of its values are kept on the device. */
export function DiagnosticsCartProvider({ children }: PropsWithChildren) {
  const { values, latest, change, setters } = useSharedState(diagnosticsCartValues, { setterNames });
  const [{ operations, own, changedBeforeRead, setFamily }] = useState(() =>
    createOperations(latest, change),
  );

  const family = use(FamilyContext);
  useLayoutEffect(() => setFamily(family), [family, setFamily]);

  useEffect(() => {
    void restoreCart(own.latest, own.change, changedBeforeRead);
  }, [own, changedBeforeRead]);

  // Tabs of a browser share one cart: without reading it again, one tab would undo the changes of another.
  useEffect(() => {
    const readAgain = () => void restoreCart(own.latest, own.change, () => new Set());
    const stops = Object.values(keptValues).map(({ key }) => onChangedElsewhere(key, readAgain));
    return () => stops.forEach((stop) => stop());
  }, [own]);

  // When a bank decides late, the tests that it pays for are still in the cart.
  useEffect(
    () =>
      onBankPaid(({ paysFor }) => {
        const paid = own.latest().patientCartItems.map(({ patientId, cartItems }) => ({
          patientId,
          ids: cartItems.flatMap(({ id }) => (paysFor.includes(goods.labTest(patientId, id)) ? id : [])),
        }));
        if (paid.every(({ ids }) => !ids.length)) return;
        for (const { patientId, ids } of paid) own.removeDuplicatePatientCartItems(patientId, ids);
        if (!latest().sideBooking && !latest().cartItems.length) operations.clearDiagnosticCartInfo();
      }),
    [latest, own, operations],
  );

  const totals = cartTotals(values);
  const { cartTotal } = totals;
  const { setPhysicalPrescriptions, setEPrescriptions } = operations;
  const { sideBooking } = values;
  const itemCount = values.cartItems.length;
  const last = useRef({ cartTotal: 0, itemCount: 0, sideBooking });
  useEffect(() => {
    const before = last.current;
    last.current = { cartTotal, itemCount, sideBooking };
    if (before.sideBooking !== sideBooking) return;
    // A plan that was to be bought with these tests leaves the cart with them.
    if (before.itemCount > 0 && itemCount === 0 && latest().selectedOrvanaPlan)
      change({ isOrvanaAddedToCart: false, selectedOrvanaPlan: undefined });
    if (before.cartTotal === 0 || cartTotal > 0) return;
    if (latest().physicalPrescriptions.length) setPhysicalPrescriptions([]);
    if (latest().ePrescriptions.length) setEPrescriptions([]);
  }, [cartTotal, itemCount, sideBooking, latest, change, setPhysicalPrescriptions, setEPrescriptions]);

  const cart: DiagnosticsCart = {
    ...values,
    ...setters,
    ...operations,
    ...ordersOf(values),
    ...totals,
    uploadPrescriptionRequired: false,
  };
  const count = calculateDiagnosticCartItems(values.cartItems, values.patientCartItems).length;
  return (
    <DiagnosticsCartContext value={cart}>
      <LabTestCartCount value={count}>{children}</LabTestCartCount>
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
  const keepOwn: Keep = (name, value) => {
    own.change({ [name]: value });
    if (isRead) void saveCartValue(name, value);
    else changed.add(name);
  };
  /** No side booking outlives a restart: the device holds the user's own cart meanwhile. */
  const keep: Keep = (name, value) =>
    latest().sideBooking && name in cartValues ? change({ [name]: value }) : keepOwn(name, value);
  const ofOwnPatients = patientCartOperations(own.latest, own.change, keepOwn, () => family);
  return {
    operations: {
      ...keepingSetters(latest, keep),
      ...cartOperations(latest, change, keep),
      ...patientCartOperations(latest, change, keep, () => family),
      ...sideBookingOperations(latest, change),
    },
    own: { ...own, removeDuplicatePatientCartItems: ofOwnPatients.removeDuplicatePatientCartItems },
    changedBeforeRead: () => {
      isRead = true;
      return changed;
    },
    setFamily: (profiles: Family) => {
      family = profiles;
    },
  };
}

function keepingSetters(latest: () => DiagnosticsCartValues, keep: Keep) {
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
