/*
 * Draws the rewards page from the state that useYourRewards holds: the total with a refresh
 * button, two tabs, and the list for the chosen tab. The claimed tab shows friends' rewards
 * followed by the one for the user's own sign-up; the pending tab shows friends who bring nothing
 * yet. An empty tab offers an invitation instead, but not before the first load has ended.
 */
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { ReferRefreshIcon } from '@/components/ui/icons/ReferRefreshIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { TabsComponent } from '@/components/ui/TabsComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { replaceVariableInString } from '@/helpers/text';
import { useReferralContent } from '../shared/content';
import { ClaimedReward, RefereeReward } from './claimed';
import { NoRewards } from './NoRewards';
import { PendingReward } from './PendingReward';
import { useYourRewards } from './useYourRewards';

/** What the user has earned by inviting friends, and who has yet to buy something. */
export function YourRewardsScreen() {
  const { claimed, pending, referee, ...page } = useYourRewards();
  const { global, rewards } = useReferralContent();
  // The tab names are configured texts and may be absent, hence the empty defaults.
  const { menuOne = '', menuTwo = '' } = rewards.tabBarMenuName ?? {};
  const isClaimed = page.tab === 'claimed';
  // The user's own sign-up counts as content of the claimed tab: with no claimed friends but a
  // referee present, the tab is not empty. The pending tab looks at its list alone.
  const isEmpty = isClaimed ? !claimed.length && !referee : !pending.length;
  // Tabs are told apart by position, 0 for claimed and 1 for pending, so their order in data must
  // match onChange whatever the titles say. The rows use their index as key, which suits cards
  // that hold no state of their own.
  return (
    <View style={viewStyles.newContainer}>
      <Header leftIcon="backArrow" title="Your Rewards" onPressLeftIcon={page.leave} />
      <View style={styles.total}>
        <Text style={styles.totalText}>
          {replaceVariableInString(rewards.totalEarningHeading, {
            currencyName: global.currencyName,
            earnedAmount: page.total,
          })}
        </Text>
        <Touchable
          {...generateTestID('button-refreshRewards')}
          accessibilityLabel="Refresh"
          onPress={page.refresh}
        >
          <ReferRefreshIcon resizeMode="contain" style={styles.refresh} />
        </Touchable>
      </View>
      <TabsComponent
        data={[{ title: menuOne }, { title: menuTwo }]}
        selectedTab={isClaimed ? menuOne : menuTwo}
        onChange={(_title, index) => page.setTab(index === 0 ? 'claimed' : 'pending')}
      />
      <ScrollView contentContainerStyle={styles.content}>
        {isClaimed && claimed.map((reward, index) => <ClaimedReward key={index} reward={reward} />)}
        {isClaimed && referee && <RefereeReward referee={referee} />}
        {!isClaimed && pending.map((friend, index) => <PendingReward key={index} friend={friend} />)}
        {isEmpty && page.isKnown && (
          <NoRewards isInviting={page.isInviting} onPressInvite={page.inviteFriend} />
        )}
      </ScrollView>
      <Spinner visible={page.isLoading} />
    </View>
  );
}

/**
 * flexGrow lets the content fill the scroll view even when it is short, which gives NoRewards the
 * height in which it centres itself.
 */
const styles = StyleSheet.create({
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, padding: 20 },
  totalText: { ...fonts.IBMPlexSansBold(20), lineHeight: 28, color: colors.SHERPA_BLUE },
  refresh: { width: 24, height: 24 },
  content: { flexGrow: 1, gap: 12, padding: 20 },
});
