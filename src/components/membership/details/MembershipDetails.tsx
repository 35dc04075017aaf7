/*
 * Draws the details page of one membership from the state that useDetailsPage returns. While that
 * state is loading a spinner fills the place of the content; afterwards view() picks the Orvana,
 * corporate or partner body. A tap on a benefit goes from the body to followBenefit, and
 * MembershipPopups draws whichever popup the same page state holds.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { colors, viewStyles } from '@/components/ui/theme';
import { CorporateView } from './CorporateView';
import { MembershipPopups } from './MembershipPopups';
import { OrvanaView } from './OrvanaView';
import { PartnerView } from './partner/PartnerView';
import { useDetailsPage } from './useDetailsPage';

/**
 * Keyed by the kind that partnerPage returns, so a new kind there needs a title here too.
 */
const partnerButtons = { upgrade: 'AVAIL NOW', active: 'EXPLORE NOW', inactive: 'ACTIVATE NOW' };

/** One plan of the user, or one that they can reach: what it gives, and how it is used. */
export function MembershipDetails() {
  const page = useDetailsPage();
  const { partner, isExpired, followBenefit } = page;

  function view() {
    if (page.view === 'orvana')
      return <OrvanaView isExpired={isExpired} comingFrom={page.comingFrom} onPressBenefit={followBenefit} />;
    if (page.view === 'corporate')
      return (
        <CorporateView page={page.corporatePage} plan={page.corporatePlan} onPressBenefit={followBenefit} />
      );
    return (
      <PartnerView
        planName={page.planName}
        isExpired={isExpired}
        page={partner}
        onPressBenefit={followBenefit}
      />
    );
  }

  // An upgrade opens the unlock popup with its amount and plan name, while an active or inactive
  // plan goes to openHome. The early return also narrows the type: unlockAmount exists on the
  // upgrade kind alone.
  function pressPartnerButton() {
    if (partner.kind !== 'upgrade') return page.openHome();
    page.setPopup({ kind: 'unlock', amount: partner.unlockAmount, planName: partner.plan.name });
  }

  return (
    <View style={viewStyles.container}>
      <Header title="SUBSCRIPTION DETAILS" leftIcon="backArrow" onPressLeftIcon={page.goBack} />
      {page.isLoading ? (
        <View style={styles.loading}>
          <Spinner backgroundColor={colors.CLEAR} />
        </View>
      ) : (
        <>
          <ScrollView bounces={false}>{view()}</ScrollView>
          {page.view === 'partner' && (
            <Button title={partnerButtons[partner.kind]} onPress={pressPartnerButton} />
          )}
        </>
      )}
      <MembershipPopups shown={page.popup} subscriptionId={page.subscriptionId} show={page.setPopup} />
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1 },
});
