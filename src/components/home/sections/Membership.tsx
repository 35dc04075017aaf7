import { useSelector } from 'react-redux';
import { AppRoutes } from '@/common/routes';
import { OrvanaStatusCard } from '@/components/shared/plans/cards/OrvanaStatusCard';
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { useHome } from '../HomeContext';
import { OrvanaHomeBanner } from './OrvanaHomeBanner';

const again = { isOutdated: true };

export function Membership() {
  const { isOrvanaMember, loadSubscriptionsWithBenefits, loadActiveSubscriptions } = useHome();
  const { orvanaDataLoading, isMembershipUnknown } = useSelector(orvanaMembershipSelector);
  if (orvanaDataLoading) return null;

  function greetMember() {
    void loadSubscriptionsWithBenefits(again);
    void loadActiveSubscriptions(again);
  }
  return (
    <>
      <SectionTitleHeader title="Orvana Membership and More" />
      {isOrvanaMember === 'yes' && <OrvanaStatusCard comingFrom={AppRoutes.HomeScreen} />}
      {isOrvanaMember === 'no' && !isMembershipUnknown && (
        <OrvanaHomeBanner comingFrom={AppRoutes.HomeScreen} onActivated={greetMember} />
      )}
    </>
  );
}
