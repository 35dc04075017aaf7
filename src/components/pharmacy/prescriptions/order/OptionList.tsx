/*
 * Renders the ways to place an order as a group of radio buttons. The parent holds the choice: a
 * tap reports an id through onSelect, and the mark moves once selectedId comes back changed.
 */
import { StyleSheet, View } from 'react-native';
import { RadioSelectionItem } from '@/components/ui/RadioSelectionItem';
import { colors, fonts } from '@/components/ui/theme';
import type { OrderOption } from './options';

type OptionListProps = {
  /** What the choice is about. */
  name: string;
  options: readonly OrderOption[];
  /**
   * An id that is not among the options leaves them all unmarked.
   */
  selectedId: string;
  onSelect: (id: string) => void;
};

/**
 * The title of an option goes into the item's subtitle and its subTitle into the item's title, so
 * each style has to travel with its text. The last option has no separator: of three, the one at
 * index 2.
 */
export const OptionList = ({ name, options, selectedId, onSelect }: OptionListProps) => (
  <View role="radiogroup" aria-label={name} style={styles.list}>
    {options.map(({ id, title, subTitle }, index) => (
      <RadioSelectionItem
        key={id}
        showMultiLine
        subtitle={title}
        subtitleStyle={styles.title}
        title={subTitle}
        textStyle={styles.subtitle}
        isSelected={id === selectedId}
        onPress={() => onSelect(id)}
        hideSeparator={index === options.length - 1}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 12, paddingVertical: 14 },
  title: fonts.IBMPlexSansMedium(15),
  subtitle: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.TEXT_LIGHT_BLUE },
});
