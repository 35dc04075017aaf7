/*
 * Handles the two buttons on the card of a prescription: putting its tests into the cart and
 * downloading its document. Each handler collects what it needs from the prescription and the
 * providers, then hands the work to a shared helper. Booking and downloading have separate
 * useSaving instances, because only booking passes its errors to handleGraphQlError. Both use
 * documentOf for the address of the case sheet.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { addTestToDiagnosticCart } from '@/components/shared/labTestCart/addTestToDiagnosticCart';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import { DiagnosticReportActions } from '@/graphql/enums/labTests';
import { DiagnosticViewReportClicked } from '@/helpers/analytics/labTests/orders';
import { dateFormatterDDMM, dayText } from '@/helpers/dates';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { downloadDiagnosticReport } from '@/helpers/files';
import { ifKnown } from '@/helpers/text';
import { useSaving } from '@/helpers/useSaving';
import { showAlert } from '@/platform/alerts';
import { CommonLogEvent } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { useTestsHome } from '../useTestsHome';
import type { TestPrescription } from './types';

/**
 * The base address and the blob name are joined as they are, with no separator added. Without a
 * blob name the result is an empty string, which callers must take as "no document".
 */
const documentOf = ({ caseSheet }: TestPrescription) =>
  caseSheet?.blobName ? AppConfig.Configuration.DOCUMENT_BASE_URL + caseSheet.blobName : '';

/** What the cards of prescribed tests do. */
export function usePrescriptionActions() {
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const { cityName: city } = useTestsHome();
  const cart = useDiagnosticsCart();
  const alerts = useUIElements();
  const booking = useSaving(handleGraphQlError);
  const download = useSaving();
  const isMember = cart.isDiagnosticOrvanaSubscription;

  return {
    onPressBookNow(prescription: TestPrescription) {
      const { caseSheet, doctorName, patientName, prescriptionDateTime } = prescription;
      // Null entries are dropped, and a prescription without a case sheet gives an empty list, so
      // the helper can be called with no tests at all.
      const tests = (caseSheet?.diagnosticPrescription ?? []).filter((test) => test !== null);
      // Turns null into undefined; the same id goes to the helper twice, as the person to book for
      // and within the prescription.
      const patientId = caseSheet?.patientId ?? undefined;
      void booking.run('Tests_addTestToDiagnosticCart', () =>
        addTestToDiagnosticCart({
          ...alerts,
          client,
          tests,
          patientId,
          patient,
          family,
          ePrescription: {
            id: caseSheet?.id ?? '',
            uploadedUrl: documentOf(prescription),
            date: ifKnown`${dayText(prescriptionDateTime)}`,
            doctorName: doctorName ?? '',
            forPatient: patientName ?? '',
            patientId,
            medicines: '',
          },
          cart,
          navigation,
          sourceRoute: AppRoutes.Tests,
          city,
          isMember,
        }),
      );
    },

    onPressViewPrescription(prescription: TestPrescription) {
      // Recorded before the address is known to exist, so a tap without a document counts as well.
      DiagnosticViewReportClicked({
        patient,
        isMember,
        source: 'Home',
        isGenerated: false,
        action: DiagnosticReportActions.DOWNLOAD,
      });
      const address = documentOf(prescription);
      // Stops before the download, which would otherwise start with an empty address.
      if (!address) {
        showAlert('No Image');
        void CommonLogEvent('Tests', 'No image');
        return;
      }
      const { prescriptionDateTime, doctorName } = prescription;
      // Becomes part of the file name below, which is why the date is written with spaces, as in
      // "05 03 2024", and without slashes. The milliseconds added at the end of that name keep
      // repeated downloads apart.
      const date = ifKnown`_${dateFormatterDDMM(prescriptionDateTime, 'DD MM YYYY')}`;
      void download.run('Tests_onPressViewPrescription_downloadLabTest', () =>
        downloadDiagnosticReport({
          address,
          fileName: `Prescription${date}${ifKnown`_${doctorName}`}_Velorahub${Date.now()}.pdf`,
          showsToast: true,
          setLoading: alerts.setLoading,
        }),
      );
    },
  };
}
