/*
 * Shows the membership part of home: the status card for a member, the offer for somebody known
 * not to be one, and nothing while the data loads. An unknown membership gives no offer.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { AppRoutes } from '@/common/routes';
import { OrvanaStatusCard } from '@/components/shared/plans/cards/OrvanaStatusCard';
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { useHome } from '../HomeContext';
import { OrvanaHomeBanner } from './OrvanaHomeBanner';

export function Membership() {
  const { isOrvanaMember } = useHome();
  const { orvanaDataLoading, isMembershipUnknown } = useSelector(orvanaMembershipSelector);
  const isOffered = isOrvanaMember === 'no' && !isMembershipUnknown;
  // The banner also tells how a purchase has ended. By then home may know the new member.
  const [wasOffered, setWasOffered] = useState(isOffered);
  // Set during render, so React renders again at once; the check on wasOffered prevents a loop. It
  // never goes back to false while mounted, which keeps the banner in place when isOffered ends
  // with a purchase.
  if (isOffered && !wasOffered) setWasOffered(true);
  if (orvanaDataLoading) return null;

  return (
    <>
      <SectionTitleHeader title="Orvana Membership and More" />
      {isOrvanaMember === 'yes' && <OrvanaStatusCard comingFrom={AppRoutes.HomeScreen} />}
      {wasOffered && <OrvanaHomeBanner comingFrom={AppRoutes.HomeScreen} isOffered={isOffered} />}
    </>
  );
}
