import { useSelector } from 'react-redux';
import { AppRoutes } from '@/common/routes';
import { OrvanaOfferCard } from '@/components/shared/plans/cards/OrvanaOfferCard';
import { OrvanaStatusCard } from '@/components/shared/plans/cards/OrvanaStatusCard';
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { Separator } from '@/components/ui/Separator';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';

/** The user's membership, or an offer of one; nothing if it could not be asked whether they are a member. */
export function Membership({ isOrvanaMember }: { isOrvanaMember: boolean | undefined }) {
  const { isMembershipUnknown } = useSelector(orvanaMembershipSelector);
  if (isOrvanaMember === undefined || (!isOrvanaMember && isMembershipUnknown)) return null;
  const Card = isOrvanaMember ? OrvanaStatusCard : OrvanaOfferCard;
  return (
    <>
      <SectionTitleHeader title="Orvana Membership and More" />
      <Separator />
      <Card comingFrom={AppRoutes.Medicine} />
    </>
  );
}
