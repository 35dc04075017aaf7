/*
 * Presents another doctor and time that are offered for an appointment, with the ways to answer.
 * The details come from the entry's transferInfo, and the room decides whether the offer can still
 * be answered. If it can, the patient may accept, ask for another time or pick a different doctor;
 * the first two go to the room's transfer and moves, the last to another screen. If not, the card
 * remains as a plain record of the offer.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { calendarRead, dateFormatterDDMM, getFormattedDaySubscript } from '@/helpers/dates';
import { yearsText } from '@/helpers/consultations/doctorRecord';
import { CommonLogEvent } from '@/platform/logging';
import { isCalledOff } from '../../appointments/changes/model';
import { useOpenRoom } from '../core/context';
import { isConsultUnderwayOrDone } from '../core/model';
import type { Entry } from '../core/state';
import { DoctorAvatar } from './Bubble';

/**
 * Puts the day with its suffix before the month and weekday, and the hour on a second line through
 * the line break in the pattern: day 5 of March 2025 at half past ten in the morning ends in
 * "March, Wednesday" and then "10:30 AM". Without a time the result is empty.
 */
function timeOf(time?: string) {
  if (!time) return '';
  const day = calendarRead(time).date();
  return `${day}${getFormattedDaySubscript(day)} ${dateFormatterDDMM(time, 'MMMM, dddd\nhh:mm A')}`;
}

/** The colleague whom the doctor offers instead. */
export function TransferCard({ entry }: { entry: Entry }) {
  const { room, moves, transfer } = useOpenRoom();
  const navigation = useNavigation<Navigation>();
  // The empty object lets the card be drawn without transferInfo. Its appointmentId is then
  // undefined, so it cannot equal the room's and no buttons appear.
  const info = entry.record.transferInfo ?? {};

  // The chat also holds offers for other appointments, which cannot be taken any more.
  const isOpen =
    info.appointmentId === room.appointment.id &&
    !isConsultUnderwayOrDone(room.state.status) &&
    !isCalledOff(room.appointment);

  const chooseAnother = () => {
    void CommonLogEvent(AppRoutes.ChatRoom, 'navigate to choose doctor');
    // The whole offer goes along as data, with the patient taken from the room's appointment.
    navigation.navigate(AppRoutes.ChooseDoctor, { data: info, patientId: room.appointment.patientId });
  };

  // Missing parts are filtered out before the speciality and the years are joined, so the
  // separator appears only between two values. One flag governs all three buttons. Accepting is
  // disabled while a transfer is busy, which keeps a second tap from sending it again, and it
  // needs only the offer, while refusing takes the whole entry.
  return (
    <View style={styles.card}>
      <Text style={styles.heading}>Your appointment has been transferred to —</Text>
      <View style={styles.doctor}>
        <View style={styles.row}>
          <View style={styles.who}>
            <Text style={styles.name}>{info.doctorName}</Text>
            <Text style={styles.speciality}>
              {[info.specilty, yearsText(info.experience)].filter(Boolean).join(' | ')}
            </Text>
          </View>
          <DoctorAvatar address={info.photoUrl} size={48} />
        </View>
        <Separator style={styles.divider} />
        <Text style={styles.time}>{timeOf(info.transferDateTime)}</Text>
        {isOpen && <TextButton title="CHOOSE ANOTHER DOCTOR" onPress={chooseAnother} />}
      </View>
      {isOpen && (
        <View style={styles.actions}>
          <Button title="RESCHEDULE" onPress={() => void moves.refuseTransfer(entry)} style={styles.action} />
          <Button
            title="ACCEPT"
            disabled={transfer.isBusy}
            onPress={() => transfer.accept(info)}
            style={styles.action}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The automatic top margin of the actions pushes them to the bottom edge when the content is
 * shorter than the card's minimum height of 354.
 */
const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    width: 244,
    maxWidth: '100%',
    minHeight: 354,
    gap: 12,
    padding: 16,
  },
  heading: { ...fonts.IBMPlexSansMedium(15), lineHeight: 21, color: colors.LIGHT_BLUE },
  doctor: { gap: 8, borderRadius: 10, padding: 12, backgroundColor: colors.CARD_BG },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  who: { flexShrink: 1 },
  name: { ...fonts.IBMPlexSansSemiBold(16), color: colors.LIGHT_BLUE },
  speciality: { ...fonts.IBMPlexSansMedium(12), color: colors.SKY_BLUE },
  divider: { marginVertical: 2 },
  time: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.LIGHT_BLUE },
  actions: { flexDirection: 'row', gap: 10, marginTop: 'auto' },
  action: { flex: 1, width: undefined },
});
