/*
 * Draws the dialog that answers a request to move an appointment, in one of two forms. Below the
 * move limit it shows the offered time, with buttons to pick another slot or to accept; at the
 * limit the same two buttons become a no and a yes to cancelling. It keeps no state: the offer
 * comes in as a prop, and every press goes to a callback of `reschedule`.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { DialogLayer } from '@/components/ui/DialogLayer';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { appointments } from '@/config/strings/appointments';
import { dateFormatterDDMM } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';
import { countOf } from '@/helpers/text';
import { freeMoves, isAtLimit, isAwaitingMove } from './model';
import type { Offer, Rescheduling } from './useReschedule';

type ReschedulePopUpProps = { offer: Offer; reschedule: Rescheduling };

/** Offers another time, or to cancel where the appointment was moved too often. */
export function ReschedulePopUp({ offer, reschedule }: ReschedulePopUpProps) {
  const { appointment, close } = reschedule;
  // While the doctor's side awaits a move this is false whatever the count, so that patient still
  // gets the offer. It also guards the dimmed look of ACCEPT, which depends on an empty slot and
  // must not touch YES. The dimming is only visual; `accept` itself books nothing when the slot is
  // empty.
  const isLimit = isAtLimit(appointment, offer.check);
  return (
    <DialogLayer
      darkness={0.8}
      title="Reschedule"
      onClose={close}
      footer={
        <View style={styles.buttons}>
          <Button
            title={isLimit ? 'NO' : 'CHANGE SLOT'}
            isOutlined
            onPress={isLimit ? close : reschedule.pick}
            style={styles.button}
          />
          <Button
            title={isLimit ? 'YES' : 'ACCEPT'}
            onPress={isLimit ? reschedule.cancelInstead : reschedule.accept}
            style={styles.button}
            titleTextStyle={!isLimit && !offer.slot && viewStyles.disabled}
          />
        </View>
      }
    >
      {isLimit ? (
        <Line text={appointments.rescheduleLimit} />
      ) : (
        <OfferText offer={offer} reschedule={reschedule} />
      )}
    </DialogLayer>
  );
}

function OfferText({ offer, reschedule: { appointment } }: ReschedulePopUpProps) {
  const isAwaiting = isAwaitingMove(appointment);
  const doctor = appointment.doctorInfo?.displayName || 'Dr.';
  // Stays at 1 or more: after 2 of 3 moves it is 3 - 2 = 1. A missing check counts as no moves
  // yet, but `prepare` lets an offer through without one only while a move is awaited, and then
  // this number is not shown.
  const left = freeMoves(offer.check);
  return (
    <>
      <Line
        text={`We’re sorry that you have to reschedule.${
          isAwaiting ? '' : `\nYou can reschedule up to ${countOf(left, 'time')} for free.`
        }`}
      />
      <Line
        text={
          isAwaiting
            ? `${doctor} has suggested the below slot for rescheduling this appointment —`
            : `Next slot for ${doctor} is available on —`
        }
      />
      <Text {...generateTestID('offeredSlot')} accessibilityLabel={undefined} style={styles.slot}>
        {offer.slot ? dateFormatterDDMM(offer.slot, ' DD MMMM YYYY, hh:mm A') : 'No Slot Available'}
      </Text>
    </>
  );
}

const Line = ({ text }: { text: string }) => <Text style={styles.text}>{text}</Text>;

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansMedium(16), lineHeight: 24, marginBottom: 12, color: colors.SHERPA_BLUE },
  slot: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 24, color: colors.APP_GREEN },
  buttons: { flexDirection: 'row', gap: 12, padding: 16 },
  button: { flex: 1, width: 'auto' },
});
