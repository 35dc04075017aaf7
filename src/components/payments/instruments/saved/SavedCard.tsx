/*
 * Shows a saved card with its picture, a short label and the holder's name, where an empty name
 * becomes 'User'. With a delete handler it also offers a button, which reads the same label aloud
 * so that several cards can be told apart. Label and name sit in one view whose ref goes to the
 * session recording helper, so further card details belong inside that view.
 */
import { StyleSheet, View } from 'react-native';
import { DeleteBlack } from '@/components/ui/icons/DeleteBlack';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { settings } from '@/config/settings';
import { getCardImage } from '@/helpers/payments/paymentOffers';
import { hideSectionForUxCam } from '@/helpers/sessionRecording';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { WalletIcon } from '../WalletIcon';
import type { ManagedCard } from './accounts';

type SavedCardProps = {
  cardInfo: ManagedCard;
  /** Without it the card only shows, as where its deletion is confirmed. */
  onPressDeleteCard?: () => void;
};

export function SavedCard({ cardInfo, onPressDeleteCard }: SavedCardProps) {
  // Where no picture is found, no address is built, and the icon does not get a path without a
  // file name.
  const picture = getCardImage(cardInfo.card_brand);
  const { card_number, card_issuer, card_type } = cardInfo;
  // The last seven characters are taken, separators included: 'XXXX-1234' gives 'XX-1234'. A
  // missing issuer or type counts as empty text, so one alone can still be shown.
  const label = `${ifKnown`${card_number?.slice(-7)} • `}${ifKnown`${(card_issuer ?? '') + (card_type ?? '')} `}Card`;
  return (
    <View style={styles.row}>
      <WalletIcon imageUrl={picture && `${settings.hosts.assets}/images/payments/${picture}`} />
      <View ref={hideSectionForUxCam} style={styles.fill}>
        <Text {...generateTestID('cardInfo')} style={styles.label}>
          {label}
        </Text>
        <Text {...generateTestID('cardHolder')} style={styles.holder}>
          {cardInfo.name_on_card || 'User'}
        </Text>
      </View>
      {onPressDeleteCard && (
        <Touchable
          {...generateTestID('button-deleteCard')}
          accessibilityLabel={`Delete the card ${label}`}
          onPress={onPressDeleteCard}
        >
          <DeleteBlack />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    padding: 16,
  },
  fill: { flex: 1, minWidth: 110, gap: 2 },
  label: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  holder: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
});
