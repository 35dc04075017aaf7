/*
 * Shows the offers of a section, either as one large card or as a strip of smaller ones. Each
 * offer is turned into a card with its template and notch text, and a press is led through a check
 * for expiry before the offer's target is followed. Pressing the card also tells the page which
 * item was chosen; pressing its button only follows the offer.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useReader } from '@/components/shared/booking/useReader';
import { followBanner } from '@/components/shared/homePages/followBanner';
import { getOfferCtaAction, getOfferTemplate } from '@/components/shared/offers/model';
import { OfferCard } from '@/components/shared/offers/OfferCard';
import { SingleOfferCard } from '@/components/shared/offers/SingleOfferCard';
import type { Offer } from '@/components/shared/offers/types';
import { colors } from '@/components/ui/theme';
import { getNotchText, OFFER_EXPIRED } from '@/helpers/home/offers';
import { dataToRenderWithMaxCount } from '@/helpers/values';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import type { SectionCardProps } from '../types';
import { CardStrip } from './CardStrip';
import { postBannerClicked } from './events';

const cardIDs = { title: 'offerTitle', subtitle: 'offerSubTitle', coupon: 'couponCode' };
// Spelt as the tests of the operator know it.
const loneCardIDs = { notch: 'textForNotch', title: 'title', coupon: 'couponeCode' };

/** As much of a line as the only offer has room for. */
const cut = (line: Offer['title']) => ({ text: line?.text?.slice(0, 30) });

/** Offers for this user. One that has run out leads nowhere. */
export function BestOffers({ data, maxCount, onItemClick }: SectionCardProps<Offer>) {
  const { homeBannerOfferSection } = useAppCommonData();
  const { isCorporateUser, otherConsultPackages } = useConsultData();
  const reader = useReader();
  const { width } = useWindowDimensions();
  const shown = dataToRenderWithMaxCount(data, maxCount);
  // Counted after the limit is applied, so a list of five offers with a limit of one also gets the
  // large card.
  const isAlone = shown.length === 1;

  // Reached only through `followIfOpen`, so a press on an expired offer sends no banner event.
  function follow({ title, cta }: Offer) {
    postBannerClicked(reader, title?.text, { isCorporateUser, otherConsultPackages });
    const { vertical, param } = cta?.path ?? {};
    void followBanner({ type: 'REDIRECT', cta_action: getOfferCtaAction(vertical), param: param ?? '' });
  }

  const cards = shown.map((offer, index) => {
    const notch = getNotchText(offer.expired_at, offer.notch_text?.text);
    const followIfOpen = () => {
      // The offer may have ended while the page was open.
      if (getNotchText(offer.expired_at, '') !== OFFER_EXPIRED) follow(offer);
    };
    // The page is told of the press even when the offer has expired, since the expiry check comes
    // after this call.
    const press = () => {
      onItemClick?.(
        {
          ItemCountWidget: maxCount,
          ItemRank: index + 1,
          ItemTitle: offer.title?.text,
          ItemID: offer.offer_id,
        },
        'Item Selected',
      );
      followIfOpen();
    };
    // Both are components defined outside this function, so choosing between them on every render
    // does not remount the cards. Only a change between one offer and several does.
    const Card = isAlone ? SingleOfferCard : OfferCard;
    // In a strip the card takes the window width divided by 1.3: on a window 390 wide it is 300,
    // so part of the next card shows. The lone card gets no size from here; its title and subtitle
    // are cut to 30 characters and its notch keeps the last 36.
    return (
      <Card
        key={offer.offer_id ?? index}
        offer={isAlone ? { ...offer, title: cut(offer.title), subtitle: cut(offer.subtitle) } : offer}
        template={getOfferTemplate(offer.template_name, homeBannerOfferSection)}
        notch={isAlone ? notch.slice(-36) : notch}
        onPress={press}
        onPressButton={followIfOpen}
        look={{
          testID: 'button-bestOfferCard',
          textIDs: isAlone ? loneCardIDs : cardIDs,
          card: !isAlone && { width: width / 1.3, height: 135 },
          title: isAlone ? styles.largeTitle : styles.title,
          coupon: styles.coupon,
          opacity: 1,
        }}
      />
    );
  });
  // The lone card stands outside the strip, so there is nothing to drag and no scroll is reported.
  return isAlone ? cards : <CardStrip onItemClick={onItemClick}>{cards}</CardStrip>;
}

const styles = StyleSheet.create({
  title: { fontSize: 16 },
  largeTitle: { fontSize: 20, lineHeight: 26 },
  coupon: {
    paddingHorizontal: 6,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 4,
    backgroundColor: colors.WHITE,
  },
});
