/*
 * Draws the upper-case okay button that ends both the failure popup and the success notice.
 */
import { StyleSheet, type ColorValue } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';

type OkayLinkProps = { onPress: () => void; color?: ColorValue };

/**
 * The colour comes last in the style array so that it wins. The success notice passes white, the
 * failure popup keeps the yellow default.
 */
export const OkayLink = ({ onPress, color = colors.APP_YELLOW }: OkayLinkProps) => (
  <Touchable {...generateTestID('button-okay')} onPress={onPress}>
    <Text style={[styles.text, { color }]}>{common.okay.toUpperCase()}</Text>
  </Touchable>
);

const styles = StyleSheet.create({ text: { ...fonts.IBMPlexSansBold(14), lineHeight: 24 } });
