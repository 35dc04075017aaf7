/*
 * Lays out the orders under a row of tabs, with a heading where a month begins, and a bar at the
 * foot for issues that concern no order. The state and the ways out come from `useMyOrdersHelp`;
 * the screen only hands presses back to it. Choosing a tab changes `tab`, which in turn decides
 * the orders listed, the key of the list and whether the bar is there.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FlashList } from '@/components/ui/FlashList';
import { Header } from '@/components/ui/Header';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { TabsComponent } from '@/components/ui/TabsComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { needHelpScreen } from '@/config/strings/help';
import { generateTestID } from '@/helpers/testId';
import { withMonths } from '../shared/months';
import { OrderDetailCard } from '../shared/OrderDetailCard';
import { SectionLabel } from '../shared/SectionLabel';
import { tabs } from './tabs';
import { useMyOrdersHelp } from './useMyOrdersHelp';

/** Lets the user pick the order that help is about, or say that it is about none. */
export function MyOrdersHelpScreen() {
  // `page` keeps the handlers together, while the values that the layout reads are taken out by
  // name.
  const { tab, orders, statuses, ...page } = useMyOrdersHelp();
  const { bottom } = useSafeAreaInsets();
  // The line of business is part of each key because orders of different lines can share a number
  // under All. A lab test without an `id` and with `displayId` 12 gets the key "Lab Tests12"; with
  // neither, its position stands in. The bar needs a line of business to hand on, so the tab for
  // all, which has no `unit`, goes without it.
  return (
    <View style={viewStyles.newContainer}>
      <Header leftIcon="backArrow" title="HELP" onPressLeftIcon={page.leave} />
      <TabsComponent
        data={tabs}
        selectedTab={tab.title}
        onChange={page.selectTab}
        scrollable
        height={44}
        titleStyle={styles.tab}
        selectedTitleStyle={styles.tab}
      />
      <FlashList
        // Each tab begins at its top.
        key={tab.title}
        data={withMonths(orders, ({ createdDate }) => createdDate, 'MMM YYYY')}
        keyExtractor={({ item: { BU, id, displayId } }, at) => `${BU}${id ?? displayId ?? at}`}
        // Newer orders that arrive later stand above the others, and are what the user sees first.
        maintainVisibleContentPosition={{ disabled: true }}
        renderItem={({ item: { item: order, month } }) => (
          <>
            {!!month && <SectionLabel title={month} />}
            <OrderDetailCard
              orderDetail={order}
              statusCategoriesData={statuses}
              onorderClick={() => page.openOrder(order)}
            />
          </>
        )}
        contentContainerStyle={styles.content}
      />
      {tab.unit && (
        <Touchable
          {...generateTestID(needHelpScreen.issue_not_related_to_order)}
          onPress={page.openWithoutOrder}
          style={[styles.bar, { paddingBottom: 14 + bottom }]}
        >
          <Text style={styles.barText}>{needHelpScreen.issue_not_related_to_order}</Text>
          <ArrowRight />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The bar has no bottom padding here, since it depends on the device: with an inset of 34 it
 * becomes 14 + 34 = 48. `flex: 1` on its text pushes the arrow to the far edge.
 */
const styles = StyleSheet.create({
  tab: { fontSize: 14 },
  content: { paddingHorizontal: 20, paddingBottom: 20 },
  bar: {
    ...viewStyles.shadowStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 14,
    paddingHorizontal: 20,
    backgroundColor: colors.WHITE,
  },
  barText: { ...fonts.IBMPlexSansMedium(14), flex: 1, color: colors.SHERPA_BLUE },
});
