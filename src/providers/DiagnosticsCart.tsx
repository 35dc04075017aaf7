import { createContext, use, useEffect, useState, type PropsWithChildren, type SetStateAction } from 'react';
import { LabTestCartCount } from '@/providers/handedDown';
import { CommonBugFender } from '@/platform/logging';
import { showAlert } from '@/platform/alerts';
import { storage } from '@/platform/storage';
import { cartOperations, type CartOperations } from './diagnosticsCartOperations';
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

export type DiagnosticsCart = DiagnosticsCartValues &
  Omit<Setters, keyof CartOperations> &
  CartOperations & { uploadPrescriptionRequired: false };

export const DiagnosticsCartContext = createContext<DiagnosticsCart | null>(null);

/** The lab-test cart of the whole application. Six of its values are kept on the device. */
export function DiagnosticsCartProvider({ children }: PropsWithChildren) {
  const { values, latest, change, setters } = useSharedState(diagnosticsCartValues, { setterNames });
  const [operations] = useState(() => {
    const keep: Keep = (name, value) => {
      change({ [name]: value });
      void save(name, value);
    };
    return { ...keepingSetters(latest, keep), ...cartOperations(latest, change, keep) };
  });

  useEffect(() => {
    void restore(change);
  }, [change]);

  const cart: DiagnosticsCart = { ...values, ...setters, ...operations, uploadPrescriptionRequired: false };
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
    setPatientCartItems: setter('patientCartItems'),
    setEPrescriptions: setter('ePrescriptions'),
    setPhysicalPrescriptions: setter('physicalPrescriptions'),
    setShowMultiPatientMsg: setter('showMultiPatientMsg'),
    setRecentSearchItems: setter('recentSearchItems'),
  };
}

async function save(name: KeptValue, value: unknown) {
  const { key, whatFailed } = keptValues[name];
  try {
    await storage.set(key, JSON.stringify(value));
  } catch {
    showAlert('Alert', `Failed to save ${whatFailed} in local storage.`);
  }
}

/** A text that cannot be read ends the restoring: what came before it stays, the rest is as new. */
async function restore(change: (part: Partial<DiagnosticsCartValues>) => void) {
  try {
    const names = Object.keys(keptValues) as KeptValue[];
    const texts = await storage.getMany(names.map((name) => keptValues[name].key));
    names.forEach((name, index) => {
      const text = texts[index];
      const value = text === null ? undefined : (JSON.parse(text) as unknown);
      change({ [name]: name === 'showMultiPatientMsg' ? value : value || [] });
    });
  } catch (error) {
    void CommonBugFender('DiagnosticsCartProvider_updateCartItemsFromStorage_try', error);
    showAlert('Alert', 'Failed to get cart items from local storage.');
  }
}
