import { ScrollView, StyleSheet, View } from 'react-native';
import { MembershipSale } from '@/components/consultations/membershipPlans/MembershipPopups';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { Separator } from '@/components/ui/Separator';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { banner_context } from '@/config/strings/codes';
import { generateTestID } from '@/helpers/testId';
import { LoadFailed } from '../loads/LoadFailed';
import { MembershipCard } from './MembershipCard';
import { planCard } from './model';
import { useMyMembership } from './useMyMembership';

const NONE = 'You do not have any Membership Subscriptions currently';
const SOURCE = 'My Account-My membership section';

/** Every plan that the user has or had. */
export function MyMembership() {
  const page = useMyMembership();
  const { subscriptions } = page;
  return (
    <View style={viewStyles.container}>
      <Header title="MY MEMBERSHIP" leftIcon="backArrow" onPressLeftIcon={page.goBack} />
      <ScrollView bounces={false} contentContainerStyle={styles.list}>
        {page.hasFailed && <LoadFailed onRetry={page.load} />}
        {subscriptions.length > 0 && (
          <Text {...generateTestID('CURRENT BENEFITS')} role="heading" aria-level={2} style={styles.heading}>
            CURRENT BENEFITS
          </Text>
        )}
        {subscriptions.map((held) => {
          const isClosed =
            held.group_plan?.meta?.is_corporate_plan && held.status?.toLowerCase() === 'disabled';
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
          <Text {...generateTestID(NONE)} style={styles.none}>
            {NONE}
          </Text>
        )}
      </ScrollView>
      {page.canActivate && (
        <View>
          <Separator />
          <Button
            title="ACTIVATE CORPORATE MEMBERSHIP"
            onPress={page.openActivation}
            style={styles.activate}
          />
        </View>
      )}
      <MembershipSale
        isOpen={page.isRenewing}
        onClose={page.endRenewal}
        from={banner_context.MEMBERSHIP_DETAILS}
        source="Consult"
        screenName="My Membership"
        orvanaEventSource={SOURCE}
        activationEventSource={SOURCE}
        onEnded={page.leaveForHome}
      />
      <Spinner visible={page.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 16, padding: 20 },
  heading: { ...fonts.IBMPlexSansBold(13), lineHeight: 18, color: colors.LIGHT_BLUE },
  none: {
    ...fonts.IBMPlexSansMedium(15),
    lineHeight: 22,
    marginVertical: 'auto',
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  activate: { width: 'auto', marginVertical: 12, marginHorizontal: 20 },
});
