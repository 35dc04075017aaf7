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
  if (orvanaDataLoading) return null;

  return (
    <>
      <SectionTitleHeader title="Orvana Membership and More" />
      {isOrvanaMember === 'yes' && <OrvanaStatusCard comingFrom={AppRoutes.HomeScreen} />}
      {isOrvanaMember === 'no' && !isMembershipUnknown && (
        <OrvanaHomeBanner comingFrom={AppRoutes.HomeScreen} />
      )}
    </>
  );
}
