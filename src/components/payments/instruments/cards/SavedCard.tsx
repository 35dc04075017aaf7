/*
 * Shows one saved card as a row with its brand, label, holder and any outage, offer or expiry
 * note. The parent keeps the selected token, so several cards can share one selection; a press
 * only reports the card. When the tokens match and the card can be used, CvvAndPay appears under
 * the row, and its code goes to the parent together with the card and the offer.
 */
import { StyleSheet, View } from 'react-native';
import type { MethodOffer, PaymentMethod, StoredCard } from '@/components/shared/payment/types';
import { Expired } from '@/components/ui/icons/Expired';
import { RadioButtonIcon } from '@/components/ui/icons/RadioButtonIcon';
import { RadioButtonUnselectedIcon } from '@/components/ui/icons/RadioButtonUnselectedIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { OUTAGE_STATUS } from '@/config/tables/paymentMethods';
import { hideSectionForUxCam } from '@/helpers/sessionRecording';
import { generateTestID } from '@/helpers/testId';
import { OutagePrompt } from '../../pay/page/OutagePrompt';
import type { PayByCard } from '../../sections';
import { BrandLogo } from './BrandLogo';
import { CvvAndPay } from './CvvAndPay';
import { OfferLine } from './OfferLine';
import { amountAfter, cardLabel, isExpired, savedCardOffer, type CardToPayWith } from './savedCard';

type SavedCardProps = {
  /**
   * Besides the stored card this carries its outage, which decides whether the row can be pressed.
   */
  cardInfo: CardToPayWith;
  /** Where the logos of the brands are. */
  cardTypes: PaymentMethod[];
  /** At most one card of a page is open; the page keeps which. */
  selectedCardToken: string;
  /**
   * Reports every press, also on the card that is open already; whether that closes it is up to
   * the parent.
   */
  onPressSavedCard: (card: StoredCard) => void;
  onPressSavedCardPayNow: PayByCard;
  bestOffer?: MethodOffer | null;
  /**
   * The amount before the offer. The button shows what amountAfter makes of it.
   */
  amount: number;
  /**
   * Leaves out the line under the row, for instance when the card stands alone.
   */
  skipBorder?: boolean;
};

/** A saved card. Selected, it takes its security code and pays. */
export function SavedCard(props: SavedCardProps) {
  const { cardInfo, cardTypes, bestOffer, amount, skipBorder } = props;
  const { card_token, card_brand, name_on_card, outage } = cardInfo;
  const hasExpired = isExpired(cardInfo);
  // Only DOWN blocks a card. With any other outage status it stays usable, though the prompt is
  // shown.
  const isDown = outage === OUTAGE_STATUS.DOWN;
  const isUsable = !hasExpired && !isDown;
  // All three conditions are needed. Without a token two cards lacking one could not be told
  // apart, and '' from the parent means that none is open. Since isUsable counts too, a card that
  // goes down while open closes, and the typed code is lost with CvvAndPay.
  const isSelected = isUsable && !!card_token && card_token === props.selectedCardToken;
  const label = cardLabel(cardInfo);

  // An expired card fades only its label and holder, so the note about the expiry stays readable,
  // while a card that is down fades as a whole. The offer line gives way to any outage. CvvAndPay
  // stands outside the Touchable, so a tap on its input does not count as a press on the row and
  // close it.
  return (
    <View style={[!skipBorder && styles.ruled, isDown && styles.down]}>
      <Touchable
        {...generateTestID('button-savedCard')}
        aria-expanded={isSelected}
        disabled={!isUsable}
        opacity={0.5}
        onPress={() => props.onPressSavedCard(cardInfo)}
        style={styles.row}
      >
        <BrandLogo cardTypes={cardTypes} brand={card_brand} />
        <View style={styles.facts}>
          <View ref={hideSectionForUxCam} style={hasExpired && styles.expired}>
            <Text {...generateTestID('cardInfo')} style={styles.label}>
              {label}
            </Text>
            {!!name_on_card?.trim() && <Text style={styles.holder}>{name_on_card}</Text>}
          </View>
          <OutagePrompt outageStatus={outage} />
          {bestOffer && !outage && <OfferLine text={savedCardOffer(bestOffer)} />}
          {hasExpired && (
            <View style={styles.note}>
              <Expired style={styles.noteIcon} />
              <Text {...generateTestID('This Card is Expired')} style={styles.noteText}>
                {'This Card is Expired '}
              </Text>
            </View>
          )}
        </View>
        {isSelected ? <RadioButtonIcon /> : <RadioButtonUnselectedIcon />}
      </Touchable>
      {isSelected && (
        <CvvAndPay
          amount={amountAfter(bestOffer, amount)}
          onPay={(cvv) => props.onPressSavedCardPayNow(cardInfo, cvv, bestOffer, false)}
        />
      )}
    </View>
  );
}

/**
 * The border belongs to the outer view, so for an open card the line falls below the code and the
 * button, not between them and the row.
 */
const styles = StyleSheet.create({
  ruled: { borderBottomWidth: 1, borderBottomColor: colors.D4_GRAY },
  down: { opacity: 0.5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, padding: 12 },
  facts: { flex: 1, gap: 4 },
  expired: { opacity: 0.4 },
  label: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  holder: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  note: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  noteIcon: { width: 16, height: 16 },
  noteText: { ...fonts.IBMPlexSansMedium(12), lineHeight: 16, color: colors.FAILURE_STATUS_TEXT },
});
