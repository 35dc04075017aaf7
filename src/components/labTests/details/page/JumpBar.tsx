/*
 * Draws a wrapping row of cards, one for each jump handed in and in the same order, and reports
 * the section of a pressed card through onJump. It keeps no state and neither filters nor scrolls:
 * which sections are worth a card is settled before, and the leading there is left to whoever
 * passes onJump.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { OrangeCartIcon } from '@/components/ui/icons/OrangeCartIcon';
import { OrangeFAQIcon } from '@/components/ui/icons/OrangeFAQIcon';
import { RelatedPackageIcon } from '@/components/ui/icons/RelatedPackageIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { Jump, Section } from './model';

/**
 * JumpBar looks the icon up by section without a fallback, so a new Section needs its entry here.
 */
const icons = { booked: OrangeCartIcon, related: RelatedPackageIcon, questions: OrangeFAQIcon };

type JumpBarProps = { jumps: readonly Jump[]; onJump: (section: Section) => void };

/** Leads to the sections further down. */
export function JumpBar({ jumps, onJump }: JumpBarProps) {
  // A card is a quarter of the window wide. On a window of 400, three cards take 300 of the 368
  // between the margins, and space-between shares the other 68 out as two gaps of 34.
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.bar, jumps.length > 2 && styles.spread]}>
      {jumps.map(({ section, title }) => {
        const Icon = icons[section];
        return (
          <Touchable
            key={section}
            {...generateTestID('button-TestDetails')}
            accessibilityLabel={title}
            onPress={() => onJump(section)}
            style={[styles.jump, { width: width / 4 }]}
          >
            <Icon style={styles.icon} />
            <Text style={styles.title}>{title}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Below a window width of 312 a quarter is less than 78 and minWidth takes over; cards that no
 * longer fit wrap.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, marginHorizontal: 16 },
  spread: { columnGap: 0, justifyContent: 'space-between' },
  jump: {
    ...viewStyles.cardViewStyle,
    alignItems: 'center',
    gap: 6,
    minWidth: 78,
    paddingHorizontal: 6,
    paddingVertical: 12,
  },
  icon: { width: 24, height: 24 },
  title: { ...fonts.IBMPlexSansMedium(12), lineHeight: 16, textAlign: 'center', color: colors.SHERPA_BLUE },
});
