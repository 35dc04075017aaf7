/*
 * Turns presses on a found appointment into log entries and navigation. `press` looks up the
 * button's `way` in one table, and a press on the card itself goes through `openFromCard`. Rooms
 * and details need the doctor's record, so without it those presses are at most logged.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { getApptDetailRoute } from '@/helpers/navigation';
import { CommonLogEvent } from '@/platform/logging';
import { isPast } from '../card/facts';
import { isOnline } from '../changes/model';
import type { AppointmentRecord } from '../record';
import type { ResultButton, Way } from './model';

const log = (text: string) => void CommonLogEvent(AppRoutes.Consult, text);

/** What presses on a found appointment do. `onBook` opens the booking of another one with its doctor. */
export function useResultActions(appointment: AppointmentRecord, onBook: () => void) {
  const navigation = useNavigation<Navigation>();
  const { doctorInfo: doctor, doctorId, appointmentType } = appointment;

  /** There is no room without a doctor. */
  const openRoom = (more?: { disableChat: boolean }) =>
    doctor &&
    navigation.navigate(AppRoutes.ChatRoom, {
      data: appointment,
      callType: '',
      ...more,
    });
  const openDetails = (from: string) =>
    doctor &&
    navigation.navigate(isOnline(appointment) ? getApptDetailRoute() : AppRoutes.AppointmentDetails, {
      data: appointment,
      from,
    });

  // The `Record` type demands a handler for each `Way`, so a new one does not compile until it is
  // added here.
  const ways: Record<Way, () => void> = {
    otherSlot() {
      log('Consult RESCHEDULE clicked');
      // "notification" makes the details page of an online consultation offer another time at
      // once, which "Consult" does not.
      openDetails('notification');
    },
    visit: () => openDetails('Consult'),
    room() {
      log('Prepare for Consult clicked');
      if (doctor) log('Chat Room Move clicked');
      openRoom();
    },
    chat() {
      log('Prepare for Consult clicked');
      openRoom({ disableChat: false });
    },
    // The same room as for `chat`, but with writing turned off.
    closedChat: () => openRoom({ disableChat: true }),
    doctor() {
      if (!isPast(appointment)) log('Prepare for Consult clicked');
      navigation.navigate(AppRoutes.DoctorDetails, { doctorId: doctorId ?? '' });
    },
    book: onBook,
  };

  return {
    press: ({ way }: ResultButton) => ways[way](),
    openFromCard() {
      log(`Consult ${appointmentType ?? ''} clicked`);
      // A past appointment opens nothing from the card; its buttons are the way in.
      if (!isPast(appointment)) openDetails('Consult');
    },
  };
}
