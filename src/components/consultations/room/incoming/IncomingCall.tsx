/*
 * Shows a ringing call above the app and makes it sound. The store of calls decides what is seen:
 * both buttons pass the call to answerCall, which marks it 'silent', so useRingingCall no longer
 * returns it and the popup goes without any state of its own.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { isOnCallScreen, ring } from '@/platform/callScreen';
import { wordsOf } from '@/platform/callScreen/types';
import { answerCall, useRingingCall } from './answering';

/** A doctor's call to take or reject, whatever the user is doing; where the phone does not show it itself. */
export function IncomingCall() {
  const call = useRingingCall();
  const ringingId = call?.appointment.id;
  // Depends on the id and not on the call, because changeCall makes a new object with each change,
  // which would restart the ringing. The function that ring returns becomes the cleanup. The
  // effect stands above the early return, as hooks must run in each render.
  useEffect(() => (ringingId ? ring(ringingId) : undefined), [ringingId]);
  if (!call || isOnCallScreen(call.appointment.id)) return null;
  const { title, text } = wordsOf(call.appointment.doctorInfo.displayName, call.kind);
  // The key gives a call of another appointment a fresh overlay, in place of reusing the one on
  // screen.
  return (
    <Overlay key={call.appointment.id} name={title} ignoresTaps>
      <View style={styles.card}>
        <Text role="heading" aria-level={1} style={styles.title}>
          {title}
        </Text>
        <Text style={styles.type}>{text}</Text>
        <View style={styles.buttons}>
          <Button
            title="REJECT"
            onPress={() => answerCall(call, false)}
            style={[styles.button, styles.reject]}
          />
          <Button title="ACCEPT" onPress={() => answerCall(call, true)} style={styles.button} />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 8,
    width: '86%',
    maxWidth: 340,
    borderRadius: 10,
    padding: 24,
    backgroundColor: colors.WHITE,
  },
  title: { ...fonts.IBMPlexSansSemiBold(18), lineHeight: 25, color: colors.SHERPA_BLUE, textAlign: 'center' },
  type: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12, marginTop: 12 },
  button: { flex: 1, width: 'auto' },
  reject: { backgroundColor: colors.REFUND_TEXT },
});
