/*
 * Draws a fixed closing block of a slogan, a line with a heart in it and the pharmacy's logo,
 * without props or state.
 */
import { StyleSheet, View } from 'react-native';
import { Love } from '@/components/ui/icons/Love';
import { VeloraPharmacyIcon } from '@/components/ui/icons/VeloraPharmacyIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/** Closes the page. */
export const Footer = () => (
  <View style={styles.footer}>
    <Text style={styles.words}>{'Live\nHealthy'}</Text>
    <View style={styles.row}>
      <Text style={styles.line}>Crafted with </Text>
      <Love style={styles.heart} />
      <Text style={styles.line}> in India</Text>
    </View>
    <Text style={styles.line}>Powered by</Text>
    <VeloraPharmacyIcon size="lg" resizeMode="contain" />
  </View>
);

/**
 * The heart is a separate item in the row between two texts, so the spaces inside those strings
 * are what keeps it apart from the words.
 */
const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: 8, paddingTop: 24 },
  words: { ...fonts.IBMPlexSansBold(40), lineHeight: 46, textAlign: 'center', color: colors.DARK_GRAY },
  row: { flexDirection: 'row', alignItems: 'center', opacity: 0.6 },
  line: { ...fonts.IBMPlexSansRegular(14), color: colors.SHERPA_BLUE },
  heart: { width: 14, height: 14 },
});
