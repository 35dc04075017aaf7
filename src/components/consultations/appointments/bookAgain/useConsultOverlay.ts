/*
 * Holds the state of the booking overlay and turns it into the params for checkout. The tab
 * decides which source the slot picker reads, and the picker's next time decides whether the
 * calendar opens, unless the user has chosen now or later. On mount a separate lookup may move the
 * user to the visit tab. From tab, choice and picker comes a single slot, which both enables
 * PROCEED and is booked by it. A change of tab has to go through changeTab, which keeps the
 * picker, the choice and the lookup in step.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { isOnlineTab } from '@/components/shared/booking/amounts';
import type { SlotSource } from '@/components/shared/booking/slots/freeSlots';
import {
  bookingInput,
  checkoutRoute,
  checkoutTabs,
  feeFor,
  hospitalIdOf,
} from '@/components/shared/booking/slots/handOver';
import { useSlotPicker } from '@/components/shared/booking/slots/useSlotPicker';
import type { CheckoutParams } from '@/components/shared/booking/types';
import { useReader } from '@/components/shared/booking/useReader';
import { today } from '@/helpers/days';
import { consultModeTab } from '@/config/strings/consultations';
import { getNextAvailableSlots } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import { timeDiffFromNow } from '@/helpers/dates';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender, CommonLogEvent } from '@/platform/logging';
import { reportProceed } from '../../slots/proceedEvent';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { useEachMinute } from '@/helpers/useEachMinute';

export type ConsultOverlayProps = {
  doctor: DoctorRecord;
  /** The doctor's clinics; a visit is booked at the first. */
  clinics: NonNullable<DoctorRecord['doctorHospital']>;
  patientId: string;
  /** `ONLINE` or `PHYSICAL`. */
  consultModeSelected?: string;
  consultedWithDoctorBefore?: boolean;
  callSaveSearch?: string | boolean;
  isDoctorsOfTheHourStatus?: boolean;
  /**
   * Null or undefined leaves the key out of the booking input; true and false are both sent.
   */
  externalConnect?: boolean | null;
  /** Called with false when the user closes the overlay. */
  setdisplayoverlay: (isShown: false) => void;
  mainContainerStyle?: StyleProp<ViewStyle>;
  /** Scrolls to the free times as soon as they have loaded. */
  scrollToSlot?: boolean;
};

/** A doctor who is free within so many minutes is offered at once; for any other the user chooses a time. */
const SOON = 60;

export function useConsultOverlay({ doctor, clinics, patientId, ...host }: ConsultOverlayProps) {
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const reader = useReader();
  const lookup = useNewestWins();
  const tabs = checkoutTabs(doctor);
  // Anything but PHYSICAL, also a missing mode, asks for the online tab. If the doctor lacks the
  // wanted tab, the first one he has is taken.
  const wanted =
    host.consultModeSelected === 'PHYSICAL' ? consultModeTab.MEET_IN_PERSON : consultModeTab.CONSULT_ONLINE;
  const [tab, setTab] = useState<string>(
    (tabs.find(({ title }) => title === wanted) ?? tabs[0])?.title ?? '',
  );
  // Undefined means that the user has not chosen, so the distance of the next time decides.
  const [choice, setChoice] = useState<'now' | 'later'>();
  const [whatsAppChoice, setWhatsAppChoice] = useState<boolean>();
  // The user's press in the overlay goes first, then the patient's saved setting, then true. A
  // saved false stays false, as only null and undefined fall through.
  const hasWhatsApp = whatsAppChoice ?? reader.patient?.whatsAppConsult ?? true;

  const isOnline = isOnlineTab(tab);
  const clinicId = clinics[0]?.facility?.id;
  // Takes the title as an argument because changeTab needs the source of the new tab while the tab
  // variable still holds the old one.
  const sourceOf = (title: string): SlotSource => ({
    doctorId: doctor.id,
    mode: isOnlineTab(title) ? 'ONLINE' : 'PHYSICAL',
    facilityId: clinicId,
  });
  const picker = useSlotPicker({ source: sourceOf(tab), takesFirst: !isOnline, logName: 'ConsultOnline' });
  const { next } = picker;
  // Stays zero on the visit tab and without a next time, so zero never counts as free now.
  const minutes = useEachMinute(() => (isOnline && next ? timeDiffFromNow(next) : 0));
  // Judged once: the calendar does not close over the user's choice as the next time comes near.
  const [judged, setJudged] = useState({ next, isFar: false });
  // Setting state during render makes React render again at once, and the comparison keeps this
  // from looping. A time 65 minutes off sets isFar; ten minutes later next is unchanged, so isFar
  // stays true.
  if (judged.next !== next) setJudged({ next, isFar: timeDiffFromNow(next) > SOON });
  const isLater = choice ? choice === 'later' : judged.isFar;
  // Requires a wait of more than 0 and at most 60 minutes: 45 qualifies, 90 does not, even after
  // Consult Now. In that case the slot comes from the picker.
  const isForNow = isOnline && !isLater && minutes > 0 && minutes <= SOON;
  /** Nobody has asked for another time yet. */
  const isNowWanted = isOnline && choice !== 'later';
  const slot = isForNow ? next : picker.slot;

  function changeTab(title: string) {
    if (title === tab) return;
    // A user who changes the tab while the lookup is under way must not be moved again by its late
    // answer.
    lookup.stop();
    setTab(title);
    // A choice of now or later belongs to the tab it was made on; the new tab starts from the
    // distance of its next time.
    setChoice(undefined);
    picker.open(sourceOf(title));
  }

  /** A doctor who is only free for visits is shown so, until the user chooses. */
  const lookForVisits = useEffectEvent(() => {
    // With a single tab there is nowhere to move to, and on the visit tab the question does not
    // arise.
    if (!isOnline || tabs.length < 2) return;
    lookup.run(() => getNextAvailableSlots(client, [doctor.id], today()), {
      // The tab only moves when there is no online time but there is one for a visit. If neither
      // exists, the user stays on the online tab.
      onAnswer: ({ data: [first] }) => {
        if (!first)
          void CommonBugFender(
            'ConsultOverlay_getNextAvailableSlots_try',
            new Error('The doctor is missing'),
          );
        else if (!first.availableSlot && first.physicalAvailableSlot)
          changeTab(consultModeTab.MEET_IN_PERSON);
      },
      onFailure: (error) => void CommonBugFender('ConsultOverlay_getNextAvailableSlots', error),
    });
  });
  // Runs once on mount. The effect event reads the current values without being a dependency, so
  // later renders do not repeat the lookup.
  useEffect(() => lookForVisits(), []);

  function proceed() {
    reportProceed({ doctor, reader, tab, slot, isForNow: isNowWanted });
    void CommonLogEvent(AppRoutes.DoctorDetails, 'ConsultOverlay onSubmitBookAppointment clicked');
    // Asks isNowWanted rather than isForNow: an online booking keeps this hospital when the
    // calendar opened by itself, and loses it only after Schedule For Later.
    const hospitalId = isNowWanted ? hospitalIdOf(clinics) : (clinicId ?? '');
    // The default turns undefined into null, so the one test against null below covers both.
    const { externalConnect = null } = host;
    const checkout: CheckoutParams = {
      doctor,
      tabs,
      selectedTab: tab,
      price: feeFor(doctor, tab, reader.isMember),
      appointmentInput: {
        ...bookingInput({ doctor, tab, slot, patientId, hospitalId, reader }),
        ...(externalConnect !== null && { externalConnect }),
      },
      consultedWithDoctorBefore: host.consultedWithDoctorBefore,
      patientId,
      callSaveSearch: host.callSaveSearch,
      isDoctorsOfTheHourStatus: host.isDoctorsOfTheHourStatus,
      // Zero where the user books another time than the next one.
      availableInMin: isForNow ? minutes : 0,
      nextAvailableSlot: next,
      selectedTimeSlot: slot,
      whatsAppUpdate: hasWhatsApp,
    };
    navigation.navigate(checkoutRoute(tab), checkout);
  }

  return {
    tabs,
    tab,
    changeTab,
    isOnline,
    picker,
    isSoon: minutes > 0,
    isLater,
    // Overrides isFar, so the calendar closes even if the next time is days away.
    chooseNow: () => {
      void CommonLogEvent(AppRoutes.DoctorDetails, 'consult_Now_Clicked');
      setChoice('now');
    },
    chooseLater: () => {
      void CommonLogEvent(AppRoutes.DoctorDetails, 'Schedule For Later clicked');
      setChoice('later');
      picker.reopenDay();
    },
    hasWhatsApp,
    // Flips the value shown, not the stored choice. While that is undefined and the box is ticked
    // by default, the first press must give false.
    toggleWhatsApp: () => setWhatsAppChoice(!hasWhatsApp),
    isWhatsAppOffered: !reader.patient?.whatsAppConsult,
    canProceed: Boolean(slot),
    proceed,
  };
}

export type ConsultOverlayState = ReturnType<typeof useConsultOverlay>;
