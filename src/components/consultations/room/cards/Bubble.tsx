/*
 * Supplies the stateless pieces from which chat messages are built: time and date lines, pictures,
 * and the frames around text. They nest: `BesideAvatar` sets a column for the picture next to its
 * content, which can hold a `Bubble` with `Label` and `Words` inside.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { DoctorPhoto } from '@/components/ui/DoctorPhoto';
import { Mascot } from '@/components/ui/icons/Mascot';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import type { ChatMessage } from '../protocol';
import { formatMessageTime, isPicture } from './model';

/**
 * The warning style comes second, so its colour replaces the usual one while font and margin stay.
 */
export const TimeLine = ({ record, isWarning }: { record: ChatMessage; isWarning?: boolean }) => (
  <Text style={[styles.time, isWarning && styles.warning]}>{formatMessageTime(record)}</Text>
);

/**
 * Uses the same formatter as `TimeLine`, so the record decides what the text says; only the frame
 * differs.
 */
export const DateLine = ({ record }: { record: ChatMessage }) => (
  <View style={styles.date}>
    <Text style={styles.dateText}>{formatMessageTime(record)}</Text>
  </View>
);

/** The doctor's picture, or a drawing when the address holds no picture. */
export const DoctorAvatar = ({ address, size = 32 }: { address?: string | null; size?: number }) => (
  <DoctorPhoto address={isPicture(address) ? address : undefined} size={size} />
);

/**
 * Has the size that `DoctorAvatar` takes by default, so the two can stand in the same column.
 */
export const MascotAvatar = () => <Mascot style={styles.avatar} />;

/**
 * The picture is required but may be null. Its column then stays empty at full width, which keeps
 * the messages of a row aligned.
 */
type BesideAvatarProps = PropsWithChildren<{ avatar: ReactNode }>;

/** A message of the doctor's side. The picture beside it shows only at the first of several in a row. */
export const BesideAvatar = ({ avatar, children }: BesideAvatarProps) => (
  <View style={styles.doctorSide}>
    <View style={styles.avatarPlace}>{avatar}</View>
    <View style={styles.content}>{children}</View>
  </View>
);

type BubbleProps = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/**
 * The caller's style comes last and can override the background or padding.
 */
export const Bubble = ({ style, children }: BubbleProps) => (
  <View style={[styles.bubble, style]}>{children}</View>
);

export const Label = ({ children }: { children: string }) => <Text style={styles.label}>{children}</Text>;

/**
 * The style follows the spread props, so a caller cannot replace it.
 */
export const Words = (props: { children: ReactNode; selectable?: boolean }) => (
  <Text {...props} style={styles.words} />
);

/**
 * The picture column is 38 wide for a picture of 32, which leaves a gap of 6. `flexShrink` lets
 * long content wrap within the remaining width instead of running out of the row.
 */
const styles = StyleSheet.create({
  time: { ...fonts.IBMPlexSansMedium(10), marginTop: 4, color: colors.TEXT_LIGHT_BLUE },
  warning: { color: colors.REFUND_TEXT },
  date: {
    alignSelf: 'center',
    marginVertical: 12,
    borderWidth: 1,
    borderColor: colors.SEPARATOR_LINE,
    borderRadius: 10,
    paddingHorizontal: 12,
    paddingVertical: 4,
  },
  dateText: { ...fonts.IBMPlexSansMedium(12), color: colors.SHADE_GREY },
  avatar: { width: 32, height: 32, borderRadius: 16 },
  doctorSide: { flexDirection: 'row' },
  avatarPlace: { width: 38, justifyContent: 'flex-end' },
  content: { flexShrink: 1, alignItems: 'flex-start' },
  bubble: {
    maxWidth: '100%',
    borderRadius: 10,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: colors.WHITE,
  },
  label: { ...fonts.IBMPlexSansMedium(12), marginBottom: 4, color: colors.TEXT_LIGHT_BLUE },
  words: { ...fonts.IBMPlexSansMedium(15), lineHeight: 21, color: colors.LIGHT_BLUE },
});
