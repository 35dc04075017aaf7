/*
 * Draws one offer in the list with its logo, title, description and a link to its terms. Pressing
 * the link reports the event and then hands the whole offer to the parent, which decides how the
 * terms are shown.
 */
import { StyleSheet, View } from 'react-native';
import type { Offer } from '@/components/shared/payment/types';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { payment } from '@/config/strings/payments';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import type { OffersProps } from '../../sections';
import { postShowTnCOffer } from '../instrumentEvents';
import { OfferLogo } from './OfferLogo';

/**
 * The callback's type is taken from the section's own props, so the two can't drift apart.
 */
type OfferRowProps = { offer: Offer; isFirst: boolean; onPressTnC: OffersProps['onPressTnC'] };

export function OfferRow({ offer, isFirst, onPressTnC }: OfferRowProps) {
  const { title, description, sponsored_by } = offer.offer_description ?? {};

  // The event needs just the two texts, while the parent gets the full offer because the terms are
  // not read here.
  const showTerms = () => {
    postShowTnCOffer(description, title);
    onPressTnC(offer);
  };

  // The rule is drawn above a row and left out for the first, so lines appear between rows and not
  // at the top. The link's label includes the title, as in 'T&C Apply: Ten off', so that screen
  // readers can tell equal links apart.
  return (
    <View style={[styles.row, !isFirst && styles.ruled]}>
      <OfferLogo sponsor={sponsored_by} size={18} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text style={styles.title}>{title}</Text>
          <Touchable
            {...generateTestID(payment.TnCApply)}
            accessibilityLabel={`${payment.TnCApply}${ifKnown`: ${title}`}`}
            onPress={showTerms}
          >
            <Text style={styles.link}>{payment.TnCApply}</Text>
          </Touchable>
        </View>
        <Text style={styles.text}>{description}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, padding: 12 },
  ruled: { borderTopWidth: 1, borderTopColor: colors.D4_GRAY },
  texts: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  title: { ...fonts.IBMPlexSansSemiBold(13), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  link: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SKY_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.TEXT_LIGHT_BLUE },
});
