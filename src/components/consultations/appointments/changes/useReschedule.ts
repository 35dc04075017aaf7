import { useRef, useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { dayOfSlot } from '@/components/shared/booking/slots/freeSlots';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { dateFormatterDDMM } from '@/helpers/dates';
import { goTo } from '@/helpers/goTo';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { getNetStatus } from '@/helpers/netStatus';
import { ifKnown } from '@/helpers/text';
import { CommonLogEvent } from '@/platform/logging';
import { storage } from '@/platform/storage';
import { keepLatest } from '../latestAppointments';
import { checkMove, findOffer, moveAppointment } from './calls';
import { isAwaitingMove, isMovedByDoctor, isOpenForMove, type MoveCheck } from './model';
import { checkFailed, isPast, slotTaken, whyNotMoved } from './texts';
import type { ChangeHost } from './types';
import { useCancel } from './useCancel';
import { useChange } from './useChange';

/** The next free time, empty when there is none, and whether the back end allows the move. */
export type Offer = { slot: string; check?: MoveCheck };

/**
 * Moves the appointment of a screen: to the time that is offered, or to one that the user picks. Draw
 * `ChangePopups` last in the screen.
 */
export function useReschedule(host: ChangeHost) {
  const { appointment } = host;
  const change = useChange(host);
  const cancel = useCancel({ ...host, usesFirstName: true });
  const { showVelAlert } = useUIElements();
  /** There analytics hear of no booking that fails; on pages of their own, of none from the calendar. */
  const isPopUp = host.screen === 'check_reschedule_popup';
  /** The page of an upcoming visit writes no lines of its own about these presses. */
  const isLogged = host.route !== AppRoutes.AppointmentDetails;
  const [offer, setOffer] = useState<Offer>();
  /** What a page has offered before holds while the back end does not answer; a pop-up begins anew. */
  const lastOffer = useRef<Offer>(undefined);
  const [isPicking, setIsPicking] = useState(false);
  const [offline, setOffline] = useState<{ leads?: typeof AppRoutes.Consult }>();

  const close = () => {
    setOffer(undefined);
    setIsPicking(false);
  };

  async function prepare() {
    if (!(await getNetStatus())) return setOffline({});
    const from = host.offersFromItsDay ? dayOfSlot(appointment.appointmentDateTime) : undefined;
    const isAwaiting = isAwaitingMove(appointment);
    const known = isPopUp ? undefined : lastOffer.current;
    const slot = await findOffer(change.client, appointment, from).catch((error: unknown) => {
      change.report(isAwaiting ? 'getAppointmentRescheduleDetails' : 'getDoctorNextAvailableSlot', error);
      return (!isAwaiting && known?.slot) || '';
    });
    const check = await checkMove(change.client, appointment).catch((error: unknown) => {
      change.report('checkIfReschedule', error);
      return known?.check;
    });
    // A patient whom the doctor has asked to move may always do so: the missing answer does not matter.
    if (!check && !isAwaiting) return change.tell(checkFailed);
    lastOffer.current = { slot, check };
    return setOffer(lastOffer.current);
  }

  /** `isOffered`: the slot comes from the offer, and not from the calendar. */
  async function move(slot: string, isByDoctor: boolean, isOffered: boolean) {
    const moved = await moveAppointment(change.client, appointment, slot, isByDoctor);
    keepLatest({ ...moved, id: appointment.id });
    close();
    // Only the consult room's pop-up tells its calendar of the secretary.
    const isInRoom = isPopUp && host.route !== AppRoutes.AppointmentDetailsPhysical;
    const secretary = isOffered || isInRoom ? host.secretary : null;
    change.postEvent(CleverTapEventName.CONSULT_RESCHEDULED_BY_THE_PATIENT, secretary);
    await storage.set('showSchduledPopup', 'true').catch(() => {});
    const DoctorName = appointment.doctorInfo?.displayName;
    const params = { Data: moved, DoctorName };
    if (!isOffered || !host.clearsStack) return goTo({ name: AppRoutes.Consult, isReset: false, params });
    navigateToScreenWithEmptyStack(AppRoutes.TabBar, params);
    const time = dateFormatterDDMM(moved.appointmentDateTime, 'dddd, DD MMMM YYYY, h:mm A');
    return showVelAlert({
      title: 'APPOINTMENT RESCHEDULED',
      description: `Your appointment${ifKnown` with ${DoctorName}`} has been rescheduled to: ${time}`,
      // Home may ask for something as soon as it shows.
      untilAnswered: true,
    });
  }

  const book = (slot: string, isByDoctor: boolean, isOffered: boolean) =>
    change.attempt(
      'bookRescheduleAppointment',
      () => move(slot, isByDoctor, isOffered),
      (error) => change.tell(whyNotMoved(error)),
      !isOffered || isPopUp,
    );

  async function pick() {
    if (!(await getNetStatus())) return setOffline({ leads: AppRoutes.Consult });
    if (isOpenForMove(appointment)) setIsPicking(true);
    else change.tell(isPast);
  }

  const start = () => void change.attempt('reschedule', prepare, () => change.tell(checkFailed));
  const reportPress = () => change.postEvent(CleverTapEventName.CONSULT_RESCHEDULE_CLICKED);

  return {
    appointment,
    isBusy: change.isBusy || cancel.isBusy,
    notice: change.notice,
    hideNotice: () => {
      if (change.notice === isPast) close();
      if (isLogged && change.notice === slotTaken)
        void CommonLogEvent(change.recordedPage, 'SELECTED_SLOT_ISSUE_Clicked');
      change.hideNotice();
    },
    isOffline: offline !== undefined,
    hideOffline: () => {
      setOffline(undefined);
      if (offline?.leads) goTo({ name: offline.leads, isReset: false });
    },
    offer: isPicking ? undefined : offer,
    isPicking,
    check: offer?.check,
    /** Tells analytics of a press on a button that leads here, whether the appointment can be moved or not. */
    reportPress,
    start,
    /** Moves the appointment when the user prefers that in the question whether to cancel. */
    startInstead: () => {
      reportPress();
      if (isLogged) change.log('RESCHEDULE_INSTEAD_Clicked');
      start();
    },
    close,
    /** For an appointment that was moved too often. */
    cancelInstead: () => {
      close();
      cancel.submit('');
    },
    pick: () => void pick(),
    accept: () => {
      void CommonLogEvent('RESCHDULE_POPUP', 'RESCHDULE_POPUP_CLICKED');
      if (!isOpenForMove(appointment)) return change.tell(isPast);
      if (!offer?.slot) return undefined;
      setOffer(undefined);
      return void book(offer.slot, isMovedByDoctor(appointment, host.lateAfter), true);
    },
    bookPicked: (slot: string) => {
      void CommonLogEvent('OVERLAY_RESCHEDULE', 'OverlayReschduleView_Clicked');
      void storage.set('showbookfollowup', 'true').catch(() => {});
      return book(slot, isAwaitingMove(appointment), false);
    },
  };
}

export type Rescheduling = ReturnType<typeof useReschedule>;
