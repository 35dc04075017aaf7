import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageActions, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import type { SavedAddress } from './savedAddresses';

/** The pharmacy and the lab tests each keep a list of the selected patient's addresses: both have to say the same. */
export function useAddressLists() {
  const { setAddresses } = useDiagnosticsCart();
  const patientId = useCurrentPatient()?.id;

  const known = () =>
    (pharmacyHomepageSelector(store.getState()).addresses ?? []).filter((address) => address !== null);
  const without = (id: string) => known().filter((address) => address.id !== id);

  function show(addresses: SavedAddress[]) {
    // When an answer comes late, somebody else may have been selected since.
    const latestId = pharmacyCartSelector(store.getState()).cartPatientId || patientId;
    if (patientId !== latestId) return;
    store.dispatch(pharmacyHomepageActions.setAddresses(addresses));
    setAddresses(addresses);
  }

  /** Brings what both lists hold up to date with all addresses of the family: the lab tests' may have a relative's. */
  function renew(latest: SavedAddress[]) {
    const renewed = (addresses: readonly { id?: string }[]) =>
      addresses.flatMap((address) => latest.find(({ id }) => id === address.id) ?? []);
    if (known().length) store.dispatch(pharmacyHomepageActions.setAddresses(renewed(known())));
    setAddresses(renewed);
  }

  return {
    known,
    /** The known ones, of which at most this one is marked as the usual one. */
    withUsual: (usual: Partial<SavedAddress> | null | undefined) =>
      known().map((one) => ({
        ...one,
        defaultAddress: one.id === usual?.id && Boolean(usual.defaultAddress),
      })),
    show,
    renew,
    /** Puts a new or changed address first. Fields that the change does not name keep their values. */
    put: (address: SavedAddress) =>
      show([{ ...known().find(({ id }) => id === address.id), ...address }, ...without(address.id)]),
    remove: (id: string) => show(without(id)),
  };
}
