import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ForPatient } from '@/components/shared/people/who/ForPatient';
import { Button } from '@/components/ui/Button';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { ring } from '@/platform/callScreen';
import { inCallElsewhere } from '../call/model';
import { tellOutside } from '../outside/news';
import { answerCall, openRoom, useHasRoom } from './answering';
import { changeCall, useDoctorCalls, type DoctorCall } from './doctorCalls';

/** Over whatever the user is doing: a doctor's call to take or reject, and afterwards that it was missed. */
export function IncomingCall() {
  const calls = useDoctorCalls();
  const call =
    calls.find(({ state }) => state === 'ringing') ?? calls.find(({ state }) => state === 'missed');
  const isRinging = call?.state === 'ringing';
  useEffect(() => (isRinging ? ring() : undefined), [isRinging]);
  useNewsOfCall(calls.find(({ state }) => state === 'silent' || state === 'elsewhere'));
  if (!call) return null;
  return <Question key={`${call.appointment.id} ${call.state}`} call={call} />;
}

/** On every screen: a call that goes on without this phone. An open room tells of it itself. */
function useNewsOfCall(call?: DoctorCall) {
  const hasRoom = useHasRoom(call?.appointment.id);
  useEffect(() => {
    if (!call || hasRoom) return undefined;
    const { appointment, state } = call;
    const doctor = appointment.doctorInfo.displayName || 'your doctor';
    return tellOutside({
      text: state === 'elsewhere' ? inCallElsewhere(doctor) : `${doctor} is calling you`,
      open: () => openRoom(appointment),
    });
  }, [call, hasRoom]);
}

function Question({ call }: { call: DoctorCall }) {
  const { appointment, kind, state } = call;
  const doctor = appointment.doctorInfo.displayName || 'Your doctor';
  const type = `${kind.toLowerCase()} call`;
  const isMissed = state === 'missed';
  const title = isMissed ? `You missed a call of ${doctor}` : `${doctor} is calling you`;
  return (
    <Overlay name={title} ignoresTaps>
      <View style={styles.card}>
        <Text role="heading" aria-level={1} style={styles.title}>
          {title}
        </Text>
        <Text style={styles.type}>{type.replace(/^./, (letter) => letter.toUpperCase())}</Text>
        <ForPatient patientIds={[appointment.patientId]} />
        <View style={styles.buttons}>
          {isMissed ? (
            <Button
              title="OK, GOT IT"
              onPress={() => changeCall(appointment, { state: 'over' })}
              style={styles.button}
            />
          ) : (
            <>
              <Button
                title="REJECT"
                onPress={() => answerCall(call, false)}
                style={[styles.button, styles.reject]}
              />
              <Button title="ACCEPT" onPress={() => answerCall(call, true)} style={styles.button} />
            </>
          )}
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
