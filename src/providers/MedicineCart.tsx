import { use, useLayoutEffect, type PropsWithChildren } from 'react';
import { ahead } from '@/common/ahead';
import { useClient } from '@/graphql/client/context';
import { createFreshLoads } from '@/helpers/freshLoads';
import { pharmacyCartSelector, setCartPatient } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { ReadMedicineCart, SelectedPatientContext } from './kitContexts';

/** All that shows the cart shares one answer, until there is news. */
const shareRead = createFreshLoads(Infinity);

/** Whoever is selected has their medicine cart shown. Nothing else decides that. */
export function MedicineCartProvider({ children }: PropsWithChildren) {
  const client = useClient();
  const id = use(SelectedPatientContext)?.id;
  // Before the effects of the pages, which ask for the cart.
  useLayoutEffect(() => {
    if (id) store.dispatch(setCartPatient(id));
  }, [id]);

  async function read(patientId: string) {
    const { showCurrentCart } = await ahead(() => import('@/store/pharmacyCart/showCurrentCart'));
    await showCurrentCart({ client, patientId });
    return true;
  }
  const isUnknown = () => !pharmacyCartSelector(store.getState()).serverCartItems;
  return (
    <ReadMedicineCart value={(patientId) => shareRead(patientId, () => read(patientId), isUnknown())}>
      {children}
    </ReadMedicineCart>
  );
}
