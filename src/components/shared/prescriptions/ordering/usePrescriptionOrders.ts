/*
 * Turns a prescription into a medicine cart or into a booking of lab tests, and moves the user on.
 * Both go through the same `run`, so they share the busy flag and the alert handed to `useSaving`.
 * An order of medicines first passes `goOnFor` with the owner's id, and its callback starts the
 * work. A booking starts at once, but asks for a location when none is known yet.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes, type RouteName } from '@/common/routes';
import { addTestToDiagnosticCart } from '@/components/shared/labTestCart/addTestToDiagnosticCart';
import type { PrescribedTest } from '@/components/shared/labTestCart/addTestsToCart';
import { useGoOnFor } from '@/components/shared/people/who/useGoOnFor';
import { postCleverTapUploadPrescriptionEvents } from '../upload/events';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { doRequestAndAccessLocation } from '@/helpers/location';
import { uploadEPrescriptionsToServerCart, type EPrescription } from '@/helpers/pharmacy/ePrescriptions';
import { useSaving } from '@/helpers/useSaving';
import { showAlert } from '@/platform/alerts';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { Patient } from '@/providers/appCommonValues';
import { patientFor } from '@/providers/choosePatient';
import { useAllCurrentPatients } from '@/providers/patients';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { heldLines } from '@/store/pharmacyCart/heldLines';
import { holdsMembership } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { linesOf, medicinesOf, type Medicines } from './model';

type Host = {
  /** The screen on which the prescription stands. */
  route: RouteName;
  /** Names a failure to fill the cart of medicines where failures are recorded. */
  cartFailure: string;
  /** How events of the pharmacy name it, where they are sent. */
  uploadSource?: string;
  /**
   * Goes along to the cart only; the upload screen gets the prescription instead.
   */
  cartParams?: object;
};

type Tests = readonly (PrescribedTest | null)[] | null | undefined;

/** Orders what a doctor has prescribed, wherever the prescription stands. */
export function usePrescriptionOrders({ route, cartFailure, uploadSource, cartParams }: Host) {
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const { locationDetails, setLocationDetails, diagnosticServiceabilityData } = useAppCommonData();
  const cart = useDiagnosticsCart();
  const alerts = useUIElements();
  const goOnFor = useGoOnFor();
  const { isBusy, run } = useSaving(() =>
    alerts.showVelAlert({ title: common.uhOh, description: common.somethingWentWrong }),
  );

  async function putIntoCart(owner: Patient | undefined, ePrescription: EPrescription, medicines: Medicines) {
    // `owner` is undefined when no patient is selected; the throw stops the work before anything
    // reaches the cart.
    if (!owner) throw new Error('Nobody is selected');
    const { isComplete, names, skus } = medicinesOf(medicines);
    const prescription = { ...ePrescription, medicines: names };
    // The held lines are read only when there is something to add. If one medicine is not sold,
    // `lines` stays empty and the prescription goes up alone. With A and B prescribed and 3 of B
    // in the cart, the lines are 1 of A and 3 of B.
    const lines =
      isComplete && skus.length ? linesOf(skus, await heldLines({ client, patientId: owner.id })) : [];
    uploadEPrescriptionsToServerCart(
      [prescription],
      owner,
      (cartInputDataV2) =>
        store.dispatch({
          type: PharmacyActionTypes.UPLOAD_PRESCRIPTIONS,
          payload: { cartInputDataV2, client },
        }),
      lines,
    );
    if (uploadSource) postCleverTapUploadPrescriptionEvents(uploadSource, isComplete ? 'Cart' : 'Non-Cart');
    // An empty list counts as complete and leads to the cart too, though with no lines; null leads
    // to the upload screen.
    if (isComplete) navigation.navigate(AppRoutes.PharmacyCart, cartParams);
    else
      navigation.navigate(AppRoutes.UploadPrescription, {
        ePrescriptionsProp: [prescription],
      });
  }

  async function bookTests(ePrescription: EPrescription, prescribed: Tests, patientId?: string) {
    if (!locationDetails)
      try {
        // An error ends the booking with an alert, whereas an empty answer leaves the location
        // unset and the booking goes on.
        const place = await doRequestAndAccessLocation();
        if (place) setLocationDetails(place);
      } catch {
        return showAlert(common.uhOh, common.unableToGetLocationForTest);
      }
    const tests = (prescribed ?? []).filter((test) => test !== null);
    // A missing list, an empty one and one of nulls alone all end here, before the diagnostic cart
    // is touched.
    if (!tests.length) return showAlert(common.uhOh, common.noTestForLocation);
    // `||` makes an empty `patientId` fall back to the selected patient as well. Membership is
    // read from the store at this moment, not when the screen was drawn.
    return addTestToDiagnosticCart({
      ...alerts,
      client,
      tests,
      patientId: patientId || patient?.id,
      patient,
      family,
      ePrescription,
      cart,
      navigation,
      sourceRoute: route,
      city: diagnosticServiceabilityData?.city || 'Not available',
      isMember: holdsMembership(store.getState()),
    });
  }

  return {
    isBusy,
    /**
     * Fills the cart of the patient for whom it was prescribed. With a medicine that the pharmacy does not know,
     * the prescription alone is ordered from.
     */
    orderMedicines(ePrescription: EPrescription, medicines: Medicines) {
      // The owner is looked up before `goOnFor`, so that the check and the cart concern the same
      // person.
      const owner = patient && patientFor(family, patient, ePrescription.patientId);
      const putIn = () => putIntoCart(owner, ePrescription, medicines);
      goOnFor(owner?.id, () => void run(cartFailure, putIn));
    },
    // The route is part of the failure's name, which tells apart the screens that use this hook.
    orderTests: (ePrescription: EPrescription, tests: Tests, patientId?: string) =>
      run(`${route}_bookTests`, () => bookTests(ePrescription, tests, patientId)),
  };
}
