/*
 * Draws the four buttons at the foot of a call: switch camera, microphone, camera and end. Icons
 * and labels follow the call's state, and each press is passed on to the call, which changes that
 * state and so redraws the bar.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AudioActiveIcon } from '@/components/ui/icons/AudioActiveIcon';
import { AudioInactiveIcon } from '@/components/ui/icons/AudioInactiveIcon';
import { CallCameraIcon } from '@/components/ui/icons/CallCameraIcon';
import { VideoActiveIcon } from '@/components/ui/icons/VideoActiveIcon';
import { VideoInactiveIcon } from '@/components/ui/icons/VideoInactiveIcon';
import { WhiteCall } from '@/components/ui/icons/WhiteCall';
import { colors, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import type { RoomCall } from './useCall';

type ControlProps = {
  /**
   * Becomes part of the test ID: "endCall" gives "button-endCall".
   */
  name: string;
  /**
   * Read out by screen readers, as the button itself shows just an icon. It names what a press
   * will do, not the present state.
   */
  label: string;
  onPress: () => void;
  isDisabled?: boolean;
  isLast?: boolean;
  children: ReactNode;
};

const Control = ({ name, label, onPress, isDisabled, isLast, children }: ControlProps) => (
  <Touchable
    testID={`button-${name}`}
    accessibilityLabel={label}
    disabled={isDisabled}
    onPress={onPress}
    style={[styles.control, isLast && styles.end, isDisabled && viewStyles.disabled]}
  >
    {children}
  </Touchable>
);

export function CallControlBar({ call }: { call: RoomCall }) {
  const { isCameraOn, isMicOn, stage } = call.state;
  // Once the call is closing, all four buttons are disabled, so it cannot be ended twice or have
  // its devices switched meanwhile.
  const isEnding = stage === 'ending';
  const Microphone = isMicOn ? AudioActiveIcon : AudioInactiveIcon;
  const Camera = isCameraOn ? VideoActiveIcon : VideoInactiveIcon;
  return (
    <View style={styles.bar}>
      <Control name="turnCamera" label="Switch camera" isDisabled={isEnding} onPress={call.turnCamera}>
        <CallCameraIcon style={styles.icon} />
      </Control>
      <Control
        name="microphone"
        label={isMicOn ? 'Turn microphone off' : 'Turn microphone on'}
        isDisabled={isEnding}
        onPress={call.toggleMic}
      >
        <Microphone style={styles.icon} />
      </Control>
      <Control
        name="camera"
        label={isCameraOn ? 'Turn camera off' : 'Turn camera on'}
        isDisabled={isEnding}
        onPress={call.toggleCamera}
      >
        <Camera style={styles.icon} />
      </Control>
      <Control name="endCall" label="End call" isDisabled={isEnding} isLast onPress={call.end}>
        <WhiteCall style={[styles.icon, styles.hungUp]} />
      </Control>
    </View>
  );
}

/**
 * The four controls share the width of 267 equally, about 67 each. `overflow` clips the coloured
 * last one to the rounded corners.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    width: 267,
    height: 57,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.WHITE,
  },
  control: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  end: { backgroundColor: colors.REFUND_TEXT },
  icon: { width: 28, height: 28 },
  hungUp: { transform: [{ rotate: '135deg' }] },
});
