/*
 * Draws a title as a second-level heading in a padded-off block of its own. `style` adjusts only
 * the surrounding block; the look of the words is fixed here.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from './Text';
import { colors, getTextStyle } from './theme';

type SectionTitleHeaderProps = { title: string; style?: StyleProp<ViewStyle> };

/** The title over a section of a page. */
export const SectionTitleHeader = ({ title, style }: SectionTitleHeaderProps) => (
  <View style={[styles.container, style]}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  container: { marginTop: 16, marginHorizontal: 20 },
  title: getTextStyle('B', 16, colors.LIGHT_BLUE, 1, 20),
});
