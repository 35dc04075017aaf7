/*
 * Asks for a rating of a medicine delivery through FeedbackPopup. A submitted rating goes through
 * thank, which records it, tells the caller and then shows the thanks. The popup also gets
 * onComplete itself as setShowFeedbackPopup, and that way records nothing and thanks nobody.
 */
import { use } from 'react';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { FeedbackPopup } from './FeedbackPopup';
import { SelectedPatientContext } from '@/providers/kitContexts';
import { MedicalIcon } from './icons/MedicalIcon';
import type { Rating } from './RatingSmilyView';
import { useUIElements, type MedFeedback } from './UIElementsContext';

type MedAndTestFeedbackPopupProps = { feedback: MedFeedback; onComplete: () => void };

/** Asks how a medicine delivery went. */
export function MedAndTestFeedbackPopup({ feedback, onComplete }: MedAndTestFeedbackPopupProps) {
  const { showVelAlert } = useUIElements();
  const patient = use(SelectedPatientContext);

  // Without a selected patient the event is still sent, with an undefined UHID.
  const thank = (rating: Rating, reason: string) => {
    postCleverTapEvent('Pharmacy Feedback Given', {
      'Patient UHID': patient?.id,
      Rating: rating,
      'Rating Reason': reason,
    });
    // Comes before the alert, so that what the caller clears at once is cleared before the thanks
    // are put up.
    onComplete();
    showVelAlert({
      title: 'Thanks :)',
      description: 'Your feedback has been submitted. Thanks for your time.',
    });
  };

  return (
    <FeedbackPopup
      isVisible={feedback.visible}
      title="We value your feedback! :)"
      description="How was your overall experience with the following medicine delivery —"
      info={{ title: feedback.title, description: feedback.subtitle, imageComponent: <MedicalIcon /> }}
      type="PHARMACY"
      transactionId={feedback.transactionId}
      onComplete={thank}
      setShowFeedbackPopup={onComplete}
    />
  );
}
