/*
 * Draws one pressable line of the search: an icon, a text of up to two lines, an optional second
 * line and an arrow. Text and second line are joined into one label, so "Thyroid" with "Total
 * Tests - 3" is read out as "Thyroid, Total Tests - 3", and an empty second line leaves no stray
 * comma.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type SearchRowProps = { icon: ReactNode; text: string; secondLine?: string | null; onPress: () => void };

/** Something that the search offers: a result, or a text that was searched for before. */
export const SearchRow = ({ icon, text, secondLine, onPress }: SearchRowProps) => (
  <Touchable
    {...generateTestID(`button-${text}`)}
    accessibilityLabel={[text, secondLine].filter(Boolean).join(', ')}
    onPress={onPress}
    style={styles.row}
  >
    <View style={styles.icon}>{icon}</View>
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.text}>
        {text}
      </Text>
      {!!secondLine && (
        <Text numberOfLines={1} style={styles.secondLine}>
          {secondLine}
        </Text>
      )}
    </View>
    <ArrowRight style={styles.arrow} />
  </Touchable>
);

/**
 * The icon column is 24 wide whatever the icon, so that texts line up although some icons are only
 * 18 wide. The text column takes the remaining width, and the arrow keeps its place at the end.
 */
const styles = StyleSheet.create({
  row: {
    ...viewStyles.lightSeparatorStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    marginHorizontal: 16,
    paddingVertical: 8,
  },
  icon: { width: 24, alignItems: 'center' },
  texts: { flex: 1 },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.LIGHT_BLUE },
  secondLine: { ...fonts.IBMPlexSansRegular(12), marginTop: 2, color: colors.TEXT_LIGHT_BLUE },
  arrow: { width: 20, height: 20 },
});
