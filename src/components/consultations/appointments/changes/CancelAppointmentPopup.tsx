/*
 * Asks whether to cancel an appointment and offers to move it instead. The popup changes nothing
 * itself: each button calls back to its owner, which does the work. The wording comes from the
 * owner or is built from the appointment.
 */
import { StyleSheet, View } from 'react-native';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { TextButton } from '@/components/ui/TextButton';
import { common } from '@/config/strings/common';
import { nameOf } from '@/helpers/analytics/people';
import { ifKnown } from '@/helpers/text';
import { useCurrentPatient } from '@/providers/patients';
import { cancelQuestion, type CancelQuestion } from './texts';
import type { ChangeableAppointment } from './types';

type CancelAppointmentPopupProps = {
  appointment: ChangeableAppointment;
  /**
   * Replaces the whole default question, the sentence about the refund included.
   */
  question?: CancelQuestion;
  onPressBack?: () => void;
  onPressReschedule: () => void;
  onPressCancel: () => void;
};

/** Asks before anything is cancelled. */
export function CancelAppointmentPopup({ appointment, ...props }: CancelAppointmentPopupProps) {
  const patient = useCurrentPatient();
  // Nothing goes back to a patient whose consultation was free.
  const ending = appointment.discountedAmount === 0 ? undefined : common.cancelRefundBody;
  // Only an amount of exactly 0 drops the refund, so an appointment with no known amount keeps it.
  // A question with an empty title gets the greeting instead.
  const { title, text } = props.question ?? cancelQuestion(appointment, ending);
  return (
    <BottomPopUp
      title={title || `Hi${ifKnown`, ${nameOf(patient)}`} :)`}
      description={text}
      onPressBack={props.onPressBack}
    >
      <View style={styles.actions}>
        <Action title="RESCHEDULE INSTEAD" testID="Reschedule" onPress={props.onPressReschedule} />
        <Action title="CANCEL CONSULT" testID="cacnel appointment" onPress={props.onPressCancel} />
      </View>
    </BottomPopUp>
  );
}

/**
 * The tests find these buttons by testID, so an id must change together with them.
 */
const Action = (props: { title: string; testID: string; onPress: () => void }) => (
  <TextButton {...props} style={styles.action} />
);

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 16, marginHorizontal: 20 },
  action: { paddingVertical: 10 },
});
