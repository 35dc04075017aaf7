import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageActions, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import type { SavedAddress } from './savedAddresses';

/**
 * The pharmacy and the lab tests each keep a list of the selected patient's addresses: both have to say the same.
 * Whose addresses are handed over tells `patientId`, where it may be a relative: theirs are no business of either cart.
 */
export function useAddressLists(patientId?: string) {
  const { setAddresses } = useDiagnosticsCart();
  const selectedId = useCurrentPatient()?.id;
  const ownerId = patientId || selectedId;

  const known = () =>
    (pharmacyHomepageSelector(store.getState()).addresses ?? []).filter((address) => address !== null);
  const without = (id: string) => known().filter((address) => address.id !== id);

  function show(addresses: SavedAddress[]) {
    // When an answer comes late, somebody else may have been selected since.
    const latestId = pharmacyCartSelector(store.getState()).cartPatientId || selectedId;
    if (ownerId !== latestId) return;
    store.dispatch(pharmacyHomepageActions.setAddresses(addresses));
    setAddresses(addresses);
  }

  return {
    known,
    show,
    /** Puts a new or changed address first. Fields that the change does not name keep their values. */
    put: (address: SavedAddress) =>
      show([{ ...known().find(({ id }) => id === address.id), ...address }, ...without(address.id)]),
    remove: (id: string) => show(without(id)),
  };
}
