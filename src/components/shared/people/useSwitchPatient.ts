import { useAppCommonData } from '@/providers/AppCommonData';
import type { Patient } from '@/providers/appCommonValues';
import { keepChosen } from '@/providers/auth/patientChoice';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { HEALTH_CREDITS } from '@/common/storageKeys';
import { useClient } from '@/graphql/client/context';
import { storage } from '@/platform/storage';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';

/**
 * Makes somebody the patient of the whole application, with everything that belongs to them. Only the user's own
 * choice of a patient for all they do leads here: what they do for somebody else leaves it alone.
 */
export function useSwitchPatient() {
  const client = useClient();
  const { setDoctorJoinedChat } = useAppCommonData();
  const { setDeliveryAddressId, setAddresses } = useDiagnosticsCart();
  const { currentPatientId, setCurrentPatientId } = useAllCurrentPatients();

  return (patient: Patient) => {
    void keepChosen(patient);
    // The next reader fetches the balance of the new patient.
    void storage.remove(HEALTH_CREDITS).catch(() => {});
    setDeliveryAddressId('');
    setAddresses([]);
    setDoctorJoinedChat(false);
    store.dispatch(pharmacyHomepageActions.setStoreId(''));
    store.dispatch(pharmacyHomepageActions.setDeliveryAddressId(''));
    store.dispatch(pharmacyHomepageActions.setNewAddressAdded(''));
    // No addresses until the new patient's are loaded: medicines must not go to the former one's.
    store.dispatch(pharmacyHomepageActions.setAddresses(null));
    // Nobody is offered what another has bought. For the same patient it would not be loaded anew.
    if (patient.id !== currentPatientId) store.dispatch(pharmacyHomepageActions.setBuyAgainProducts([]));
    const payload = { cartInputDataV2: { patientId: patient.id }, client };
    store.dispatch({ type: PharmacyActionTypes.CHANGE_PATIENT_ID, payload });
    setCurrentPatientId(patient.id);
  };
}
