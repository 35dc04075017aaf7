/*
 * Connects the general feedback popup to the consult room. Whether it shows follows from the
 * room's popup field alone, so opening and closing both go through the room's state. Once a rating
 * is given, the popup closes, the event is posted and the patient is thanked.
 */
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { tellNews } from '@/common/news';
import { FeedbackPopup } from '@/components/ui/FeedbackPopup';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { dateFormatterDDMM } from '@/helpers/dates';
import type { Room } from '../core/types';
import { feedbackSet } from '../events/attributes';

/** Asks after a consultation how it was. */
export function RoomFeedback({ room }: { room: Room }) {
  const { appointment, state, send } = room;
  const { doctorInfo: doctor, appointmentDateTime } = appointment;
  const { showVelAlert } = useUIElements();
  const isVisible = state.popup === 'feedback';
  // Clears just the popup field, and isVisible turns false with it.
  const close = () => send({ type: 'changed', to: { popup: undefined } });

  // The patient may be writing when the doctor ends the consultation.
  useEffect(() => {
    // Runs when the visibility changes, not at each render, so a keyboard opened later for the
    // popup's own input is left alone.
    if (isVisible) Keyboard.dismiss();
  }, [isVisible]);

  // Stays mounted while hidden; isVisible does the hiding.
  return (
    <FeedbackPopup
      isVisible={isVisible}
      type="CONSULT"
      doctorId={doctor.id}
      transactionId={appointment.id}
      patientId={appointment.patientId}
      title="We value your feedback! :)"
      description="How was your overall experience with the following consultation —"
      info={{
        title: doctor.displayName ?? '',
        description: `Today, ${dateFormatterDDMM(appointmentDateTime, 'hh:mm A')}`,
        photoUrl: doctor.photoUrl ?? '',
      }}
      setShowFeedbackPopup={close}
      onComplete={(rating, reason) => {
        // The popup is cleared before the thanks are shown, so that the alert does not compete
        // with it.
        close();
        tellNews();
        postCleverTapEvent(CleverTapEventName.CONSULT_FEEDBACK_GIVEN, feedbackSet(room, rating, reason));
        showVelAlert({
          title: 'Thanks :)',
          description: 'Your feedback has been submitted. Thanks for your time.',
        });
      }}
    />
  );
}
