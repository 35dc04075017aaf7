/*
 * Draws a card with one pressable row for each option, in the order of the array. A row takes its
 * icon, words and action from its option. The card keeps no state, so marking a choice or closing
 * after one is up to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { Text } from './Text';
import { colors, fonts, viewStyles } from './theme';
import { Touchable } from './Touchable';

type DropDownOption = { optionText: string; onPress?: () => void; icon?: ReactNode };

type DropDownProps = { options: DropDownOption[]; cardContainer?: StyleProp<ViewStyle> };

/** A card of choices; it does not show which one is chosen. */
export function DropDown({ options, cardContainer }: DropDownProps) {
  // The index in the key keeps two options with the same words apart: two rows called "Other" get
  // the keys "0 Other" and "1 Other". The last row alone gives up the margin of 4 below it; of
  // three options that is index 2.
  return (
    <View style={[styles.card, cardContainer]}>
      {options.map(({ optionText, onPress, icon }, index) => (
        <Touchable
          key={`${index} ${optionText}`}
          {...generateTestID('button-dropDown')}
          accessibilityLabel={optionText}
          onPress={onPress}
          style={[styles.option, index === options.length - 1 && styles.last]}
        >
          {icon}
          <Text style={styles.text}>{optionText}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, margin: 16, padding: 16 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingVertical: 8,
    marginBottom: 4,
    borderBottomWidth: 1,
    borderBottomColor: 'rgba(2, 71, 91, 0.1)',
  },
  last: { marginBottom: 0 },
  text: {
    ...fonts.IBMPlexSansMedium(14),
    flexShrink: 1,
    textAlign: 'left',
    color: colors.SHERPA_BLUE,
  },
});
