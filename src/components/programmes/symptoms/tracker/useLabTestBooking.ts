/*
 * Turns the item ids of suggested tests into a booking and opens the choice of a time.
 * `testsOnOffer` finds the city of the address and asks for the tests there, then `takeAddress`
 * gives the address id that the cart needs. The function returned by the hook runs both as one
 * piece of work through `useNewestWins`. The loading flag belongs to the caller; it is raised
 * before the work starts and lowered on an answer as well as on a failure.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { startBooking } from '@/components/shared/labTestCart/newBooking';
import { useRelativesAddress } from '@/components/shared/labTestCart/useRelativesAddress';
import { AppConfig } from '@/config/AppConfig';
import { diagnostics } from '@/config/strings/labTests';
import { symptomChecker } from '@/config/strings/symptomChecker';
import { getDiagnosticsByItemIdCityId } from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { checkPatientAge } from '@/helpers/labTests/checks';
import { cartItemOf } from '@/helpers/labTests/items';
import { isOnSale } from '@/helpers/labTests/prices';
import { askAboutAddress } from '@/helpers/labTests/serviceability';
import { useNewestWins } from '@/helpers/newestWins';
import { showAlert } from '@/platform/alerts';
import { CommonBugFender } from '@/platform/logging';
import type { Patient } from '@/providers/appCommonValues';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';

/** The tests as the cart keeps them, at the prices of the patient's city; without those that it does not offer. */
async function testsOnOffer(client: VeloraClient, itemIds: number[], address?: SavedAddress) {
  // Without an address nothing is asked about serviceability. `city` is then empty, as it is when
  // the answer names none, and the default city is used below.
  const city = address && (await askAboutAddress(client, address)).serviceability?.cityID;
  // A postcode of "411001" is sent as 411001. A missing one or one with letters gives NaN, which
  // becomes null.
  const { data } = await getDiagnosticsByItemIdCityId(
    client,
    city || AppConfig.Configuration.DIAGNOSTIC_DEFAULT_CITYID,
    itemIds,
    Number(address?.zipcode) || null,
  );
  const records = data.findDiagnosticsByItemIDsAndCityID?.diagnostics ?? [];
  // Returning an empty list from `flatMap` drops empty records and tests that are not on sale, so
  // the result may be shorter than `itemIds` or empty.
  return records.flatMap((record) =>
    record && isOnSale(record) ? cartItemOf(record, { thumbnail: record.imageUrl }) : [],
  );
}

type Booking = {
  patient?: Patient;
  address?: SavedAddress;
  setLoading: (isLoading: boolean) => void;
};

/** Takes suggested lab tests to the choice of a time, for the patient of the report. */
export function useLabTestBooking({ patient, address, setLoading }: Booking) {
  const client = useClient();
  const user = useCurrentPatient();
  const navigation = useNavigation<Navigation>();
  const cart = useDiagnosticsCart();
  const takeAddress = useRelativesAddress();
  const loads = useNewestWins();

  // The two steps run one after the other, in the order written: if asking for the tests fails,
  // `takeAddress` is not called.
  const prepare = async (itemIds: number[]) => ({
    offered: await testsOnOffer(client, itemIds, address),
    addressId: await takeAddress(address?.id ?? '', address),
  });

  return (itemIds: number[]) => {
    setLoading(true);
    loads.run(() => inTime(prepare(itemIds), 'Asking for the lab tests'), {
      onAnswer({ offered, addressId }) {
        setLoading(false);
        // An empty result means that nothing was booked. The cart then gets no address id here and
        // the user stays on the report with an alert.
        if (startBooking(cart, offered, patient).length) {
          cart.setDeliveryAddressId(addressId);
          navigation.navigate(AppRoutes.TestSlotSelection);
          return;
        }
        // Age is given as the reason only if there were tests on offer. With an empty offer the
        // tests are called unavailable, whatever the age.
        const isTooYoung = offered.length > 0 && checkPatientAge(patient);
        showAlert('', isTooYoung ? diagnostics.minorAgeText : symptomChecker.testUnavailable);
      },
      onFailure(error) {
        setLoading(false);
        // One name stands for both requests, because `prepare` joins them and the error does not
        // tell here which of them failed.
        const operation = 'findDiagnosticsByItemIDsAndCityID_or_getDiagnosticServiceability';
        postCTConsultAPIError(user, 'symptom_tracker', operation, error);
        void CommonBugFender('SympTracker_DiagApi_Err', error);
        handleGraphQlError(error);
      },
    });
  };
}
