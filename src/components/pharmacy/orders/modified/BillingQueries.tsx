/*
 * Shows a card about questions on a bill, and a press anywhere on it opens the customer care chat.
 * The coloured words are only styled text: the whole card is the link, so its role and its test ID
 * sit on the Touchable.
 */
import { Linking, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { AppConfig } from '@/config/AppConfig';
import { generateTestID } from '@/helpers/testId';
import { CommonBugFender } from '@/platform/logging';

/**
 * Opening a link can fail, for instance when nothing on the phone handles it. The rejection is
 * caught and logged here, as the press handler waits for no result.
 */
const openChat = () =>
  void Linking.openURL(AppConfig.Configuration.MED_ORDERS_CUSTOMER_CARE_WHATSAPP_LINK).catch(
    (error: unknown) => CommonBugFender(`${AppRoutes.OrderModifiedScreen}_Linking.openURL`, error),
  );

/** Leads to the people who can explain a bill. */
export const BillingQueries = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Touchable
    {...generateTestID('button-billingQueries')}
    role="link"
    onPress={openChat}
    style={[styles.card, style]}
  >
    <Text style={styles.text}>
      In case of any queries or concerns regarding your Bill Invoice, please reach us out on WhatsApp{' '}
      <Text style={styles.link}>by clicking here</Text>
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, padding: 16 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  link: { ...fonts.IBMPlexSansSemiBold(13), color: colors.APP_YELLOW },
});
