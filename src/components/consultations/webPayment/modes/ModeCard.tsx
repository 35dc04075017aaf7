/*
 * Draws one way to pay as a card with icon and name that can be tapped anywhere.
 */
import { StyleSheet } from 'react-native';
import type { PaymentOption } from '@/api/payments';
import { CachedImage } from '@/components/ui/CachedImage';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

/**
 * Leaves the choice to the caller: onPress gets no argument, so the caller binds the mode. All
 * cards share one test ID and differ by their label.
 */
export const ModeCard = ({ mode, onPress }: { mode: PaymentOption; onPress: () => void }) => (
  <Touchable
    {...generateTestID('button-paymentOptions')}
    accessibilityLabel={mode.name}
    onPress={onPress}
    style={styles.card}
  >
    <CachedImage source={{ uri: mode.imageUrl }} style={styles.icon} />
    <Text style={styles.name}>{mode.name}</Text>
  </Touchable>
);

/**
 * The name takes the width beside the icon, so a long one wraps inside the card.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  icon: { width: 30, height: 30 },
  name: { ...fonts.IBMPlexSansSemiBold(14), flex: 1, lineHeight: 19, color: colors.SHERPA_BLUE },
});
