/*
 * Lists coupons as cards, shortened until the user expands the list, and holds the state that the
 * cards do not: which are open, which code was copied last and whose terms are being read. The
 * cards report taps through callbacks, and a single popup serves them all.
 */
import { xor } from 'es-toolkit/array/xor';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CouponOffer } from '@/api/coupons';
import { Down } from '@/components/ui/icons/Down';
import { Up } from '@/components/ui/icons/Up';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { copyText } from '@/platform/clipboard';
import { OfferCard } from './OfferCard';
import { TermsPopup } from './TermsPopup';

/**
 * Both the length of the short list and the threshold for the button: two coupons show no button,
 * while five show two cards and 'VIEW ALL (5) OFFERS'.
 */
const FEW = 2;

/** The coupons of the pharmacy: some at first, and all of them on a tap. */
export function CouponsSection({ offersdata: coupons }: { offersdata: readonly CouponOffer[] }) {
  const [showsAll, setShowsAll] = useState(false);
  /** The places of the coupons whose details are open, also while those coupons are not shown. */
  const [opened, setOpened] = useState<readonly number[]>([]);
  // Holds a code and not a place, so copying another code moves the mark to that card.
  const [copied, setCopied] = useState('');
  // Undefined means that the popup is closed. The check below is against undefined, so a coupon
  // without terms still opens it.
  const [terms, setTerms] = useState<string>();
  const Arrow = showsAll ? Up : Down;

  // The mark waits for copyText to report success; after a failed copy the former mark stays.
  async function copy(code: string) {
    if (await copyText(code)) setCopied(code);
  }

  // xor adds an absent place and removes a present one: [0, 2] with 2 becomes [0], and with 1
  // becomes [0, 2, 1]. Places identify the cards, so they hold good only while the coupons keep
  // their order.
  return (
    <View style={styles.section}>
      {coupons.slice(0, showsAll ? undefined : FEW).map((coupon, index) => (
        <OfferCard
          key={index}
          coupon={coupon}
          isCopied={coupon.couponCode === copied}
          isOpen={opened.includes(index)}
          onToggle={() => setOpened(xor(opened, [index]))}
          onCopy={() => void copy(coupon.couponCode ?? '')}
          onReadTerms={() => setTerms(coupon.terms ?? '')}
        />
      ))}
      {coupons.length > FEW && (
        <Touchable
          {...generateTestID('button-viewAllOffers')}
          aria-expanded={showsAll}
          onPress={() => setShowsAll(!showsAll)}
          style={styles.all}
        >
          <Text style={styles.text}>{showsAll ? 'VIEW LESS ' : `VIEW ALL (${coupons.length}) OFFERS `}</Text>
          <Arrow style={styles.arrow} />
        </Touchable>
      )}
      {terms !== undefined && <TermsPopup terms={terms} onClose={() => setTerms(undefined)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, margin: 20 },
  all: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: 4 },
  text: { ...fonts.IBMPlexSansBold(13), lineHeight: 20, color: colors.APP_YELLOW },
  arrow: { width: 18, height: 18 },
});
