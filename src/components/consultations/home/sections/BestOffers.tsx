import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useReader } from '@/components/shared/booking/useReader';
import { followBanner } from '@/components/shared/homePages/followBanner';
import { getOfferCtaAction, getOfferExpiryText, getOfferTemplate } from '@/components/shared/offers/model';
import { OfferCard } from '@/components/shared/offers/OfferCard';
import { SingleOfferCard } from '@/components/shared/offers/SingleOfferCard';
import type { Offer } from '@/components/shared/offers/types';
import { OFFER_EXPIRED } from '@/helpers/home/offers';
import { dataToRenderWithMaxCount } from '@/helpers/values';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import type { SectionCardProps } from '../types';
import { CardStrip } from './CardStrip';
import { postBannerClicked } from './events';

/** Offers for this user. One that has run out leads nowhere. */
export function BestOffers({ data, maxCount, onItemClick }: SectionCardProps<Offer>) {
  const navigation = useNavigation<Navigation>();
  const { homeBannerOfferSection } = useAppCommonData();
  const { isCorporateUser, otherConsultPackages, selectedConsultTabSectionType } = useConsultData();
  const reader = useReader();
  const shown = dataToRenderWithMaxCount(data, maxCount);

  function follow({ title, cta }: Offer) {
    postBannerClicked(reader, title?.text, { isCorporateUser, otherConsultPackages });
    const param = cta?.path?.param ?? '';
    const action = getOfferCtaAction(cta?.path?.vertical);
    // Such an offer would open this very page, so it leads on to the specialities.
    if (action === 'SPECIALITY_LISTING' && !param.includes('://'))
      navigation.navigate(AppRoutes.AllSpecialities, {
        isOnlineConsultMode: selectedConsultTabSectionType === 'VIDEO_CONSULT',
      });
    else void followBanner({ type: 'REDIRECT', cta_action: action, param });
  }

  const cards = shown.map((offer, index) => {
    const notch = getOfferExpiryText(offer.expired_at, offer.notch_text?.text);
    const followIfOpen = () => {
      // The offer may have ended while the page was open.
      if (getOfferExpiryText(offer.expired_at, '') !== OFFER_EXPIRED) follow(offer);
    };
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
    const Card = shown.length > 1 ? OfferCard : SingleOfferCard;
    return (
      <Card
        key={offer.offer_id ?? index}
        offer={offer}
        template={getOfferTemplate(offer.template_name, homeBannerOfferSection)}
        notch={notch}
        onPress={press}
        onPressButton={followIfOpen}
      />
    );
  });
  return shown.length > 1 ? <CardStrip onItemClick={onItemClick}>{cards}</CardStrip> : cards;
}
