/*
 * Asks for a rating and a reason in a popup and sends them with `useSendFeedback`. The rating
 * picks a question and its options from the table for the feedback type, and the component for the
 * reasons writes reason and note back into the state held here. `submit` sends it all and reports
 * to the caller only on success, so after a failure the popup stays open with its choices.
 */
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConsultFeedBackData, MedicineFeedBackData } from '@/config/tables/feedback';
import { TestsFeedBackData } from '@/config/tables/testsFeedback';
import { BottomPopUp } from './BottomPopUp';
import { Button } from './Button';
import { FeedbackInfoCard, type FeedbackInfo } from './FeedbackInfoCard';
import { FeedbackReasons } from './FeedbackReasons';
import { FormScrollView } from './FormScrollView';
import { SelectedPatientContext } from '@/providers/kitContexts';
import { LabTestFeedbackReasons } from './LabTestFeedbackReasons';
import { RatingSmilyView, type Rating } from './RatingSmilyView';
import { useSendFeedback } from './useSendFeedback';

export type FeedbackPopupProps = {
  isVisible: boolean;
  title: string;
  description?: string;
  info?: FeedbackInfo;
  type: 'CONSULT' | 'DIAGNOSTICS' | 'PHARMACY';
  /** The appointment or order that is rated. */
  transactionId: string;
  /** Who gives the feedback, the selected patient if nobody is named. */
  patientId?: string;
  doctorId?: string;
  /** Runs once the feedback is stored. The popup stays until its caller hides it. */
  onComplete: (rating: Rating, reason: string) => void;
  /** Runs on the close button and on a tap beside the popup. */
  setShowFeedbackPopup: () => void;
};

/**
 * Keyed by feedback type, and each table is then read by rating. A type without a table falls back
 * to the medicine questions where this is used.
 */
const questions = {
  CONSULT: ConsultFeedBackData,
  DIAGNOSTICS: TestsFeedBackData,
  PHARMACY: MedicineFeedBackData,
};

export function FeedbackPopup(props: FeedbackPopupProps) {
  const { info, type, setShowFeedbackPopup } = props;
  const patient = use(SelectedPatientContext);
  const sendFeedback = useSendFeedback(patient, props.doctorId);
  const [rating, setRating] = useState<Rating>();
  const [reason, setReason] = useState<string>();
  const [note, setNote] = useState<string>();
  // Stands after the hooks, because React needs the same hooks in each render. Returning null does
  // not unmount the popup, so its choices last while the caller keeps it mounted.
  if (!props.isVisible) return null;

  // The rating is checked here because the button looks only at the reason for two of the three
  // types; the check also narrows the type. A named patient goes before the selected one. With
  // neither, the ID is sent as '', and so is a reason that was not chosen.
  const submit = async () => {
    if (!rating) return;
    const stored = await sendFeedback({
      feedbackType: type,
      patientId: props.patientId ?? patient?.id ?? '',
      rating,
      transactionId: props.transactionId,
      reason: reason ?? '',
      thankyouNote: note,
    });
    if (stored) props.onComplete(rating, reason ?? '');
  };

  // Both components take the same props, so nothing further down has to tell them apart.
  const Reasons = type === 'DIAGNOSTICS' ? LabTestFeedbackReasons : FeedbackReasons;
  // Placed in one of two spots: below the scrolling part from the start for a consultation,
  // otherwise at the end of that part and only after a rating. With the rating POOR and the reason
  // '', it is enabled for DIAGNOSTICS and disabled for the other types.
  const submitButton = (
    <Button
      title="SUBMIT FEEDBACK"
      disabled={type === 'DIAGNOSTICS' ? !rating : !reason}
      onPress={() => void submit()}
      style={styles.submit}
    />
  );
  return (
    <BottomPopUp
      title={props.title}
      description={props.description}
      showCloseIcon
      onCloseIconPress={setShowFeedbackPopup}
      onPressBack={setShowFeedbackPopup}
      style={styles.onTop}
    >
      <View style={styles.scrollArea}>
        <FormScrollView bounces={false} style={{ flexGrow: 0 }} contentContainerStyle={styles.content}>
          <View style={styles.questions}>
            {!!info?.title && <FeedbackInfoCard {...info} style={styles.info} />}
            <RatingSmilyView
              status={rating}
              style={styles.faces}
              onStatusChange={(chosen) => {
                // The reasons belong to a rating: one picked for POOR may not exist among those
                // for OKAY. It is therefore emptied along with each change, while the note is
                // kept.
                setRating(chosen);
                setReason('');
              }}
            />
            {rating && (
              <Reasons
                {...(questions[type] ?? MedicineFeedBackData)[rating]}
                reason={reason}
                onReason={setReason}
                note={note}
                onNote={setNote}
              />
            )}
          </View>
          {type !== 'CONSULT' && rating && submitButton}
        </FormScrollView>
      </View>
      {type === 'CONSULT' && submitButton}
    </BottomPopUp>
  );
}

const styles = StyleSheet.create({
  // Over all other content, but under the loader.
  onTop: { zIndex: 9 },
  // Gives way long before the popup's description does.
  scrollArea: { flexShrink: 1000 },
  content: { paddingVertical: 16 },
  questions: { paddingHorizontal: 20 },
  info: { marginBottom: 20 },
  // With the padding around them they stand 28 from the edge.
  faces: { marginHorizontal: 8 },
  submit: { alignSelf: 'center', width: '66.6%', marginTop: 16 },
});
