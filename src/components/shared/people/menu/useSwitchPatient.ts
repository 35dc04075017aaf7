import { useAppCommonData } from '@/providers/AppCommonData';
import type { Patient } from '@/providers/appCommonValues';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { HEALTH_CREDITS, StorageKeys } from '@/common/storageKeys';
import { useClient } from '@/graphql/client/context';
import { storage } from '@/platform/storage';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';

/** The device keeps the hospital ID of the chosen profile beside its id. */
export const CHOSEN_HOSPITAL_ID = 'selectUserUHId';

/** Makes somebody the patient of the whole application, with everything that belongs to them. */
export function useSwitchPatient() {
  const client = useClient();
  const { setDoctorJoinedChat } = useAppCommonData();
  const { setDeliveryAddressId, setAddresses } = useDiagnosticsCart();
  const { setCurrentPatientId } = useAllCurrentPatients();

  /** The shop, the places and the consultation of whoever was selected before. */
  function resetPatientScopedState() {
    store.dispatch(pharmacyHomepageActions.setStoreId(''));
    setDeliveryAddressId('');
    setAddresses([]);
    setDoctorJoinedChat(false);
  }

  /** For the next start, and for the cart that the back end holds. */
  function keepChoice({ id, uhid }: Patient) {
    void Promise.allSettled([
      storage.set(StorageKeys.selectUserId, id),
      storage.set(CHOSEN_HOSPITAL_ID, uhid ?? ''),
      // The next reader fetches the balance of the new patient.
      storage.remove(HEALTH_CREDITS),
    ]);
    resetPatientScopedState();
    const payload = { cartInputDataV2: { patientId: id }, client };
    store.dispatch({ type: PharmacyActionTypes.CHANGE_PATIENT_ID, payload });
  }

  return {
    resetPatientScopedState,
    keepChoice,
    switchTo(patient: Patient) {
      keepChoice(patient);
      // Until the new patient's are there, medicines go nowhere rather than to the last one's.
      store.dispatch(pharmacyHomepageActions.setAddresses(null));
      setCurrentPatientId(patient.id);
    },
  };
}
