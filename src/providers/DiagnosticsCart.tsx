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
import { goods, onBankPaid } from '@/helpers/payments/bankPayments';
import { onChangedElsewhere } from '@/platform/storage';
import { FamilyContext, LabTestCartCount } from '@/providers/handedDown';
import { cartOperations, type CartOperations } from './diagnosticsCartOperations';
import { patientCartOperations, type PatientCartOperations } from './diagnosticsCartPatients';
import { restoreCart, saveCartValue } from './diagnosticsCartStorage';
import { cartTotals } from './diagnosticsCartTotals';
import {
  diagnosticsCartValues,
  keptValues,
  setterNames,
  type DiagnosticsCartValues,
  type Keep,
  type KeptValue,
} from './diagnosticsCartValues';
import { useSharedState, type SettersOf } from './sharedState';

type Setters = SettersOf<DiagnosticsCartValues, typeof setterNames>;
type Operations = CartOperations & PatientCartOperations;

export type DiagnosticsCart = DiagnosticsCartValues &
  Omit<Setters, keyof Operations> &
  Operations &
  ReturnType<typeof cartTotals> & { uploadPrescriptionRequired: false };

export const DiagnosticsCartContext = createContext<DiagnosticsCart | null>(null);

/** The lab-test cart of the whole application. Six of its values are kept on the device. */
export function DiagnosticsCartProvider({ children }: PropsWithChildren) {
  const { values, latest, change, setters } = useSharedState(diagnosticsCartValues, { setterNames });
  const [{ operations, changedBeforeRead, setFamily }] = useState(() => createOperations(latest, change));

  const family = use(FamilyContext);
  useLayoutEffect(() => setFamily(family), [family, setFamily]);

  useEffect(() => {
    void restoreCart(latest, change, changedBeforeRead);
  }, [latest, change, changedBeforeRead]);

  // Another tab of the browser that keeps its own state would take out again what this one adds.
  useEffect(() => {
    const readAgain = () => void restoreCart(latest, change, () => new Set());
    const stops = Object.values(keptValues).map(({ key }) => onChangedElsewhere(key, readAgain));
    return () => stops.forEach((stop) => stop());
  }, [latest, change]);

  // A bank that decides late: what is paid for by now has stayed in the cart until then.
  const { removeDuplicatePatientCartItems, clearDiagnosticCartInfo } = operations;
  useEffect(
    () =>
      onBankPaid(({ paysFor }) => {
        const paid = latest().patientCartItems.map(({ patientId, cartItems }) => ({
          patientId,
          ids: cartItems.flatMap(({ id }) => (paysFor.includes(goods.labTest(patientId, id)) ? id : [])),
        }));
        if (paid.every(({ ids }) => !ids.length)) return;
        for (const { patientId, ids } of paid) removeDuplicatePatientCartItems(patientId, ids);
        if (!latest().cartItems.length) clearDiagnosticCartInfo();
      }),
    [latest, removeDuplicatePatientCartItems, clearDiagnosticCartInfo],
  );

  const totals = cartTotals(values);
  const { cartTotal } = totals;
  const { setPhysicalPrescriptions, setEPrescriptions } = operations;
  const lastTotal = useRef(0);
  useEffect(() => {
    const isEmptied = lastTotal.current > 0 && cartTotal === 0;
    lastTotal.current = cartTotal;
    if (!isEmptied) return;
    if (latest().physicalPrescriptions.length) setPhysicalPrescriptions([]);
    if (latest().ePrescriptions.length) setEPrescriptions([]);
  }, [cartTotal, latest, setPhysicalPrescriptions, setEPrescriptions]);

  const cart: DiagnosticsCart = {
    ...values,
    ...setters,
    ...operations,
    ...totals,
    uploadPrescriptionRequired: false,
  };
  return (
    <DiagnosticsCartContext value={cart}>
      <LabTestCartCount value={values.cartItems.length}>{children}</LabTestCartCount>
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
  /** A write before the device was read would wipe what it holds. */
  const keep: Keep = (name, value) => {
    change({ [name]: value });
    if (isRead) void saveCartValue(name, value);
    else changed.add(name);
  };
  return {
    operations: {
      ...keepingSetters(latest, keep),
      ...cartOperations(latest, change, keep),
      ...patientCartOperations(latest, change, keep, () => family),
    },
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
