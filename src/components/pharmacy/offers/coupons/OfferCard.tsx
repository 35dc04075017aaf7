/*
 * Draws one coupon as a card, with a panel of details that unfolds beneath it. It keeps no state
 * of its own: the two flags come in as props, every tap goes out through a callback, and the
 * parent's next render changes the arrow, the copy mark and the panel. The texts and icons are
 * worked out first, so that the markup only places them.
 */
import { StyleSheet, View } from 'react-native';
import type { CouponOffer } from '@/api/coupons';
import { CachedImage } from '@/components/ui/CachedImage';
import { HtmlText } from '@/components/ui/HtmlText';
import { CopyBlue } from '@/components/ui/icons/CopyBlue';
import { Down } from '@/components/ui/icons/Down';
import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { Up } from '@/components/ui/icons/Up';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { specialOffersScreen } from '@/config/strings/pharmacy';
import { couponThumbnailUrl } from '@/helpers/pharmacy/images';
import { generateTestID } from '@/helpers/testId';
import { filterHtmlContent } from '@/helpers/text';
import { endDateText } from './endDate';

type OfferCardProps = {
  coupon: CouponOffer;
  /** The code of this coupon is the one that was copied last. */
  isCopied: boolean;
  isOpen: boolean;
  /**
   * The parent must flip isOpen in response, since the card does not open by itself.
   */
  onToggle: () => void;
  onCopy: () => void;
  /**
   * Can be called only while the panel is open, because the link lies inside it.
   */
  onReadTerms: () => void;
};

export function OfferCard({ coupon, isCopied, isOpen, onToggle, onCopy, onReadTerms }: OfferCardProps) {
  // The default covers undefined but not null, which is why the accessibility label falls back
  // once more with ??.
  const { header = '', couponCode: code, logo } = coupon;
  // Empty when the coupon's date is missing or cannot be read, and the validity line then leaves
  // the date out.
  const end = endDateText(coupon.endDate);
  const use = code ? `Use Code -${code}` : 'Code Not Required';
  // With the code MEDS10 and an end text E this gives 'Valid till - E | Use Code -MEDS10'. Without
  // an end it is 'Use Code -MEDS10', and with neither it is 'Code Not Required'.
  const validity = end ? `Valid till - ${end} | ${use}` : use;
  const Arrow = isOpen ? Up : Down;
  // The tick is visible only, so the button's accessibility label adds ', copied' to say the same.
  const CopyMark = isCopied ? GreenTickIcon : CopyBlue;
  // The trailing space also separates this from the header in the accessibility label, which tells
  // apart the otherwise equal buttons of several cards.
  const more = isOpen ? 'Know Less ' : 'Know More ';
  // The panel is a sibling of the styled card, so it appears below the card and not within it. It
  // is mounted only while open, so the HTML in knowMore is filtered and laid out only then. A
  // coupon without a code gets no copy button.
  return (
    <View>
      <View style={styles.card}>
        <View style={styles.row}>
          <CachedImage
            source={{ uri: logo ? couponThumbnailUrl(logo) : '' }}
            resizeMode="contain"
            style={styles.logo}
          />
          <Text style={styles.header}>{header}</Text>
        </View>
        <Text style={styles.text}>{validity}</Text>
        <View style={[styles.row, styles.actions]}>
          <Touchable
            {...generateTestID('button-arrowDownUp')}
            accessibilityLabel={`${more}${header ?? ''}`}
            aria-expanded={isOpen}
            onPress={onToggle}
            style={styles.action}
          >
            <Text style={styles.link}>{more}</Text>
            <Arrow style={styles.icon} />
          </Touchable>
          {!!code && (
            <Touchable
              {...generateTestID('button-copyCode')}
              accessibilityLabel={isCopied ? `Copy Code ${code}, copied` : `Copy Code ${code}`}
              onPress={onCopy}
              style={styles.action}
            >
              <CopyMark resizeMode="contain" style={styles.icon} />
              <Text style={styles.link}>Copy Code</Text>
            </Touchable>
          )}
        </View>
      </View>
      {isOpen && (
        <View style={styles.panel}>
          <Text style={styles.title}>{specialOffersScreen.couponKnowMore}</Text>
          <HtmlText html={filterHtmlContent(coupon.knowMore)} />
          <Touchable {...generateTestID('buttonReadT&C')} onPress={onReadTerms}>
            <Text style={styles.terms}>{specialOffersScreen.readTermsAndConditions}</Text>
          </Touchable>
        </View>
      )}
    </View>
  );
}

/**
 * The header's flex of 1 gives it the width left beside the 70-point logo, so a long header wraps
 * there and does not run out of the card.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 8, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { width: 70, height: 70 },
  header: { ...fonts.IBMPlexSansSemiBold(15), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.TEXT_LIGHT_BLUE },
  actions: { justifyContent: 'space-between' },
  action: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 4 },
  link: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 18, color: colors.SKY_BLUE },
  icon: { width: 16, height: 16 },
  panel: { gap: 8, padding: 12 },
  title: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  terms: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 18,
    textDecorationLine: 'underline',
    color: colors.SKY_BLUE,
  },
});
