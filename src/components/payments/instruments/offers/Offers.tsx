/*
 * Lists the offers on a payment, folded to the first one until the user asks for more. Local state
 * decides how many rows are drawn, and presses on the terms go through OfferRow to the parent's
 * callback.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DownArrow } from '@/components/ui/icons/DownArrow';
import { OffersIcon } from '@/components/ui/icons/OffersIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { payment } from '@/config/strings/payments';
import { postShowAllOffersEvent } from '../instrumentEvents';
import { PaymentSection } from '../PaymentSection';
import type { OffersProps } from '../../sections';
import { OfferRow } from './OfferRow';

/** What banks and wallets give on this payment. */
export function Offers({ offers, onPressTnC }: OffersProps) {
  // The hook has to stay above the early return, since React needs the same hooks on every render
  // even when the list turns from empty to filled.
  const [isUnfolded, unfold] = useState(false);
  if (!offers.length) return null;

  const toggle = () => {
    // The event is posted on unfolding and not on folding, so it counts how often the offers were
    // opened.
    if (!isUnfolded) postShowAllOffersEvent();
    unfold(!isUnfolded);
  };
  const label = isUnfolded ? payment.showLess : payment.showAllOffers;

  // Folded, slice(0, 1) leaves one row, and with a single offer there is no toggle because nothing
  // is hidden. The index 0 marks the first row, which goes without a line above it.
  return (
    <PaymentSection title="BANK OFFERS" icon={<OffersIcon />}>
      {(isUnfolded ? offers : offers.slice(0, 1)).map((offer, index) => (
        <OfferRow key={offer.offer_id} offer={offer} isFirst={!index} onPressTnC={onPressTnC} />
      ))}
      {offers.length > 1 && (
        <Touchable aria-expanded={isUnfolded} onPress={toggle} style={styles.toggle}>
          <Text style={styles.label}>{label}</Text>
          <DownArrow style={[styles.arrow, isUnfolded && styles.turned]} />
        </Touchable>
      )}
    </PaymentSection>
  );
}

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 16,
  },
  label: { ...fonts.IBMPlexSansBold(12), lineHeight: 16, color: colors.SKY_BLUE },
  arrow: { width: 18, height: 18 },
  turned: { transform: [{ rotate: '180deg' }] },
});
