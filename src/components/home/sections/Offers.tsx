import { offersSectionTitle } from '@/components/shared/offers/model';
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { useHome } from '../HomeContext';
import { OffersForYou } from '../offers/OffersForYou';
import { useOfferCards } from '../offers/useOfferCards';

export function Offers() {
  const { offersList, offersListCache, offersListLoading } = useHome();
  const cards = useOfferCards(offersListCache);
  const title = offersSectionTitle(offersList);
  return (
    <>
      {!!title && <SectionTitleHeader title={title} />}
      <OffersForYou {...{ offersList, offersListCache, offersListLoading }} {...cards} />
    </>
  );
}
