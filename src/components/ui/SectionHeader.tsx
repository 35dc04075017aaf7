/*
 * Passes its properties on to `SectionName`, adding a bold small text and a thin line below. The
 * caller's styles come after its own in each list, so they win where both set the same property.
 */
import { StyleSheet } from 'react-native';
import { SectionName, type SectionNameProps } from './SectionName';
import { colors, fonts } from './theme';

/** The title over a section that a thin line sets off. */
export const SectionHeader = ({ leftTextStyle, rightTextStyle, style, ...props }: SectionNameProps) => (
  <SectionName
    {...props}
    leftTextStyle={[styles.text, leftTextStyle]}
    rightTextStyle={[styles.text, rightTextStyle]}
    style={[styles.ruled, style]}
  />
);

const styles = StyleSheet.create({
  ruled: { paddingBottom: 4, borderBottomWidth: 0.5, borderBottomColor: 'rgba(2, 71, 91, 0.3)' },
  text: { ...fonts.IBMPlexSansBold(13), lineHeight: 17, color: colors.FILTER_CARD_LABEL },
});
