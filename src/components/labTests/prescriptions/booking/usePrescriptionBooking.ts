/*
 * Carries held prescriptions through to one placed order. The pictures and documents are stored
 * first, the entries are then built from the records and what was stored, and the order that holds
 * them is sent last; each step needs the result of the one before. Once there is an order id, the
 * confirmation takes the place of the screen. A failure to store is told inside the sequence and
 * ends it quietly, while later failures are thrown to the saving helper, which was given the same
 * alert.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { StackNavigation } from '@/common/navigation';
import { inTime } from '@/common/inTime';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { unsure } from '@/config/strings/lostAnswers';
import { convertLumyxUrlToBlob } from '@/graphql/calls/records';
import { useClient } from '@/graphql/client/context';
import { deviceType } from '@/graphql/thisDevice';
import { networkToday } from '@/helpers/days';
import { getPhysicalPrescriptionsFromAllPrescriptions } from '@/helpers/labTests/prescriptions';
import { isUnsure } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { Patient } from '@/providers/appCommonValues';
import { useCurrentPatient } from '@/providers/patients';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import type { BookingInput } from '../../checkout/placing/inputs';
import { buildPrescriptionEntries, type OrderEntry } from './entries';
import { createFiling } from './filing';
import { createPrescriptionOrder } from './placing';
import type { HeldPrescription } from './types';

/**
 * The patient is the one who gets the visit and need not be the current one, whose mobile number
 * goes with the order. A comment left out is sent as an empty text.
 */
type PrescriptionBooking = {
  patient: Patient;
  addressId: string;
  prescriptions: readonly HeldPrescription[];
  comment?: string;
  /** The user asked to be called. */
  callMeChecked?: boolean;
  /** From where the prescriptions came, for the confirmation. */
  prescriptionType: string;
};

/** Books a visit for what prescriptions name, without tests or a time. Failures are told here. */
export function usePrescriptionBooking(
  /** The route of the screen, under which failures are reported. */
  screen: string,
  /** Called once the pictures and documents are stored among the health records. */
  onFiled?: () => void,
) {
  const navigation = useNavigation<StackNavigation>();
  const client = useClient();
  // The current patient of the application, used for the mobile number and for address lookups.
  // What is filed and ordered goes by the patient of the booking.
  const user = useCurrentPatient();
  const { diagnosticServiceabilityData: city } = useAppCommonData();
  const { orvanaSubscriptionId } = useSelector(orvanaMembershipSelector);
  const { showVelAlert, setLoading } = useUIElements();
  // React calls the creator on the first render and keeps the function that it returns, so a
  // second attempt goes through the same one. Calling the creator in the body would make a new one
  // on each render and lose whatever the old one holds.
  const [file] = useState(createFiling);
  const [place] = useState(createPrescriptionOrder);
  // Has to give back nothing: its result becomes the result of filing when that fails, and a
  // truthy one would let the order go on without stored files.
  const tell = (failure: unknown) =>
    showVelAlert({
      title: common.uhOh,
      description: isUnsure(failure) ? unsure.orderPlaced : diagnostics.prescriptionError,
    });
  const { run } = useSaving(tell);

  /** The laboratory reads the record platform's own address where there is no other. */
  async function publish(fileUrl: string) {
    // A failed or late lookup is only logged, and the original address is used, so it does not
    // hold back the order.
    try {
      const asked = convertLumyxUrlToBlob(client, user?.id ?? '', fileUrl);
      const { data } = await inTime(asked, 'Asking for the address of a prescription');
      // An empty address counts as none here, which ?? would let through.
      return data.fetchBlobURLWithLUMYXData?.blobUrl || fileUrl;
    } catch (error) {
      void CommonBugFender(`${screen}_getBlobUrlFromLumyx_function`, error);
      return fileUrl;
    }
  }

  // The order names no tests, so there are no line items and all amounts are zero; the
  // prescriptions stand in their place. An unknown city leaves both ids null and does not stop the
  // order.
  const inputOf = (booking: PrescriptionBooking, prescriptions: OrderEntry[]): BookingInput => ({
    isNonCartFlow: true,
    patientAddressID: booking.addressId,
    patientObjWithLineItems: [
      {
        patientID: booking.patient.id,
        lineItems: [],
        totalPrice: 0,
        prescriptionComments: booking.comment ?? '',
        prescriptions,
      },
    ],
    selectedDate: networkToday(),
    serviceability: {
      cityID: city ? Number(city.cityId) : null,
      stateID: city ? Number(city.stateId) : null,
    },
    collectionCharges: { charges: 0, distanceCharges: 0, couponDiscApplied: false },
    bookingSource: 'MOBILE',
    deviceType,
    subscriptionInclusionId: null,
    userSubscriptionId: orvanaSubscriptionId,
  });

  /** Undefined where the files could not be stored, which the user has been told. */
  async function order(booking: PrescriptionBooking) {
    const files = getPhysicalPrescriptionsFromAllPrescriptions(booking.prescriptions);
    const filed = await file(client, booking.patient.id, files).catch(tell);
    if (!filed) return undefined;
    // Skipped when there are only records, as nothing new was stored. It runs before the order is
    // placed, so it has been called even if placing then fails.
    if (files.length) onFiled?.();
    const entries = await buildPrescriptionEntries(booking.prescriptions, filed, publish);
    return place(client, user?.mobileNumber ?? '', inputOf(booking, entries));
  }

  return (booking: PrescriptionBooking) =>
    void run(`${screen}_saveDiagnosticBooking`, async () => {
      setLoading(true);
      // The loading sign ends on success and failure alike, and before the confirmation opens.
      // Without an order id the user stays on the page and can try again.
      const orderId = await order(booking).finally(() => setLoading(false));
      if (!orderId) return;
      // Nobody comes back to an order that is placed.
      navigation.replace(AppRoutes.PrescriptionOrderConfirmed, {
        callMeChecked: Boolean(booking.callMeChecked),
        orderId: [orderId],
        prescriptionType: booking.prescriptionType,
      });
    });
}
