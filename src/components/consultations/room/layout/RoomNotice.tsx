/*
 * Turns certain values of the room's popup field into a notice with one button. The words are
 * chosen by a plain function, and the component renders nothing when there are none. As the field
 * holds one popup at a time, a notice takes the place of any other popup kept there.
 */
import { AppRoutes } from '@/common/routes';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { PopUpButton } from '@/components/ui/PopUpButton';
import { unsure } from '@/config/strings/lostAnswers';
import { goTo } from '@/helpers/goTo';
import type { RoomPopup } from '../core/state';
import type { Room } from '../core/types';

type Words = { title: string; text: string };

/** The notice that the consultation has ended, or cannot go on as planned. */
function wordsFor(popup: RoomPopup | undefined, patient: string, doctor: string): Words | undefined {
  const hi = `Hi ${patient}`;
  switch (popup) {
    case 'doctorCannotAttend':
      return {
        title: hi,
        text: `we’re really sorry. ${doctor} will not be able to make it for this appointment. Any payment that you have made for this consultation would be refunded in 2-4 working days. We request you to please book appointment with any of our other Velora certified doctors`,
      };
    case 'callAbandoned':
      return {
        title: hi,
        text: `we’re really sorry. ${doctor} has to reschedule your call due to some technical issues. Please reschedule the appointment.`,
      };
    case 'slotUnavailable':
      return {
        title: 'Hi:)',
        text: 'Opps ! The selected slot is unavailable. Please choose a different one',
      };
    case 'transferFailed':
      return {
        title: 'Uh oh.. :(',
        text: unsure.appointmentTransferred,
      };
    // The same field also carries popups that are drawn elsewhere, such as 'feedback' or 'manage',
    // so they must yield no words here.
    default:
      return undefined;
  }
}

/** Shows that notice. Only its button closes it, which leads to the list of appointments. */
export function RoomNotice({ room }: { room: Room }) {
  const { patient, appointment, state, send } = room;
  // Takes the first word only: 'Mary Ann' gives 'Mary'. Without a patient it is empty, and the
  // greeting is just 'Hi '.
  const firstName = (patient?.firstName ?? '').split(' ')[0] ?? '';
  const words = wordsFor(state.popup, firstName, appointment.doctorInfo.displayName ?? '');
  if (!words) return null;
  // Leaving alone would not be enough: the words derive from the popup field, so the notice would
  // stand as long as the field keeps its value.
  const close = () => {
    send({ type: 'changed', to: { popup: undefined } });
    goTo({ name: AppRoutes.Consult, isReset: false });
  };
  return (
    <BottomPopUp title={words.title} description={words.text}>
      <PopUpButton title="OK, GOT IT" testID="GotIt" onPress={close} />
    </BottomPopUp>
  );
}
