/*
 * Shows a price in two layers, the full one on top and the member's price or cashback below.
 * Membership comes from the store and decides the rest: a guest gets a link to the membership
 * page, a member gets a mark that the price applies. Cashback changes the picture again, since the
 * full price is then still paid and the credits come later. The isInHeading flag alters the layout
 * and drops the explanation of credits.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { HealthCreditsHint } from '@/components/shared/plans/chooser/HealthCreditsHint';
import { InfoBlue } from '@/components/ui/icons/InfoBlue';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Tick } from '@/components/ui/icons/Tick';
import { OldPrice } from '@/components/ui/OldPrice';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { formatPrice, rupeesIfKnown } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { isOrvanaSubscribed } from '@/store/orvanaMembership/slice';
import type { MemberPrice } from '../price';
import { useMembershipPage } from './useMembershipPage';

type MemberPricesProps = {
  price: MemberPrice;
  eventSource?: string;
  /** The prices stand at the end of a heading, without the explanation of credits. */
  isInHeading?: boolean;
};

/** What everybody pays, and under it what members pay or get back. */
export function MemberPrices({ price, eventSource, isInHeading }: MemberPricesProps) {
  // Read through a selector, so the prices change on screen as soon as the store learns of a
  // membership.
  const isMember = useSelector(isOrvanaSubscribed);
  const openMembership = useMembershipPage();
  // A cashback of 0 counts as cashback too; just undefined means a direct discount.
  const hasCashback = price.cashback !== undefined;
  // The full price is struck through only when the user really pays less at once. With 500 and
  // 400, a member sees ₹500 struck and ₹400 below; a guest sees both amounts unstruck, and so does
  // a member with cashback, for whom the lower line names credits.
  const isReplaced = isMember && !hasCashback;
  const full = rupeesIfKnown(price.fullPrice);
  // Built once and placed below either bare or inside the hint, so both places show the same
  // words.
  const amount = (
    <Text style={styles.member}>
      {hasCashback ? `Upto ${formatPrice(price.cashback)} HC` : rupeesIfKnown(price.memberPrice)}
    </Text>
  );

  // The mark beside the amount tells a member which kind of price it is: a tick for cashback, the
  // logo for a lower price. With cashback a line of words follows as well. The guest's line is a
  // button that passes eventSource on, so the membership page knows where the user came from.
  return (
    <View style={[styles.prices, isInHeading && styles.inHeading]}>
      {isReplaced ? (
        <OldPrice style={[styles.full, styles.struck]}>{full}</OldPrice>
      ) : (
        <Text style={styles.full}>{full}</Text>
      )}
      <View style={[styles.row, isInHeading && styles.markFirst]}>
        {hasCashback && !isInHeading ? <HealthCreditsHint>{amount}</HealthCreditsHint> : amount}
        {isMember && (hasCashback ? <Tick style={styles.icon} /> : <OrvanaLogo style={styles.logo} />)}
      </View>
      {!isMember && (
        <Touchable
          {...generateTestID('button-forMembers')}
          accessibilityLabel="for Orvana members"
          onPress={() => openMembership({ orvanaEventSource: eventSource })}
          style={[styles.row, styles.apart]}
        >
          <Text style={styles.words}>for</Text>
          <OrvanaLogo style={styles.logo} />
          <Text style={styles.words}>members</Text>
          <InfoBlue style={styles.icon} />
        </Touchable>
      )}
      {isMember && hasCashback && (
        <View style={styles.row}>
          <Text style={styles.words}>as a</Text>
          <OrvanaLogo style={styles.logo} />
          <Text style={styles.words}>members</Text>
        </View>
      )}
    </View>
  );
}

/**
 * In a heading the block moves to the right edge, and row-reverse puts the mark before the amount,
 * so that the amounts of both lines end at the same edge.
 */
const styles = StyleSheet.create({
  prices: { alignItems: 'center', gap: 3 },
  inHeading: { alignItems: 'flex-end', marginLeft: 'auto' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  markFirst: { flexDirection: 'row-reverse' },
  // Keeps a tap here apart from one on the credits above.
  apart: { minHeight: 44 },
  full: { ...fonts.IBMPlexSansSemiBold(16), color: colors.LIGHT_BLUE },
  struck: { color: colors.BORDER_BOTTOM_COLOR },
  member: { ...fonts.IBMPlexSansSemiBold(15), color: colors.APP_YELLOW },
  // Small enough for two of these rows side by side on narrow phones.
  words: { ...fonts.IBMPlexSansMedium(11), flexShrink: 0, color: colors.SHERPA_BLUE },
  icon: { width: 12, height: 12 },
  logo: { width: 30, height: 18 },
});
