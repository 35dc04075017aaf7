/*
 * Shows a card with the WhatsApp number for health records and opens a chat with that number on a
 * tap. The link and the number are fixed when the module loads; a tap first tells the caller and
 * then opens the link.
 */
import { Linking, StyleSheet } from 'react-native';
import { WhatsAppIcon } from '@/components/ui/icons/WhatsAppIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { settings } from '@/config/settings';
import { withQuery } from '@/helpers/links';
import { generateTestID } from '@/helpers/testId';
import { showAlert } from '@/platform/alerts';
import { target } from '@/platform/os';

const { recordsWhatsapp: number } = settings.phones;
const TEXT = 'Now upload your health record from Whatsapp';

/**
 * Android gets the app's own scheme, every other target the web address. The number is written
 * differently in each: with a plus sign and a space in the first, as bare digits in the second.
 */
const chat =
  target === 'android'
    ? withQuery('whatsapp://send', { text: '', phone: `+91 ${number}` })
    : withQuery('https://api.whatsapp.com/send/', { text: '', phone: `91${number}` });

/** Opens the chat to which health records can be sent. */
export const WhatsAppBanner = ({ onPress }: { onPress: () => void }) => (
  <Touchable
    {...generateTestID('button-whatsApp')}
    accessibilityLabel={`${TEXT} +91 ${number}`}
    onPress={() => {
      // Runs before the link is tried, so the caller hears of the tap even when opening fails.
      onPress();
      // openURL rejects when nothing can open the link; the catch turns that into an alert.
      Linking.openURL(chat).catch(() => showAlert('Make sure WhatsApp installed on your device'));
    }}
    style={styles.banner}
  >
    <WhatsAppIcon style={styles.icon} resizeMode="contain" />
    <Text {...generateTestID(TEXT)} style={styles.text}>
      {TEXT}
      <Text style={styles.number}>{` +91 ${number}`}</Text>
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  banner: { ...viewStyles.cardViewStyle, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  icon: { width: 28, height: 28 },
  text: { ...fonts.IBMPlexSansMedium(13), flex: 1, lineHeight: 19, color: colors.SHERPA_BLUE },
  number: { ...fonts.IBMPlexSansSemiBold(13), color: colors.SHERPA_BLUE },
});
