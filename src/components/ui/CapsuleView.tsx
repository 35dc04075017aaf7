/*
 * Draws a title as a small tab-shaped label, rounded at its top corners only, in active or
 * inactive colours. It holds no state and handles no press; the parent picks the look through
 * `isActive`, which counts as true when left out.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { Text } from './Text';
import { colors, fonts } from './theme';

type CapsuleViewProps = {
  title?: string;
  isActive?: boolean;
  upperCase?: boolean;
  style?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
};

/** A short label in the form of a tab. */
export function CapsuleView(props: CapsuleViewProps) {
  const { title, isActive = true, upperCase = false } = props;
  // A missing or empty title draws nothing, not even the padded background, so a parent may render
  // this before it has a title.
  if (!title) return null;
  return (
    <View testID={`button-${title}`} style={[styles.capsule, isActive && styles.active, props.style]}>
      <Text
        {...generateTestID(title)}
        style={[styles.title, isActive && styles.activeTitle, props.titleTextStyle]}
      >
        {upperCase ? title.toUpperCase() : title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  capsule: {
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.CAPSULE_INACTIVE_BG,
  },
  active: { backgroundColor: colors.CAPSULE_ACTIVE_BG },
  title: { ...fonts.IBMPlexSansBold(9), letterSpacing: 0.5, textAlign: 'center', color: colors.SKY_BLUE },
  activeTitle: { color: colors.CAPSULE_ACTIVE_TEXT },
});
