/*
 * Holds the behaviour behind a doctor card: it works out the price, makes sure a patient is being
 * loaded, and returns the handlers for the card, its buttons and the membership offer. A press is
 * reported to analytics, handed to the callbacks of the surrounding screen and, unless it is a
 * request or the screen takes over the card tap, ends on the slot selection page. Cards share one
 * module-level request for the patient profiles.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { consultModeTab } from '@/config/strings/consultations';
import { saveSearchDoctor } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { CommonBugFender, CommonLogEvent } from '@/platform/logging';
import { isOrvanaSubscribed } from '@/store/orvanaMembership/slice';
import { doctorPrice } from '../price';
import { offeredMode, type Mode } from '@/helpers/consultations/doctorRecord';
import { reportConsultTap, reportMembership, reportPayrollTap } from './events';
import type { BookingButton } from './model';
import { isTime } from './useAvailability';
import { useMembershipPage } from './useMembershipPage';
import type { StyleProp } from 'react-native';
import type { ViewStyle } from 'react-native';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import type { ListPlace } from './events';

/**
 * The place in the list is part of the props, so the whole props object can be passed to
 * reportConsultTap.
 */
export type DoctorCardProps = ListPlace & {
  rowData?: DoctorRecord | null;
  style?: StyleProp<ViewStyle>;
  /** How many lines the qualification and the clinic may take. */
  numberOfLines?: number;
  /**
   * The mode chosen on the surrounding screen. It affects the price and goes ahead of both
   * availableModes and the record.
   */
  selectedConsultMode?: Mode | null;
  /** How the doctor can be consulted, where the record does not tell. */
  availableModes?: Mode | null;
  /** The card is that of the doctor of the hour. */
  isPlatinumDoctor?: boolean;
  /** Remembers the doctor as a past search when the booking starts. */
  saveSearch?: boolean;
  callSaveSearch?: string;
  appliedOrvanaCouponCode?: string;
  /** Called for a tap on the card, which then does not open the doctor's profile. */
  onPress?: (doctorId: string, isOnline: boolean) => void;
  /**
   * Called in addition to opening the slots, not in place of it. The kind is 'consult-now' when
   * the doctor's slot is a readable time.
   */
  onPressConsultNowOrBookAppointment?: (kind: 'consult-now' | 'book-appointment', mode: Mode) => void;
  /** Opens the form for a booking request. */
  onPressRequest?: (isOpen: true) => void;
  onPlanSelected?: () => void;
  /** Without buttons the card only introduces the doctor. */
  displayButton?: boolean;
};

/**
 * Set only while a request is under way. It lives outside the hook because each card has its own
 * hook but all must see the same request.
 */
let profileRequest: Promise<unknown> | undefined;

/** Without a patient every card of a list asks for the profiles: one request serves them all. */
function askForProfiles(ask: () => Promise<unknown>) {
  // A failure is swallowed, so it causes no unhandled rejection, and finally clears the variable
  // either way. A card that mounts later without a patient can therefore ask again.
  profileRequest ??= ask()
    .catch(() => {})
    .finally(() => {
      profileRequest = undefined;
    });
}

/**
 * The record must be present here, although the card's own props allow it to be missing.
 */
export function useDoctorCard(props: DoctorCardProps & { rowData: NonNullable<DoctorCardProps['rowData']> }) {
  const { rowData: doctor, selectedConsultMode: selected } = props;
  const navigation = useNavigation<Navigation>();
  const openMembership = useMembershipPage();
  const client = useClient();
  const { getPatientApiCall } = useAuth();
  const patient = useCurrentPatient();
  const isMember = useSelector(isOrvanaSubscribed);
  const price = doctorPrice(doctor, isMember, selected);

  // An effect event reads the latest getPatientApiCall without making it a dependency, so a new
  // function identity does not start another request.
  const loadPatient = useEffectEvent(() => askForProfiles(getPatientApiCall));
  // Runs on mount and whenever the patient changes, so losing the patient asks for the profiles
  // again.
  useEffect(() => {
    if (!patient) loadPatient();
  }, [patient]);

  // Not awaited by the caller: a failed save is logged and reported but does not hold up the
  // booking.
  function rememberSearch() {
    saveSearchDoctor(client, doctor.id, patient?.id || '').catch((error: unknown) => {
      postCTConsultAPIError(patient, 'doctor_listing_screen', 'saveSearch', error, doctor.id);
      void CommonBugFender('DoctorCard_navigateToDetails', error);
    });
  }

  // A button passes its mode and so sets showBookAppointment; a tap on the card passes none and
  // leaves that parameter out.
  function openSlots(mode?: Mode) {
    if (props.saveSearch) rememberSearch();
    navigation.navigate(AppRoutes.SlotSelection, {
      doctorId: doctor.id,
      callSaveSearch: props.callSaveSearch,
      ...(mode && { showBookAppointment: true }),
      isOrvanaDoctor: price.membership !== undefined,
      consultModeSelected: mode === 'ONLINE' ? consultModeTab.VIDEO_CONSULT : consultModeTab.HOSPITAL_VISIT,
      appliedOrvanaCouponCode: props.appliedOrvanaCouponCode,
      previousScreen: 'Consult Home Screen - Doctor Card',
      previousEvent: CleverTapEventName.DOCTOR_CARD_CONSULT_CLICK,
    });
  }

  function pressButton({ isRequest, mode }: BookingButton) {
    // A request ends here: no consult tap is reported and no slots are opened, even if the screen
    // gave no onPressRequest.
    if (isRequest) return props.onPressRequest?.(true);
    reportConsultTap(doctor, patient, mode, props);
    props.onPressConsultNowOrBookAppointment?.(
      isTime(doctor.slot) ? 'consult-now' : 'book-appointment',
      mode,
    );
    void CommonLogEvent(AppRoutes.DoctorSearchListing, 'Consult now clicked');
    openSlots(mode);
  }

  function pressCard() {
    if (doctor.doctorType === 'PAYROLL') reportPayrollTap(doctor, selected);
    // The first mode that is set wins. With nothing selected and availableModes 'BOTH', onPress is
    // told the doctor is online, whatever the record says.
    const mode = selected ?? props.availableModes ?? offeredMode(doctor);
    if (props.onPress) props.onPress(doctor.id, mode === 'ONLINE' || mode === 'BOTH');
    else openSlots();
  }

  // Two events frame the offer: one as soon as the page is asked for, the other only once a plan
  // is selected there. The second reports the patient who was current when the offer was opened.
  function invite() {
    openMembership({
      isCallback: true,
      onPlanSelected: () => {
        props.onPlanSelected?.();
        reportMembership('VC_NON_ORVANA_ADD', patient);
      },
    });
    reportMembership('VC_NON_ORVANA', patient);
  }

  return { price, isMember, pressCard, pressButton, invite };
}
