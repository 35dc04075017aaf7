/*
 * Shows a fixed question with a chat line and the WhatsApp icon centred beneath it. It takes no
 * properties, so it looks the same for every order.
 */
import { StyleSheet, View } from 'react-native';
import { WhatsAppIcon } from '@/components/ui/icons/WhatsAppIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { orders } from '@/config/strings/pharmacyOrders';

export const ChatWithUsSection = () => (
  <View style={styles.section}>
    <Text style={styles.question}>{orders.is_there_some_problem}</Text>
    <View style={styles.row}>
      <Text style={styles.chat}>{orders.chat_with_us}</Text>
      <WhatsAppIcon style={styles.icon} />
    </View>
  </View>
);

/**
 * The icon is 20 high, the same as the line height of `chat`, so it does not make the row taller.
 */
const styles = StyleSheet.create({
  section: { alignItems: 'center', gap: 4, marginTop: 14, marginHorizontal: 20 },
  question: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  chat: { ...fonts.IBMPlexSansBold(14), lineHeight: 20, color: colors.TANGERINE_YELLOW },
  icon: { width: 20, height: 20 },
});
