/*
 * Shows a centred line with a confetti icon that announces free delivery, or nothing. Whether
 * delivery is free is for the caller to work out; no amount is looked at here.
 */
import { StyleSheet, View } from 'react-native';
import { ConfettiFreeDelivery } from '@/components/ui/icons/ConfettiFreeDelivery';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';

type FreeDeliveryMessageProps = { isFreeDelivery: boolean };

/**
 * The flag has to be a real boolean: false renders nothing, but a 0 would be returned as it is,
 * and React Native can't render a number outside a Text.
 */
export const FreeDeliveryMessage = ({ isFreeDelivery }: FreeDeliveryMessageProps) =>
  isFreeDelivery && (
    <View style={styles.row}>
      <ConfettiFreeDelivery style={styles.icon} />
      <Text style={styles.text}>{pharmacyStrings.freeDeliveryMessage}</Text>
    </View>
  );

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 16,
  },
  icon: { width: 24, height: 24 },
  text: { ...fonts.IBMPlexSansSemiBold(13), flexShrink: 1, color: colors.APP_GREEN },
});
