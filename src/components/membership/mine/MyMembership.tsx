/*
 * Lays out the plans that a user holds as cards, together with the button for activating an
 * employer's plan, a spinner and the sale for a renewal. State and actions come from
 * `useMyMembership`; this component only decides what is visible. Each plan passes through
 * `planCard` on its way to a card, and a press returns to the hook with the plan and the route of
 * the button.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { MembershipSale } from '@/components/shared/plans/chooser/MembershipPopups';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, viewStyles } from '@/components/ui/theme';
import { banner_context } from '@/config/strings/codes';
import { hasEnded } from '@/helpers/membership/heldPlans';
import { MembershipCard, thinLine } from './MembershipCard';
import { planCard } from './model';
import { Constant } from './texts';
import { useMyMembership } from './useMyMembership';

const { title, headerText, noMembershipText, orvanaEventSource } = Constant;

/** Every plan that the user has or had. */
export function MyMembership() {
  const page = useMyMembership();
  const { width } = useWindowDimensions();
  const { subscriptions } = page;
  // An empty list alone does not mean that there are no plans, since it is empty before an answer
  // and after a failure as well. The text that says so therefore waits for `isKnown`. The sale
  // stays mounted outside the list and is opened through `isOpen`.
  return (
    <View style={viewStyles.container}>
      <Header container={styles.header} title={title} leftIcon="backArrow" onPressLeftIcon={page.goBack} />
      <View style={styles.page}>
        <ScrollView bounces={false} contentContainerStyle={styles.list}>
          {subscriptions.length > 0 && (
            <Text role="heading" aria-level={2} style={styles.heading}>
              {headerText}
            </Text>
          )}
          {subscriptions.map((held) => {
            // Both conditions are needed. The card of an ended employer's plan gets no handler, so
            // its buttons are dead, while any other ended plan can still be opened. The invoice
            // does not depend on this.
            const isClosed = held.group_plan?.meta?.is_corporate_plan && hasEnded(held);
            return (
              <MembershipCard
                key={held._id}
                plan={planCard(held, page.isThere)}
                onPressButton={isClosed ? undefined : ({ route }) => page.openPlan(held, route)}
                onPressInvoice={() => page.openInvoice(held)}
              />
            );
          })}
          {page.isKnown && !subscriptions.length && (
            <Text style={[styles.heading, styles.none, { width: width * 0.75 }]}>{noMembershipText}</Text>
          )}
        </ScrollView>
        {page.canActivate && (
          <>
            <Separator style={thinLine} />
            <Button
              title="ACTIVATE CORPORATE MEMBERSHIP"
              onPress={page.openActivation}
              style={styles.activate}
              titleTextStyle={styles.activateText}
            />
          </>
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

/**
 * `flexGrow` stretches the list's content to the height of the page, which gives the automatic
 * margins of `none` room to centre its text. In `header` the overrides have to follow the spread,
 * or the card style would bring its own corners and border back.
 */
const styles = StyleSheet.create({
  header: { ...viewStyles.cardViewStyle, zIndex: 1, borderRadius: 0, borderBottomWidth: 0 },
  page: { flex: 1 },
  list: { flexGrow: 1, gap: 16, padding: 20 },
  heading: viewStyles.text('B', 14, colors.LIGHT_BLUE, 1, 20, 0.35),
  none: { alignSelf: 'center', marginVertical: 'auto', textAlign: 'center' },
  activate: { alignSelf: 'center', width: '90%', marginVertical: 12, borderRadius: 8 },
  activateText: { fontSize: 13, lineHeight: 24 },
});
