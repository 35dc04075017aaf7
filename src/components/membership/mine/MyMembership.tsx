import { StyleSheet, View } from 'react-native';
import { MembershipSale } from '@/components/shared/plans/chooser/MembershipPopups';
import { LoadFailed } from '@/components/shared/plans/loads/LoadFailed';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { SectionName } from '@/components/ui/SectionName';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { viewStyles } from '@/components/ui/theme';
import { banner_context } from '@/config/strings/codes';
import { hasEnded } from '@/helpers/membership/heldPlans';
import { MembershipCard } from './MembershipCard';
import { planCard } from './model';
import { Constant } from './texts';
import { useMyMembership } from './useMyMembership';

const { title, headerText, noMembershipText, orvanaEventSource } = Constant;

/** Every plan that the user has or had. */
export function MyMembership() {
  const page = useMyMembership();
  const { subscriptions } = page;
  return (
    <View style={viewStyles.container}>
      <Header title={title} leftIcon="backArrow" onPressLeftIcon={page.goBack} />
      <View style={styles.page}>
        <ScrollView bounces={false} contentContainerStyle={styles.list}>
          {page.hasFailed && <LoadFailed onRetry={page.load} />}
          {page.mayRenew && <Button title="RENEW NOW" onPress={page.renew} />}
          {subscriptions.length > 0 && <SectionName leftText={headerText} isInside />}
          {subscriptions.map((held) => {
            const isClosed = held.group_plan?.meta?.is_corporate_plan && hasEnded(held);
            return (
              <MembershipCard
                key={held._id}
                plan={planCard(held, page.isThere)}
                onPressButton={isClosed ? undefined : ({ route }) => page.openPlan(held, route)}
                onPressInvoice={() => page.openInvoice(held)}
                isInvoiceMissing={page.missingInvoice === held._id}
              />
            );
          })}
          {page.isLoaded && !page.hasFailed && !subscriptions.length && (
            <EmptyState
              title={noMembershipText}
              text="A membership lowers the prices of the whole family."
              button="CHOOSE A PLAN"
              onPress={page.choosePlan}
              style={styles.none}
            />
          )}
        </ScrollView>
        {page.canActivate && (
          <StickyBottomComponent position={false}>
            <Button title="ACTIVATE CORPORATE MEMBERSHIP" onPress={page.openActivation} />
          </StickyBottomComponent>
        )}
        <Spinner visible={page.isBusy} />
      </View>
      <MembershipSale
        isOpen={page.isRenewing}
        onClose={page.closeRenewal}
        from={banner_context.MEMBERSHIP_DETAILS}
        source="Consult"
        screenName="My Membership"
        orvanaEventSource={orvanaEventSource}
        activationEventSource={orvanaEventSource}
        onEnded={page.leaveForHome}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flexGrow: 1, gap: 16, padding: 20 },
  none: { margin: 0 },
});
