/*
 * Shows a sentence about the help ticket of one order, with a button that opens a WhatsApp chat on
 * it. A press builds the first message from the order's type and id, picks one of two numbers from
 * the settings and leaves it to openChat to form the address. If the chat cannot be opened, the
 * screen stays as it is.
 */
import { Linking, StyleSheet, View } from 'react-native';
import { Separator } from '@/components/ui/Separator';
import { WhatsappIcon } from '@/components/ui/icons/WhatsAppIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { settings } from '@/config/settings';
import { withQuery } from '@/helpers/links';
import { generateTestID } from '@/helpers/testId';
import { target } from '@/platform/os';

type PreviousQueryProps = { query: { orderType?: string | null; orderId?: string | number | null } };

/**
 * Browsers get the web address of the service, other platforms the scheme of the installed app.
 */
const CHAT = target === 'web' ? 'https://api.whatsapp.com/send/' : 'whatsapp://send';

/**
 * The number must come without its country code, since 91 is put before it: 12345 becomes 9112345.
 */
async function openChat(text: string, number: string) {
  const address = withQuery(CHAT, { text, phone: `91${number}` });
  // Resolves without opening anything when the device has no handler for the address.
  if (await Linking.canOpenURL(address)) await Linking.openURL(address);
}

/** Leads to a chat about the enquiry that concerns an order. */
export function PreviousQuery({ query: { orderType, orderId } }: PreviousQueryProps) {
  // Whatever is not CONSULT, a missing type included, is called an order and goes to the
  // pharmacy's number.
  const isConsult = orderType === 'CONSULT';
  const kind = isConsult ? 'Appointment' : 'Order';
  const { consultWhatsapp, pharmacyWhatsapp } = settings.phones;
  // The catch swallows a rejection from either Linking call, so the press handler can drop the
  // promise. For CONSULT and id 55 the message ends in "Appointment ID - 55"; without an id
  // nothing follows the dash.
  const ask = () =>
    openChat(
      `I want to know the status of my Help_Ticket regarding ${kind} ID - ${orderId ?? ''}`,
      isConsult ? consultWhatsapp : pharmacyWhatsapp,
    ).catch(() => {});
  return (
    <View>
      <View style={styles.row}>
        <Text style={styles.text}>
          {`To know the status of the Help Ticket for your ${kind} #${orderId ?? ''}`}
        </Text>
        <Touchable {...generateTestID('CHAT WITH US')} onPress={() => void ask()} style={styles.button}>
          <WhatsappIcon style={styles.icon} resizeMode="contain" />
          <Text style={styles.title}>CHAT WITH US</Text>
        </Touchable>
      </View>
      <Separator />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    backgroundColor: colors.LIGHT_BLUE_BG,
  },
  text: { ...fonts.IBMPlexSansMedium(12), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: colors.WHITE,
  },
  icon: { width: 18, height: 18 },
  title: { ...fonts.IBMPlexSansBold(12), color: colors.APP_YELLOW },
});
