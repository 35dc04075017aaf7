/*
 * Holds the state of slot selection and gives the page its values and actions. The doctor loads
 * first; the answer picks a tab and opens the free times for it, from which useChosenSlot derives
 * the time to book, while useSlotEvents reports what shows. Proceeding posts the event, builds the
 * checkout parameters and navigates. A change of tab or day forgets the chosen time before other
 * times are asked for.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { dayOfSlot } from '@/components/shared/booking/slots/freeSlots';
import { checkoutRoute, feeFor } from '@/components/shared/booking/slots/handOver';
import { useFreeSlots, type SlotRequest } from '@/components/shared/booking/slots/useFreeSlots';
import { useReader } from '@/components/shared/booking/useReader';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { consultModeTab } from '@/config/strings/consultations';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { useClient } from '@/graphql/client/context';
import { GET_DOCTOR_DETAILS_BY_ID } from '@/graphql/documents/consultations/doctors';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { attempt } from '@/helpers/analytics/senders';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { CommonBugFender } from '@/platform/logging';
import { checkoutParams } from './checkoutParams';
import { modeChanged, profileViewed } from './events';
import { firstTab, type SlotSelectionParams, type SlotTab } from './model';
import { reportProceed } from './proceedEvent';
import { useChosenSlot } from './useChosenSlot';
import { useSlotEvents } from './useSlotEvents';

/**
 * For each kind of request, the tag for the error log and then the operation name for analytics.
 * Both lists of times share one tag, so only the operation tells them apart.
 */
const operations = {
  next: ['SlotSelection_fetchNextAvailabilitySlot', 'getDoctorNextAvailableSlot'],
  online: ['SlotSelection_fetchTotalAvailableSlots', 'getDoctorAvailableSlots'],
  visit: ['SlotSelection_fetchTotalAvailableSlots', 'getDoctorPhysicalAvailableSlots'],
} as const;

const yesOrNo = (flag: unknown) => (flag ? 'Yes' : 'No');

export function useSlotSelection(params: SlotSelectionParams) {
  const { doctorId } = params;
  const navigation = useNavigation<StackNavigation>();
  const client = useClient();
  const reader = useReader();
  const { showVelAlert } = useUIElements();
  // Stands only until the doctor has loaded; then firstTab decides, and `show` sets its answer.
  const [tab, setTab] = useState<SlotTab>(consultModeTab.VIDEO_CONSULT);
  // Stays undefined until the user toggles it, so that the patient's own setting still applies
  // when it loads later. A stored false is kept, and only a missing setting falls back to true.
  const [whatsAppChoice, setWhatsAppChoice] = useState<boolean>();
  const hasWhatsApp = whatsAppChoice ?? reader.patient?.whatsAppConsult ?? true;
  const [sharesRecords, setSharesRecords] = useState(true);
  // A count rather than a flag, so that each further attempt to proceed without a UHID changes the
  // value.
  const [formsNeeded, setFormsNeeded] = useState(0);

  const tell = (operation: string, error: unknown) =>
    postCTConsultAPIError(reader.patient, 'doctor_slot_selection', operation, error, doctorId);
  function report(request: SlotRequest, error: unknown) {
    const [tag, operation] = operations[request];
    void CommonBugFender(tag, error);
    tell(operation, error);
    handleGraphQlError(error);
  }
  const free = useFreeSlots(report);
  const chosen = useChosenSlot(free);
  const { slot, defaultTime } = chosen;

  // Used for the first opening, a change of tab and a new search for the next free time. The
  // choice is forgotten because its quarter and time belong to the list that is being replaced.
  function show(from: DoctorRecord, title: SlotTab) {
    setTab(title);
    chosen.forget();
    free.open({
      doctorId: from.id,
      mode: title === consultModeTab.VIDEO_CONSULT ? 'ONLINE' : 'PHYSICAL',
      facilityId: from.doctorHospital?.[0]?.facility?.id,
    });
  }

  const showProblem = () => showVelAlert({ title: common.uhOh, description: common.somethingWentWrong });
  const { answer } = useLoad(
    'SlotSelection_fetchDoctorDetails',
    async (): Promise<DoctorRecord | null> => {
      const { data } = await client.query({ query: GET_DOCTOR_DETAILS_BY_ID, variables: { id: doctorId } });
      return data.getDoctorDetailsById;
    },
    {
      // An answer without a doctor shows the same alert as a failed request, but only the failure
      // is reported to analytics.
      onAnswer: (found) => (found ? show(found, firstTab(found, params.consultModeSelected)) : showProblem()),
      onFailure(error) {
        tell('getDoctorDetailsById', error);
        showProblem();
      },
    },
  );
  const doctor = answer ?? undefined;
  useSlotEvents({ ...free, params, reader, doctor, slot, defaultTime });
  useEffect(() => tagScreenForUxCam(uxCamScreenName.consultSlotScreen), []);

  // The user may come back from the checkout because the time was taken: the times are loaded again.
  const isAtCheckout = useRef(false);
  const isFocused = useIsFocused();
  const comeBack = useEffectEvent(() => {
    // The first focus finds the flag unset and loads nothing extra. It is cleared after each
    // return, so coming back from the profile later does not load the times again.
    if (isAtCheckout.current) free.refresh();
    isAtCheckout.current = false;
  });
  useEffect(() => {
    if (isFocused) comeBack();
  }, [isFocused]);

  function changeTab(title: string) {
    // Pressing the tab that is already open must not drop the chosen time.
    if (!doctor || title === tab) return;
    const isOnline = title === consultModeTab.VIDEO_CONSULT;
    show(doctor, isOnline ? consultModeTab.VIDEO_CONSULT : consultModeTab.HOSPITAL_VISIT);
    attempt(
      () => modeChanged(reader, doctor, isOnline, { next: free.next, defaultTime }),
      'SlotSelection_postConsultTypeChanged',
    );
  }

  // With the choice gone, useChosenSlot falls back to the first free time of the new day.
  function chooseDay(day: string) {
    chosen.forget();
    free.chooseDay(day);
  }

  function openProfile() {
    if (doctor) profileViewed(reader, doctor);
    navigation.navigate(AppRoutes.DoctorDetails, { doctorId });
  }

  // Goes back to a profile that is already in the stack and removes the screens above it, whereas
  // openProfile navigates forward.
  function leaveForProfile() {
    if (doctor) profileViewed(reader, doctor);
    navigation.popTo(AppRoutes.DoctorDetails, { doctorId });
  }

  function proceed() {
    // The slot is empty when the day has no free times.
    if (!doctor || !slot) return;
    // Counting the attempt makes needsProfile true even if no patient has loaded. Past this line
    // the patient is known to exist, which the ID further down relies on.
    if (!reader.patient?.uhid) return setFormsNeeded(formsNeeded + 1);
    const isOnline = tab === consultModeTab.VIDEO_CONSULT;
    // Worked out once, so that the event and the checkout carry the same amount.
    const price = feeFor(doctor, tab, reader.isMember);
    const place = doctor.doctorHospital?.[0]?.facility;
    // defaultTime becomes empty once the user picks a time, so 'Yes' there means that the
    // preselected one was kept.
    reportProceed(
      { doctor, reader, tab, slot, isForNow: isOnline },
      {
        'Actual amount': price,
        'Doctor hospital': place?.name || undefined,
        'Doctor city': place?.city || undefined,
        'Default Date/Time selected': yesOrNo(defaultTime),
        'Status Update WhatsApp checked': yesOrNo(hasWhatsApp),
        'Share Files from PHR checked': yesOrNo(sharesRecords),
      },
    );
    const checkout = checkoutParams({
      params,
      doctor,
      reader,
      patientId: reader.patient.id,
      tab,
      price,
      slot,
      next: free.next,
      hasWhatsApp,
      sharesRecords,
    });
    // Has to be set before the screen loses focus, as the next focus reads it to decide whether to
    // load the times again.
    isAtCheckout.current = true;
    navigation.navigate(checkoutRoute(tab), checkout);
  }

  return {
    doctor,
    tab,
    changeTab,
    free,
    chosen,
    hasNoSlots: free.status === 'ready' && free.slots?.length === 0,
    chooseDay,
    /** Shows the next free time. If it is on this very day and yet missing, it was taken: it is looked for again. */
    showNext: () =>
      doctor && dayOfSlot(free.next) === free.day ? show(doctor, tab) : chooseDay(dayOfSlot(free.next)),
    hasWhatsApp,
    toggleWhatsApp: () => setWhatsAppChoice(!hasWhatsApp),
    sharesRecords,
    // Flips only the local state; the consent goes out with the checkout parameters.
    toggleRecords: () => setSharesRecords(!sharesRecords),
    openProfile,
    /** Without any patient the form waits until the user goes on: the profiles may still be loading. */
    needsProfile: !reader.patient?.uhid && (reader.patient !== undefined || formsNeeded > 0),
    formsNeeded,
    leaveForProfile,
    goBack: () => navigation.goBack(),
    proceed,
  };
}

/**
 * Derived from the hook, so that a change to what it returns reaches the users of this type
 * without a second edit.
 */
export type SlotSelectionState = ReturnType<typeof useSlotSelection>;
