/*
 * Draws the open call: the doctor's picture or photo, the patient's own picture, the texts and the
 * controls. What is shown is derived on each render from the call's state, with the wording taken
 * from `callTexts` and `ownMedia`. A clock renders the screen again each second, so that the
 * duration moves on. The pictures need the joined line, and until it exists just texts and photo
 * appear.
 */
import { useEffect, useRef, useState, type ComponentRef, type PropsWithChildren } from 'react';
import { StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { CallCollapseIcon } from '@/components/ui/icons/CallCollapseIcon';
import { DoctorPlaceholderImage } from '@/components/ui/icons/DoctorPlaceholderImage';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useDialogFocus } from '@/components/ui/useDialogFocus';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { OtherPicture, OwnPicture } from '@/platform/calls';
import { DeviceHelper } from '@/platform/logging';
import type { Room } from '../core/types';
import { CallControlBar } from './CallControlBar';
import { callDoctorName, callTexts, ownMedia } from './model';
import type { RoomCall } from './useCall';

/**
 * The current time, renewed each second. The timer ends with the screen, so a minimised call does
 * not keep it running.
 */
function useNow() {
  const [now, setNow] = useState(() => Date.now());
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1_000);
    return () => clearInterval(timer);
  }, []);
  return now;
}

function DoctorPhoto({ address }: { address?: string | null }) {
  // Covers an empty address as well as a missing one.
  if (!address) return <DoctorPlaceholderImage style={styles.photo} />;
  return <CachedImage source={{ uri: address }} resizeMode="cover" style={styles.photo} />;
}

/** Both pictures of a call, its texts and its controls. */
export function CallScreen({ room, call, children }: PropsWithChildren<{ room: Room; call: RoomCall }>) {
  const { state } = call;
  const { isDoctorConnected, hasDoctorVideo, isSoundOnly, cameraPosition } = state;
  const layer = useRef<ComponentRef<typeof View>>(null);
  // Needs the ref on the outermost view, which is also marked as a dialog and can take focus
  // through its `tabIndex`.
  useDialogFocus(layer);
  // A call fills the window.
  const { top, bottom } = useWindowEdges();
  // Places the photo near the middle of the window. At a height of 800 its top is 400 - 81 = 319,
  // and being 150 high it ends at 469.
  const { height } = useWindowDimensions();
  // Takes the time as an argument rather than reading the clock, which lets the tests fix it.
  const texts = callTexts(room, state, useNow());
  const name = callDoctorName(room).trim();
  // Undefined until the session has been joined. Both pictures check it before they are drawn.
  const kit = state.line?.call;
  // Being connected is not enough: a doctor with the camera off is shown by the photo instead.
  const isDoctorSeen = isDoctorConnected && hasDoctorVideo;
  const isNotched = DeviceHelper().isIphoneX();
  // The same three conditions under which `settingsOf` publishes video, so patients see themselves
  // just when their picture is sent. Change both together.
  const isOwnSeen = state.isCameraOn && !isSoundOnly && state.stage !== 'ending';
  const media = ownMedia(state);

  // The order matters: the doctor's picture comes first and lies beneath the texts, the notice and
  // the controls. The negative `top` and `bottom` stretch the layer over the window's edges, and
  // the padding keeps its content clear of them.
  return (
    <View
      ref={layer}
      role="dialog"
      aria-modal
      aria-label={`Call with ${name}`}
      tabIndex={-1}
      style={[
        styles.layer,
        { top: -top, bottom: -bottom, paddingTop: isNotched ? 64 : 44, paddingBottom: bottom + 20 },
      ]}
    >
      <StatusBar hidden />
      {kit && isDoctorSeen && !isSoundOnly && (
        <OtherPicture call={kit} label={`Picture of ${name}`} style={styles.doctor} />
      )}
      <View style={styles.top}>
        <Touchable testID="button-collapse" accessibilityLabel="Back to the chat" onPress={call.minimise}>
          <CallCollapseIcon />
        </Touchable>
        <View style={[styles.who, isDoctorConnected && styles.card]}>
          <Text
            numberOfLines={isDoctorConnected ? 2 : 1}
            style={[styles.name, !isDoctorConnected && styles.alone]}
          >
            {name}
          </Text>
          {!!texts.state && (
            <Text style={[styles.state, !isDoctorConnected && styles.belowName]}>{texts.state}</Text>
          )}
        </View>
        <View style={[styles.own, isNotched && styles.belowNotch]}>
          {kit && isOwnSeen && (
            <OwnPicture
              call={kit}
              label="Your picture"
              isMirrored={cameraPosition === 'front'}
              style={StyleSheet.absoluteFill}
            />
          )}
          {!!media && <Text style={[styles.media, isOwnSeen && styles.overPicture]}>{media}</Text>}
        </View>
      </View>
      <View style={[styles.middle, { top: height / 2 - 81 }]}>
        {!isDoctorSeen && <DoctorPhoto address={room.appointment.doctorInfo.thumbnailUrl} />}
        {!!texts.waiting && <Text style={styles.waiting}>{texts.waiting}</Text>}
      </View>
      {!!texts.line && (
        <Text role="status" style={[styles.line, state.stage === 'ending' && styles.ending]}>
          {texts.line}
        </Text>
      )}
      {children}
      <CallControlBar call={call} />
    </View>
  );
}

/**
 * `top` takes the free height with `flex: 1` and so pushes the line, the notice and the controls
 * to the foot. The doctor's picture and the middle part are positioned absolutely and take no room
 * in that column.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 5,
    alignItems: 'center',
    gap: 23,
    outlineStyle: 'solid',
    outlineWidth: 0,
    backgroundColor: colors.CALL_BG_GRAY,
  },
  doctor: { position: 'absolute', top: '20%', width: '100%', height: '60%' },
  top: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    width: '100%',
    paddingHorizontal: 20,
  },
  who: { flex: 1 },
  card: { borderRadius: 10, padding: 10, backgroundColor: colors.WHITE },
  alone: { textAlign: 'center' },
  belowName: { marginTop: 15, textAlign: 'center' },
  name: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 21, color: colors.SHERPA_BLUE },
  state: { ...fonts.IBMPlexSansMedium(13), color: colors.TEXT_LIGHT_BLUE },
  own: {
    width: 95,
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    overflow: 'hidden',
  },
  belowNotch: { marginTop: 6 },
  media: { ...fonts.IBMPlexSansMedium(12), color: colors.SHERPA_BLUE, textAlign: 'center' },
  overPicture: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingVertical: 4,
    backgroundColor: colors.WHITE,
  },
  middle: { position: 'absolute', alignItems: 'center', gap: 16, paddingHorizontal: 20 },
  photo: { width: 150, height: 150, borderRadius: 75 },
  waiting: { ...fonts.IBMPlexSansMedium(16), color: colors.SHERPA_BLUE, textAlign: 'center' },
  line: {
    ...fonts.IBMPlexSansMedium(14),
    borderRadius: 8,
    marginHorizontal: 20,
    paddingHorizontal: 12,
    paddingVertical: 6,
    color: colors.LIGHT_BLUE,
    backgroundColor: colors.WHITE,
    textAlign: 'center',
  },
  ending: { color: colors.REFUND_TEXT },
});
