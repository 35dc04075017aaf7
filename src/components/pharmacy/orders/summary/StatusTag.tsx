/*
 * Draws a short word centred in a coloured box. The caller fixes the width and height, so the box
 * does not grow with the text and the font size has to suit it.
 */
import { StyleSheet, View, type ColorValue } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type StatusTagProps = { txt: string; height: number; width: number; fontsize: number; color: ColorValue };

export const StatusTag = ({ txt, height, width, fontsize, color }: StatusTagProps) => (
  <View style={[styles.tag, { height, width, backgroundColor: color }]}>
    <Text style={[fonts.IBMPlexSansMedium(fontsize), styles.word]}>{txt}</Text>
  </View>
);

const styles = StyleSheet.create({
  tag: { alignItems: 'center', justifyContent: 'center', borderRadius: 2 },
  word: { color: colors.HEX_WHITE },
});
