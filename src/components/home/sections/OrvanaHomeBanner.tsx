import { useDispatch, useSelector } from 'react-redux';
import { OrvanaOfferCard } from '@/components/shared/plans/cards/OrvanaOfferCard';
import { MembershipSale } from '@/components/shared/plans/chooser/MembershipPopups';
import { banner_context } from '@/config/strings/codes';
import { orvanaMembershipSelector, setShowOrvanaPlans } from '@/store/orvanaMembership/slice';

type OrvanaHomeBannerProps = {
  /** The route on which the banner shows. */
  comingFrom: string;
  /** Without it only the news of a purchase shows. */
  isOffered?: boolean;
};

/** Offers the membership to who is no member. Other screens have it show the plans. */
export function OrvanaHomeBanner({ comingFrom, isOffered = true }: OrvanaHomeBannerProps) {
  const dispatch = useDispatch();
  const { showOrvanaPlans, membershipPlans } = useSelector(orvanaMembershipSelector);
  return (
    <>
      {isOffered && <OrvanaOfferCard comingFrom={comingFrom} />}
      <MembershipSale
        isOpen={isOffered && showOrvanaPlans}
        membershipPlans={membershipPlans}
        onClose={() => dispatch(setShowOrvanaPlans(false))}
        from={banner_context.HOME}
        source="Consult"
        orvanaEventSource="Landing Home Page banners"
        activationEventSource="Landing Home Page"
      />
    </>
  );
}
