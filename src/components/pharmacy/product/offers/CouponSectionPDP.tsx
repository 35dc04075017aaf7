/*
 * Lists the coupons for a product, the first few at once and the others behind a button. Two
 * states work side by side: whether the whole list is shown, and which coupon codes are unfolded.
 * An unfolded coupon shows its full header and its description. Without offers nothing is
 * rendered.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CouponOffer } from '@/api/coupons';
import { BlackArrowDown } from '@/components/ui/icons/BlackArrowDown';
import { BlackArrowUp } from '@/components/ui/icons/BlackArrowUp';
import { OffersIcon } from '@/components/ui/icons/OffersIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { countOf, ifKnown } from '@/helpers/text';

/**
 * Sets both how many coupons the folded list shows and how many the button counts as hidden, so
 * the two cannot drift apart.
 */
const AT_FIRST = 2;

/** The coupons for the product. */
export function CouponSectionPDP({ offersData: offers }: { offersData: readonly CouponOffer[] }) {
  const [isWhole, setIsWhole] = useState(false);
  // Holds codes and not positions, and several can be open at once. Folding the list does not
  // clear it, so a coupon opened beyond the first two is still open when the list is whole again.
  const [open, setOpen] = useState<readonly string[]>([]);
  // This return has to stay below both useState calls, as React needs the same hooks in the same
  // order on every render.
  if (!offers.length) return null;

  // Five offers leave 3 hidden; a single one gives -1, so the button asks for more than zero.
  const hidden = offers.length - AT_FIRST;
  // Builds a new array either way, because React skips the update when it is handed the same one
  // again.
  const toggle = (code: string) =>
    setOpen(open.includes(code) ? open.filter((other) => other !== code) : [...open, code]);

  // In both limits undefined means none: slice then runs to the end of the offers, and
  // numberOfLines lets the header wrap freely.
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <OffersIcon style={styles.icon} />
        <Text style={styles.text}>
          <Text style={styles.bold}>{'Save extra '}</Text>
          {`with ${countOf(offers.length, 'offer')}`}
        </Text>
      </View>
      {offers
        .slice(0, isWhole ? undefined : AT_FIRST)
        .map(({ couponCode: code = '', header, description }) => {
          const isOpen = open.includes(code);
          const Arrow = isOpen ? BlackArrowUp : BlackArrowDown;
          return (
            <View key={code}>
              <View style={styles.row}>
                <Text numberOfLines={isOpen ? undefined : 2} style={[styles.text, styles.flexible]}>
                  <Text style={styles.bold}>{ifKnown`${code}: `}</Text>
                  {header}
                </Text>
                <Touchable
                  {...generateTestID(`button-offer-${code}`)}
                  accessibilityLabel={`About ${code || 'this offer'}`}
                  aria-expanded={isOpen}
                  onPress={() => toggle(code)}
                >
                  <Arrow style={styles.arrow} />
                </Touchable>
              </View>
              {isOpen && <Text style={styles.text}>{description}</Text>}
            </View>
          );
        })}
      {hidden > 0 && (
        <Touchable
          {...generateTestID('button-allOffers')}
          aria-expanded={isWhole}
          onPress={() => setIsWhole(!isWhole)}
          style={styles.more}
        >
          <Text style={styles.link}>
            {isWhole ? 'See less offers ' : `See ${countOf(hidden, 'more offer')} `}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The flexible header takes the width the arrow leaves, which keeps a long one from pushing the
 * arrow out of the row.
 */
const styles = StyleSheet.create({
  section: {
    gap: 10,
    marginVertical: 8,
    marginHorizontal: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.D4_GRAY,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  flexible: { flex: 1 },
  icon: { width: 20, height: 20, resizeMode: 'contain' },
  arrow: { width: 14, height: 14, resizeMode: 'contain' },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  bold: fonts.IBMPlexSansBold(13),
  more: { alignSelf: 'flex-start' },
  link: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 20, color: colors.SKY_BLUE },
});
