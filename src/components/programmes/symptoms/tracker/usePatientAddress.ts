/*
 * Loads the saved addresses of a patient and picks the one that counts for collecting samples. The
 * load is keyed by the patient's id, so that the addresses belong to the person selected now.
 */
import { askForAddresses } from '@/components/shared/addresses/savedAddresses';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import type { Patient } from '@/providers/appCommonValues';
import { useCurrentPatient } from '@/providers/patients';
import { useLoad } from '@/helpers/useLoad';
import { collectionAddress } from './model';

/** Where samples of the patient are collected; undefined until it is known, and where it is not. */
export function usePatientAddress(patient?: Patient) {
  const client = useClient();
  const user = useCurrentPatient();
  const patientId = patient?.id ?? '';
  const { answer: addresses } = useLoad(
    'AddressBook__getAddressList',
    () => askForAddresses(client, patientId),
    {
      key: patientId,
      // A failure goes to analytics without an alert from here, since the tests can still be asked
      // for without an address, at the default city.
      onFailure: (error) => postCTConsultAPIError(user, 'symptom_tracker', 'getPatientAddressList', error),
    },
  );
  return addresses && collectionAddress(addresses);
}
