import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

export const Bullet = ({ children }: { children: string }) => (
  <Text style={styles.text}>{`●  ${children}`}</Text>
);

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 20, color: colors.SHERPA_BLUE },
});
