/*
 * Shows one line on when an order comes, for places where no address is needed. It takes a ready
 * text from the app's common data or builds one from the delivery time in the store, and draws
 * nothing if both are empty.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { DeliveryIcon } from '@/components/ui/icons/DeliveryIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useAppCommonData } from '@/providers/AppCommonData';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { expectedDelivery } from './model';

/** When an order by prescription comes. */
export function TatCardwithoutAddress({ style }: { style?: StyleProp<ViewStyle> }) {
  const { nonCartDeliveryText } = useAppCommonData();
  const { deliveryTime } = useSelector(pharmacyHomepageSelector);
  // The ready text wins. An empty string counts as missing, so the sentence from the store's time
  // is used then.
  const text = nonCartDeliveryText || expectedDelivery(deliveryTime);
  if (!text) return null;
  return (
    <View style={[styles.card, style]}>
      <DeliveryIcon />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  text: { ...fonts.IBMPlexSansBold(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
});
