import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from './Text';
import { colors, fonts } from './theme';

type SectionHeaderComponentProps = {
  sectionTitle: string;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

/** A plain title over a section, as the doctor search and the offers of the pharmacy have it. */
export const SectionHeaderComponent = ({ sectionTitle, style, titleStyle }: SectionHeaderComponentProps) => (
  <View style={[styles.area, style]}>
    <Text role="heading" aria-level={2} style={titleStyle ?? styles.title}>
      {sectionTitle}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  area: { marginHorizontal: 20, marginTop: 24, marginBottom: 16 },
  title: { ...fonts.IBMPlexSansMedium(15), color: colors.INPUT_TEXT },
});
