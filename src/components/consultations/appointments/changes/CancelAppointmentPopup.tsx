import { StyleSheet, View } from 'react-native';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { Text } from '@/components/ui/Text';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { nameOf } from '@/helpers/analytics/people';
import { generateTestID } from '@/helpers/testId';
import { usePatientOf } from '@/providers/patients';
import { cancelQuestion, refundEnding, type CancelQuestion } from './texts';
import type { ChangeableAppointment } from './types';

type CancelAppointmentPopupProps = {
  appointment: ChangeableAppointment;
  question?: CancelQuestion;
  onPressBack: () => void;
  onPressReschedule: () => void;
  onPressCancel: () => void;
};

/** Asks before anything is cancelled. */
export function CancelAppointmentPopup({ appointment, ...props }: CancelAppointmentPopupProps) {
  const patient = usePatientOf(appointment.patientId);
  const { title, text } = props.question ?? cancelQuestion(appointment, refundEnding(appointment));
  return (
    <BottomPopUp
      title={title || `Hi, ${nameOf(patient) ?? ''} :)`}
      description={text}
      onPressBack={props.onPressBack}
    >
      <View style={styles.actions}>
        <Action title="RESCHEDULE INSTEAD" onPress={props.onPressReschedule} />
        <Action title="CANCEL CONSULT" onPress={props.onPressCancel} />
      </View>
    </BottomPopUp>
  );
}

const Action = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable
    {...generateTestID(`button-${title}`)}
    accessibilityLabel={title}
    onPress={onPress}
    style={styles.action}
  >
    <Text style={viewStyles.yellowTextStyle}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 16, marginHorizontal: 16 },
  action: { paddingVertical: 10 },
});
