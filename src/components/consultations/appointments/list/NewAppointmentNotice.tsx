/*
 * Shows a bottom pop-up that greets the current patient and gives the text, doctor, detail and
 * time of a new appointment. It keeps no state: the caller mounts it while there is an appointment
 * to tell of and takes it away in onOk.
 */
import { StyleSheet, View } from 'react-native';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { PopUpButton } from '@/components/ui/PopUpButton';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { dayText, dateFormatterDDMM } from '@/helpers/dates';
import { ifKnown } from '@/helpers/text';
import { useCurrentPatient } from '@/providers/patients';
import type { NewAppointment } from './useNotices';

/** The notice of an appointment that has replaced another, or follows it up, with its doctor and time. */
export function NewAppointmentNotice({
  appointment,
  onOk,
}: {
  /**
   * Its text becomes the description of the pop-up; the other members fill the lines below.
   */
  appointment: NewAppointment;
  onOk: () => void;
}) {
  // May be undefined, hence the optional access to the first name in the greeting.
  const patient = useCurrentPatient();
  const { text, doctor, detail, time } = appointment;
  // The comma sits in the same tagged piece as the name, so that the two go together. Day and time
  // come from one value, so both are known or both show a dash; a morning time reads like 09:15
  // AM.
  return (
    <BottomPopUp title={`Hi${ifKnown`, ${patient?.firstName}`} :)`} description={text}>
      <View style={styles.facts}>
        <Text style={styles.doctor}>{doctor}</Text>
        <Text style={styles.detail}>{detail}</Text>
        <View style={styles.row}>
          <Text style={styles.time}>{time ? dayText(time) : '-'}</Text>
          <Text style={styles.time}>{time ? dateFormatterDDMM(time, 'hh:mm A') : '-'}</Text>
        </View>
      </View>
      <PopUpButton title="OK, GOT IT" testID="GotIt" onPress={onOk} />
    </BottomPopUp>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 4, marginTop: 16, marginHorizontal: 20 },
  doctor: { ...fonts.IBMPlexSansSemiBold(17), color: colors.SHERPA_BLUE },
  detail: { ...fonts.IBMPlexSansMedium(13), color: colors.SKY_BLUE },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
  time: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
});
