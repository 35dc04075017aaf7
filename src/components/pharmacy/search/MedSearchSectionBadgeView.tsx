/*
 * A small outlined chip that shows one text and reports a press. The text is part of the test ID
 * too, so a chip for Metformin is found as button-Metformin, and two chips with the same text on a
 * screen could not be told apart by it.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type MedSearchSectionBadgeViewProps = {
  value: string;
  onPress: () => void;
  badgeStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A text that was searched for before. */
export const MedSearchSectionBadgeView = (props: MedSearchSectionBadgeViewProps) => (
  <Touchable
    {...generateTestID(`button-${props.value}`)}
    onPress={props.onPress}
    style={[styles.chip, props.badgeStyle]}
  >
    <Text numberOfLines={1} style={[styles.text, props.textStyle]}>
      {props.value}
    </Text>
  </Touchable>
);

/**
 * A long text is cut to one line within the width of its parent, as the chip can grow no wider
 * than 100%.
 */
const styles = StyleSheet.create({
  chip: {
    maxWidth: '100%',
    marginRight: 10,
    marginBottom: 8,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderWidth: 0.8,
    borderRadius: 5,
    borderColor: colors.LIGHT_BLUE,
    backgroundColor: colors.WHITE,
  },
  text: { ...fonts.IBMPlexSansMedium(12), color: colors.LIGHT_BLUE },
});
