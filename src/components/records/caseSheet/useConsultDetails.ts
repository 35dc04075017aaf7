/*
 * Gathers the state and actions of the consultation page. The route parameters name the
 * appointment, useCaseSheet loads and checks its sheet, and prescriptionOf reshapes that sheet for
 * usePrescribed, which handles the orders. The sheet is passed on only if it names a doctor;
 * orders, rating, download and follow-up all depend on that filtered value. A denied sheet leads
 * to an alert whose closing leaves the page.
 */
import { StackActions, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { omit } from 'es-toolkit/object/omit';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { ePrescriptionOf, type CaseSheet } from './caseSheet';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { requestReadSmsPermission } from '@/helpers/permissions';
import { useSaving } from '@/helpers/useSaving';
import { showAlert } from '@/platform/alerts';
import { CommonLogEvent } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import { aboutDoctor } from '../prescribed/events';
import { keepDocument } from '../download/keepDocument';
import { usePrescribed, type Prescription } from '../prescribed/usePrescribed';
import { aboutProfile, useWhose } from '../whose';
import { documentName, type ConsultDetailsParams } from './model';
import { useCaseSheet } from './useCaseSheet';
import { useAppReview } from './useAppReview';

/**
 * Builds what the order flow needs from the sheet and the route. In the about object, later
 * spreads win, so the doctor and consultation entries replace findings of the same name. For a
 * JUNIOR doctor the first spread is false and adds nothing.
 */
function prescriptionOf(sheet: CaseSheet, params: ConsultDetailsParams): Prescription {
  const { details, patient } = sheet;
  const { medicinePrescription: medicines, diagnosticPrescription: tests, appointment } = details;
  // The type from the route comes first, and the stored one steps in when that is missing or
  // empty. Every value other than ONLINE is then reported as Physical.
  const mode = params.appointmentType || appointment?.appointmentType;
  const date = appointment?.appointmentDateTime;
  // Whoever has the address of a document can open it.
  const findings = omit(details, ['blobName']);
  return {
    medicines,
    tests,
    findings,
    ePrescription: { ...ePrescriptionOf(sheet), appointmentId: params.CaseSheet },
    patientId: details.patientId || patient?.id,
    about: {
      ...(details.doctorType !== 'JUNIOR' && findings),
      ...aboutDoctor(params.DoctorInfo),
      'Consult Date Time': date ? new Date(date) : undefined,
      'Consult Mode': mode === 'ONLINE' ? 'Online' : 'Physical',
      'Consult ID': params.CaseSheet,
    },
  };
}

/** What a doctor has written after one consultation. */
export function useConsultDetails() {
  const navigation = useNavigation();
  const { params = {} } = useRoute<RouteProp<{ Page: ConsultDetailsParams | undefined }>>();
  const { DoctorInfo: doctor, CaseSheet: appointmentId = '' } = params;
  // Appointments lead here, too: who is picked for the health records does not count.
  const whose = { ...useWhose(), chosen: useCurrentPatient() };
  const { showVelAlert, hideVelAlert } = useUIElements();
  // The parameter is read as the starting value alone, so the picker stays shut once the user has
  // closed it.
  const [isFollowUpOpen, setIsFollowUpOpen] = useState(params.Displayoverlay === true);
  const { state, sheet } = useCaseSheet(appointmentId, doctor?.id);
  // A case sheet without a doctor is no consultation, and shows as none.
  const shown = sheet?.details.appointment?.doctorInfo ? sheet : undefined;
  const { isBusy, run } = useSaving(() => handleGraphQlError());

  // Gets undefined until there is a sheet to show, since the hook must be called on every render.
  // The callback reports a failed address request.
  const orders = usePrescribed(AppRoutes.ConsultDetails, shown && prescriptionOf(shown, params), (error) =>
    postCTConsultAPIError(whose.chosen, 'consult_details', 'getPatientAddressList', error, doctor?.id),
  );
  useAppReview(!!shown);

  const leave = () => navigation.goBack();
  // As an effect event it can use the current navigation and alert functions while the effect
  // depends on the state alone. Later renders in the denied state do not raise the alert again.
  const deny = useEffectEvent(() => {
    // Used for the button and for a tap outside, so both ways of closing the alert also leave the
    // page.
    const close = () => {
      hideVelAlert();
      leave();
    };
    showVelAlert({
      title: common.title_access_denied,
      description: common.message_access_denied,
      onPressOk: close,
      onPressOutside: close,
    });
  });
  useEffect(() => {
    if (state === 'denied') deny();
  }, [state]);

  // Without the permission it ends quietly, with neither an event nor a download. The event is
  // sent before the document is fetched, so it counts attempts, including those that fail.
  async function keep(known: CaseSheet) {
    if ((await requestReadSmsPermission()) !== 'authorized') return;
    postCleverTapEvent(
      CleverTapEventName.PHR_DOWNLOAD_RECORD,
      aboutProfile(whose, { uhid: params.PatientUHID }, 'Doctor Consultations', common.year_format),
    );
    // The address is not empty here, because download checks the blob name before it calls this.
    await keepDocument(ePrescriptionOf(known).uploadedUrl, documentName(known, params));
  }

  // The owner is looked up from the unfiltered sheet, so the picture is right even if no doctor is
  // named; until then the chosen patient stands in. The page is busy while loading, downloading or
  // ordering. The follow-up needs a sheet, an open picker and a doctor from the route, so a link
  // that carries just the appointment does not open the picker.
  return {
    state,
    sheet: shown,
    orders,
    owner: whose.family.find(({ id }) => id === sheet?.patient?.id) ?? whose.chosen,
    isBusy: state === 'loading' || isBusy || orders.isBusy,
    leave,
    // Leaves this page and the one below it, where leave goes back a single page.
    leaveList: () => navigation.dispatch(StackActions.pop(2)),
    // Without a stored document there is nothing to fetch, so the press is logged and answered
    // with an alert.
    download() {
      if (shown?.details.blobName) return run('ConsultDetails_renderFollowUp_PHR', () => keep(shown));
      void CommonLogEvent('CONSULT_DETAILS', 'No image');
      return showAlert('No Image');
    },
    followUp:
      shown && isFollowUpOpen && doctor
        ? {
            doctor,
            appointmentId,
            patientId: shown.patient?.id ?? '',
            isCharged: params.isFollowcount === 1,
            onClose: () => setIsFollowUpOpen(false),
          }
        : undefined,
  };
}
