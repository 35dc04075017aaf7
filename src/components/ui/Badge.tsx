/*
 * Draws a small pill with a label, laid over the corner of whatever view holds it. It takes no
 * touches, so presses reach what lies beneath.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { Text } from './Text';
import { fonts } from './theme';

type BadgeProps = {
  /**
   * Zero is a label like others: it is drawn, and serves as the test name when no testID is given.
   */
  label: string | number;
  /** The label's name for tests, in place of its text. */
  testID?: string;
  containerStyle?: StyleProp<ViewStyle>;
  badgeLabelStyle?: StyleProp<TextStyle>;
};

/** A count on the upper right corner of its parent. */
export function Badge({ label, testID, containerStyle, badgeLabelStyle }: BadgeProps) {
  return (
    <View pointerEvents="none" style={[styles.disc, containerStyle]}>
      <Text
        {...generateTestID(testID ?? label)}
        accessibilityLabel={String(label)}
        style={[styles.label, badgeLabelStyle]}
      >
        {label}
      </Text>
    </View>
  );
}

/**
 * One digit gives a circle, 14 by 14 with radius 7; longer labels widen it into a pill.
 */
const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    top: -10,
    right: -8,
    minWidth: 14,
    height: 14,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#d6336c',
  },
  label: { ...fonts.IBMPlexSansBold(9), color: 'white', paddingHorizontal: 2 },
});
