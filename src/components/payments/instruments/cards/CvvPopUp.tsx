/*
 * Explains in a small card what a CVV is and offers one button to dismiss it. It has no state and
 * does not hide itself.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { CardCVV } from '@/components/ui/icons/CardCVV';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

/**
 * The owner has to take the card off the screen in this callback; if it does nothing, the
 * explanation stays. The card adds no backdrop or close button, so this is its only way out.
 */
type CvvPopUpProps = { onPressOk: () => void };

export const CvvPopUp = ({ onPressOk }: CvvPopUpProps) => (
  <View style={styles.card}>
    <CardCVV resizeMode="contain" />
    <Text {...generateTestID('CVV')} role="heading" aria-level={2} style={styles.title}>
      What is CVV ?
    </Text>
    <Text {...generateTestID('CVV_INFO')} style={styles.text}>
      A CVV is the three- or four-digit number on the back of your card printed towards the right side of the
      signature strip.
    </Text>
    <Button title="OK, GOT IT" onPress={onPressOk} />
  </View>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12, paddingTop: 24, paddingHorizontal: 20 },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
});
