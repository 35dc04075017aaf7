/*
 * Lays out three numbered rules in a card, each as a `Line` with an icon and a text. Only the
 * first depends on the caller, through `followChatLimit`; the numbers are part of the texts, so a
 * rule added or moved means renumbering by hand.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Emergency } from '@/components/ui/icons/Emergency';
import { Msgs } from '@/components/ui/icons/Msgs';
import { Wait } from '@/components/ui/icons/Wait';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

/** The rules for questions after the consultation. */
export const FollowUpChatGuideLines = ({ followChatLimit }: { followChatLimit: number }) => (
  <View style={styles.card}>
    <Line
      icon={<Msgs />}
      text={`1. You can send ${followChatLimit} text messages before the doctor replies`}
    />
    <Line icon={<Wait />} text="2. Please wait as this is based on the doctor’s availability" />
    <Line icon={<Emergency />} text="3. In case of an emergency, please reach out to the nearest hospital" />
  </View>
);

const Line = ({ icon, text }: { icon: ReactNode; text: string }) => (
  <View style={styles.line}>
    <View style={styles.icon}>{icon}</View>
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * The icon column has a fixed width, so the texts start at the same place whatever the icon's
 * size; `flex: 1` lets a long text wrap inside the card.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 12, padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { alignItems: 'center', width: 32 },
  text: { ...fonts.IBMPlexSansMedium(13), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
});
