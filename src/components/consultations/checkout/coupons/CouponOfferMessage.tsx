/*
 * Shows a line such as "Apply CODE to get ..." for the first offer whose vertical matches the
 * given line of business, and nothing if there is no such offer or it has no coupon code.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Offer } from '@/components/shared/offers/types';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import { useAppCommonData } from '@/providers/AppCommonData';

/** Lines of business that the back end's offers misspell. */
const otherSpellings: Record<string, string | undefined> = { consultation: 'consulation' };

/** Points to the coupon of the user's first offer for a line of business. */
export function CouponOfferMessage({ movedFrom }: { movedFrom: string }) {
  const { offersList } = useAppCommonData();
  // The offer is looked up once, on mount; a later change of offersList does not alter the line.
  const [offer] = useState(() =>
    (offersList as Offer[]).find(({ cta }) => {
      // Only the offer's side is lowercased, so movedFrom must come in lower case. For
      // "consultation", an offer with "Consulation" matches through the second spelling.
      const vertical = cta?.path?.vertical?.toLowerCase();
      return vertical === movedFrom || vertical === otherSpellings[movedFrom];
    }),
  );
  if (!offer?.coupon_code) return null;
  return (
    <Text {...generateTestID('couponOffer')} style={styles.band}>
      Apply <Text style={styles.code}>{offer.coupon_code} </Text>
      {offer.title?.text && `to get ${offer.title.text}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  band: {
    ...fonts.IBMPlexSansRegular(12),
    lineHeight: 17,
    marginBottom: 10,
    padding: 6,
    borderRadius: 5,
    overflow: 'hidden',
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.APP_OFF_BACKGROUND,
  },
  code: fonts.IBMPlexSansMedium(12),
});
