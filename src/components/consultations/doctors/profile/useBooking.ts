/*
 * Carries a press on a profile button to slot selection or to the request form, and reports the
 * steps to analytics on the way. Booking first updates what the page explains, then sends its
 * events, then navigates. A request checks the network before the form opens, and ends in
 * isOffline if there is none. A redirect asked for by the params takes the booking path once, on
 * mount.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { consultModeTab } from '@/config/strings/consultations';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { getUTMParams } from '@/helpers/campaign';
import { getNetStatus } from '@/helpers/netStatus';
import { calculateOrvanaDoctorPricing } from '@/helpers/consultations/doctorPricing';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import type { Reader } from '@/components/shared/booking/useReader';
import { appointmentStarted, consultModeSelected } from './events';
import { isPayroll, slotModeOf, type DoctorDetailsParams, type Explained, type ProfileButton } from './model';

type Options = {
  params: DoctorDetailsParams;
  doctorId: string;
  doctor?: DoctorRecord;
  reader: Reader;
  slots: { online: string; visit: string };
  secretary?: { name?: string | null; mobileNumber?: string | null } | null;
  explained: Explained;
  explain: (next: Explained) => void;
};

/** Leads on to the free times of the doctor, or to the form that asks for an appointment. */
export function useBooking({ params, doctorId, doctor, reader, slots, secretary, ...page }: Options) {
  const navigation = useNavigation<Navigation>();
  const [isRequesting, setIsRequesting] = useState(false);
  const [isOffline, setIsOffline] = useState(false);

  const slotOf = (isVideo: boolean) => (isVideo ? slots.online : slots.visit);

  async function book(mode: 'ONLINE' | 'PHYSICAL', isRedirect = false) {
    const isVideo = mode === 'ONLINE';
    // Booking a visit normally switches the page to visits. For a payroll doctor the earlier
    // isVideo stays, so a page that explained video goes on doing so, but without the follow-up
    // note.
    const explained = {
      isVideo: isVideo || (isPayroll(doctor) && page.explained.isVideo),
      hasFollowUpNote: isVideo,
    };
    page.explain(explained);
    // An automatic redirect to video is not reported as a choice of mode; a redirect to a visit
    // is.
    if (!isVideo || !isRedirect) {
      // Campaign data is awaited for deep links only, and a failure becomes null so that it cannot
      // stop the booking.
      const campaign = params.isDeeplink ? await getUTMParams().catch(() => null) : null;
      consultModeSelected(reader, doctor, isVideo, campaign);
    }
    // Uses the local value, because page.explained still holds that of the render in which the
    // press happened.
    appointmentStarted(reader, doctor, { slot: slotOf(explained.isVideo), secretary, isRedirect });
    navigation.navigate(AppRoutes.SlotSelection, {
      doctorId,
      callSaveSearch: params.callSaveSearch,
      isOrvanaDoctor: calculateOrvanaDoctorPricing(doctor).isOrvanaDoctor,
      consultModeSelected: slotModeOf(mode),
      previousScreen: 'Doctor Detail',
      previousEvent: CleverTapEventName.CONSULT_BOOK_APPOINTMENT_CONSULT_CLICKED,
    });
  }

  async function request() {
    appointmentStarted(reader, doctor, { slot: slotOf(page.explained.isVideo), secretary });
    if (await getNetStatus()) setIsRequesting(true);
    else setIsOffline(true);
  }

  // An effect event reads the current params and doctor without making them dependencies, so later
  // renders do not redirect again.
  const redirect = useEffectEvent(() => {
    if (!params.autoRedirectToSlotSelection) return;
    const isVisit = params.consultModeSelected === consultModeTab.HOSPITAL_VISIT;
    void book(isVisit ? 'PHYSICAL' : 'ONLINE', true);
  });
  useEffect(() => redirect(), []);

  return {
    isRequesting,
    isOffline,
    endRequest: () => setIsRequesting(false),
    // 'BOTH' has to go to the request form, since book needs one definite mode.
    press: ({ isRequest, mode }: ProfileButton) =>
      void (isRequest || mode === 'BOTH' ? request() : book(mode)),
  };
}
