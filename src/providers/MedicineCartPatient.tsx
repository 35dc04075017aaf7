import { use, useLayoutEffect } from 'react';
import { setCartPatient } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { SelectedPatientContext } from './kitContexts';

/** Whoever is selected has their medicine cart shown. Nothing else decides that. */
export function MedicineCartPatient() {
  const id = use(SelectedPatientContext)?.id;
  // Before the effects of the pages, which ask for the cart.
  useLayoutEffect(() => {
    if (id) store.dispatch(setCartPatient(id));
  }, [id]);
  return null;
}
