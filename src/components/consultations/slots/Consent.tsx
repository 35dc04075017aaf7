/*
 * Renders one sentence of consent with three links inside it. The addresses come from the app's
 * configuration, and a tap on a link opens its address in the app's own web view screen.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';

/** The terms to which the user agrees by going on, with links to them. */
export function Consent() {
  const navigation = useNavigation<Navigation>();
  const { VELORA_TERMS_CONDITIONS, VELORA_PRIVACY_POLICY, VELORA_REFUND_POLICY } = AppConfig.Configuration;
  // Gives back a Text to be nested in the Text of the sentence, so that the links wrap with the
  // words around them; a View or a button would break the line. The address is bound here, so
  // every link shares one handler shape.
  const link = (title: string, url: string) => (
    <Text
      role="link"
      onPress={() => navigation.navigate(AppRoutes.CommonWebView, { url, isGoBack: true })}
      style={styles.link}
    >
      {title}
    </Text>
  );
  return (
    <Text style={styles.text}>
      By proceeding, I agree that I have read and understood the{' '}
      {link('Terms & Conditions', VELORA_TERMS_CONDITIONS)} of usage of Velorahub,{' '}
      {link('Privacy policy', VELORA_PRIVACY_POLICY)}, {link('Refund Policy', VELORA_REFUND_POLICY)} and
      consent to the same.
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    ...fonts.IBMPlexSansMedium(11),
    lineHeight: 18,
    textAlign: 'center',
    color: colors.TEXT_LIGHT_BLUE,
  },
  link: { ...fonts.IBMPlexSansSemiBold(11), color: colors.APP_GREEN },
});
