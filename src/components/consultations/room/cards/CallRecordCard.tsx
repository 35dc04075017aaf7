/*
 * Turns the record of a finished call into a card with its time below. The caller says whose side
 * the record is on, and that side together with the duration picks between two shapes: a tinted
 * notice of a missed call, or a plain card with the message and the length of the call. Nothing is
 * kept between renders, so the same record and side give the same card.
 */
import { StyleSheet, View } from 'react-native';
import { ChatCallIcon } from '@/components/ui/icons/ChatCallIcon';
import { MissedCallIcon } from '@/components/ui/icons/MissedCallIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { ifKnown } from '@/helpers/text';
import { AUDIO_ENDED, NO_CALL, type ChatMessage } from '../protocol';
import { TimeLine } from './Bubble';

/** A call that is over, or that the patient has missed. */
export function CallRecordCard({ record, isPatients }: { record: ChatMessage; isPatients: boolean }) {
  const { message, duration } = record;
  // Both conditions are needed: a record on the patient's side with the duration NO_CALL goes on
  // to the plain card, because the wording "You missed" fits only a call that came from the
  // doctor.
  if (!isPatients && duration === NO_CALL)
    return (
      <View>
        <View style={[styles.card, styles.missed]}>
          <MissedCallIcon style={styles.icon} />
          <Text style={styles.missedText}>
            {message === AUDIO_ENDED ? 'You missed a voice call' : 'You missed a video call'}
          </Text>
        </View>
        <TimeLine record={record} isWarning />
      </View>
    );
  // On the doctor's side the style is false, which React Native ignores, so the card keeps its
  // default place at the left.
  return (
    <View style={isPatients && styles.right}>
      <View style={styles.card}>
        <ChatCallIcon style={styles.icon} />
        <View>
          <Text style={styles.text}>{message}</Text>
          <Text style={styles.duration}>{ifKnown`Duration - ${duration}`}</Text>
        </View>
      </View>
      <TimeLine record={record} />
    </View>
  );
}

const styles = StyleSheet.create({
  right: { alignItems: 'flex-end' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderWidth: 1,
    borderColor: colors.SEPARATOR_LINE,
    borderRadius: 10,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: colors.WHITE,
  },
  missed: { width: 244, borderRadius: 20, borderColor: colors.CLEAR, backgroundColor: '#FCEBEB' },
  icon: { width: 20, height: 20 },
  missedText: { ...fonts.IBMPlexSansMedium(13), flexShrink: 1, color: colors.REFUND_TEXT },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.LIGHT_BLUE },
  duration: { ...fonts.IBMPlexSansRegular(12), color: colors.TEXT_LIGHT_BLUE },
});
