/*
 * Chooses the one popup that lies over a membership's page from the kind of `shown`. The parent
 * owns that state: a popup closes by calling show with nothing, and consent moves on by showing
 * the questionnaire in its own place. The answers go to useQuestionnaire, which gets the same
 * close function to call once they are accepted.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { VaraConnectPopup } from '@/components/shared/plans/VaraConnectPopup';
import { Vara_values } from '@/config/strings/bankMembership';
import type { BenefitPopup } from './benefits/useBenefitAction';
import { useQuestionnaire } from './benefits/useQuestionnaire';
import { AvailNowPopup } from './popups/AvailNowPopup';
import { DiabeticQuestionairePopup } from './popups/DiabeticQuestionairePopup';
import { BENEFIT_COUPON, OrvanaBenefitCouponDialog } from './popups/OrvanaBenefitCouponDialog';
import { UserConstentPopup } from './popups/UserConstentPopup';

const { ADVANCE_DIABETES_QUESTIONAIRE: questionnaire, DIABETES_CONSENT: consent } = Vara_values;

/**
 * Adds two kinds to those that a benefit opens: the questionnaire, reached from the consent popup,
 * and the unlock popup, which carries the amount and plan name for its text.
 */
export type Popup =
  BenefitPopup | { kind: 'questionnaire' } | { kind: 'unlock'; amount: number; planName: string };

type MembershipPopupsProps = {
  shown?: Popup;
  /** The plan under which a doctor is called. */
  subscriptionId: string;
  /** Without a popup it closes the one that shows. */
  show: (popup?: Popup) => void;
};

/** What a membership's page shows over itself, one at a time. */
export function MembershipPopups({ shown, subscriptionId, show }: MembershipPopupsProps) {
  const navigation = useNavigation<Navigation>();
  const close = () => show();
  // Stands before the switch because a hook has to run on every render, whichever popup shows.
  const { isBusy, submit } = useQuestionnaire(close);

  switch (shown?.kind) {
    case 'call':
      return (
        <VaraConnectPopup benefitId={shown.benefitId} userSubscriptionId={subscriptionId} onClose={close} />
      );
    case 'consent':
      return (
        <UserConstentPopup
          heading={consent.HEADING}
          subHeading={consent.SUBHEADING}
          ctaText={consent.CTA}
          onClose={close}
          onPressConfirm={() => show({ kind: 'questionnaire' })}
        />
      );
    case 'questionnaire':
      return (
        <DiabeticQuestionairePopup
          heading={questionnaire.HEADING}
          subHeading={questionnaire.SUBHEADING}
          ctaText={questionnaire.CTA}
          questions={questionnaire.QUESTIONAIRE}
          isBusy={isBusy}
          onClose={close}
          onPressSubmit={submit}
        />
      );
    case 'unlock':
      return <AvailNowPopup transactionAmount={shown.amount} planName={shown.planName} onClose={close} />;
    // Covers the coupon and also an undefined `shown`: the dialog is then rendered with visible
    // false.
    default:
      return (
        <OrvanaBenefitCouponDialog
          visible={shown?.kind === 'coupon'}
          onDismiss={close}
          onProceed={() => {
            navigation.navigate(AppRoutes.DoctorSearchListing, {
              isOrvanaOnly: true,
              appliedOrvanaCouponCode: BENEFIT_COUPON,
            });
            // Navigating does not reset the popup that the parent holds, so it is cleared here as
            // well.
            close();
          }}
        />
      );
  }
}
