import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { hasStarted } from '../offers/model';
import { OffersForYou } from '../offers/OffersForYou';
import { useOfferCards } from '../offers/useOfferCards';
import { useOffers } from '../offers/useOffers';

export function Offers() {
  const offers = useOffers();
  const cards = useOfferCards(offers.offersListCache);
  const { offersList } = offers;
  return (
    <>
      {offersList.some(hasStarted) && (
        <SectionTitleHeader title={offersList[0]?.heading || 'Offers for you'} />
      )}
      <OffersForYou {...offers} {...cards} />
    </>
  );
}
