/*
 * Shows a titled box over the page with one radio row for each option. It keeps no choice itself:
 * the caller marks the selected option and acts on its `onPress`. `onClose` goes to the overlay
 * alone, so the caller must also close the box after a choice if it should go away.
 */
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/ui/Overlay';
import { RadioSelectionItem } from '@/components/ui/RadioSelectionItem';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

type OptionSelectionOverlayProps = {
  title: string;
  /**
   * Titles serve as React keys and must differ within one list. That no more than one option is
   * selected is up to the caller, as nothing here checks it.
   */
  options: readonly { title: string; isSelected: boolean; onPress: () => void }[];
  onClose: () => void;
};

/** A question with one answer. Draw it only while it is open. */
export function OptionSelectionOverlay({ title, options, onClose }: OptionSelectionOverlayProps) {
  return (
    <Overlay darkness={0.31} name={title} onClose={onClose}>
      <View role="radiogroup" aria-label={title} style={styles.box}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
        <View style={viewStyles.separator} />
        <ScrollView bounces={false} style={styles.options}>
          {options.map((option) => (
            <RadioSelectionItem
              key={option.title}
              {...option}
              hideSeparator
              textStyle={option.isSelected ? styles.selected : styles.option}
              containerStyle={styles.row}
            />
          ))}
        </ScrollView>
      </View>
    </Overlay>
  );
}

/**
 * The box grows with its rows up to 80% of the height. Beyond that the options shrink and scroll,
 * because they may shrink but not grow, and the heading stays in view.
 */
const styles = StyleSheet.create({
  box: {
    width: '70%',
    maxWidth: 400,
    maxHeight: '80%',
    paddingVertical: 16,
    borderRadius: 10,
    backgroundColor: colors.WHITE,
  },
  title: {
    ...fonts.IBMPlexSansSemiBold(14),
    paddingHorizontal: 20,
    paddingBottom: 12,
    color: colors.SHERPA_BLUE,
  },
  options: { flexGrow: 0, flexShrink: 1, paddingTop: 4 },
  row: { paddingHorizontal: 20, paddingVertical: 11 },
  option: { ...fonts.IBMPlexSansRegular(14) },
  selected: { ...fonts.IBMPlexSansSemiBold(14) },
});
