/*
 * Draws one found appointment as a card with two separate areas to press. The upper one, from the
 * status down to the earlier prescription, opens the appointment through `openFromCard`. The
 * buttons below hand the pressed button to `press`, which follows its `way`. Texts and buttons are
 * worked out in the model from the appointment, so the card itself decides little more than which
 * icon and which medicines to show.
 */
import { StyleSheet, View } from 'react-native';
import { DoctorPhoto } from '@/components/ui/DoctorPhoto';
import { CTLightGrayVideo } from '@/components/ui/icons/CTLightGrayVideo';
import { PhysicalConsultDarkBlueIcon } from '@/components/ui/icons/PhysicalConsultDarkBlueIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { CardActions } from '../card/CardActions';
import { CardTop } from '../card/CardTop';
import { isFollowUp, medicinesOf, placeOf } from '../card/facts';
import { isSoon } from '../startTime';
import { PreviousPrescription } from '../card/PreviousPrescription';
import { isOnline } from '../changes/model';
import type { AppointmentRecord } from '../record';
import { useLatest } from '../latestAppointments';
import { useMinutesToStart } from '../useMinutesToStart';
import { actionsOf, appointmentStatusLabel, capsuleText, detailOf } from './model';
import { useResultActions } from './useResultActions';

type ResultCardProps = { appointment: AppointmentRecord; onBook: () => void };

/** An appointment that the search has found. */
export function ResultCard({ appointment: found, onBook }: ResultCardProps) {
  // Everything below must use this appointment and not `found`, which is as old as the list that
  // was searched. Mixing the two could show a label for one state and buttons for another.
  const appointment = useLatest(found);
  const { openFromCard, press } = useResultActions(appointment, onBook);
  // One number feeds both the text of the capsule and its `isSoon` look, so the two cannot
  // disagree.
  const minutes = useMinutesToStart(appointment.appointmentDateTime);
  const doctor = appointment.doctorInfo;
  // `CardActions` stands outside the `Touchable`, so a press on a button does not also open the
  // card. The medicines are looked up only for a follow-up; other appointments pass an empty text.
  return (
    <View style={styles.card}>
      <Touchable {...generateTestID('button-appointment')} onPress={openFromCard}>
        <CardTop
          label={appointmentStatusLabel(appointment)}
          isCancelled={appointment.status === 'CANCELLED'}
          capsule={capsuleText(appointment, minutes)}
          isSoon={isSoon(minutes)}
        />
        <View style={styles.row}>
          <DoctorPhoto address={doctor?.thumbnailUrl} />
          <View style={styles.fill}>
            <Text numberOfLines={1} style={styles.doctor}>
              {doctor?.displayName}
            </Text>
            <Text style={styles.detail}>{detailOf(appointment)}</Text>
            <View style={styles.place}>
              {isOnline(appointment) ? <CTLightGrayVideo /> : <PhysicalConsultDarkBlueIcon />}
              <Text style={styles.placeText}>{placeOf(appointment)}</Text>
            </View>
          </View>
        </View>
        <PreviousPrescription medicines={isFollowUp(appointment) ? medicinesOf(appointment) : ''} />
      </Touchable>
      <CardActions {...actionsOf(appointment)} isTextBelow onPress={press} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.pageCard, paddingBottom: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 12 },
  fill: { flex: 1 },
  doctor: { ...fonts.IBMPlexSansSemiBold(17), lineHeight: 24, color: colors.SHERPA_BLUE },
  detail: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SKY_BLUE },
  place: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4 },
  placeText: { ...fonts.IBMPlexSansMedium(12), flexShrink: 1, color: colors.TEXT_LIGHT_BLUE },
});
