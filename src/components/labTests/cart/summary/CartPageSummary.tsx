/*
 * Draws the cart's items as rows and, beneath them, suggested items as cards. useCartSummary
 * supplies the suggestions, their heading, the loading state and the message for each row, while
 * adding and removing go through useTestCards. The component holds no list of its own: rows follow
 * the cartItems prop, so a change shows when the parent passes the new list. The number of
 * suggestions goes back to the parent from an effect.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { DownArrow } from '@/components/ui/icons/DownArrow';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { renderDiagnosticRecommendationShimmer } from '@/components/ui/shimmer/labTests';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { DIAGNOSTICS_CART_PAGE_VIEWED_CT_SOURCE } from '@/config/tables/labTestWords';
import type { LocationDetails } from '@/helpers/address';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { generateTestID } from '@/helpers/testId';
import { useTestCards } from '../../cards/useTestCards';
import { itemCountText } from '../bar/model';
import { SummaryItem } from './SummaryItem';
import { useCartSummary } from './useCartSummary';
import { useSummaryEvents } from './useSummaryEvents';

/**
 * Items, place and membership come from the parent, which also decides when the summary is open.
 */
type CartPageSummaryProps = {
  /** The place of the summary on the page, and its size. */
  containerStyle?: StyleProp<ViewStyle>;
  /** From `calculateDiagnosticCartItems`. */
  cartItems: readonly DiagnosticsCartItem[];
  /** Members see their own prices; so does who has a plan in the cart. */
  isOrvanaSubscribed: boolean;
  locationDetails: LocationDetails;
  cityId: number;
  /** How the user came to the page. */
  source?: string;
  /** Called with the number of suggested items. */
  recommendationCount: (count: number) => void;
  /**
   * Called by the Show Less button and also handed to useCartSummary.
   */
  _onPressShowLess: () => void;
  _navigateToTDP: (item: DiagnosticsCartItem) => void;
};

/** What the lab-test cart holds, with today's prices, and what goes with it. Draw it only while it is open. */
export function CartPageSummary(props: CartPageSummaryProps) {
  const { cartItems, isOrvanaSubscribed: isMember, locationDetails, _onPressShowLess: close } = props;
  // A pincode that is missing or not a number becomes 0, so the place has a number in any case.
  const place = { cityId: props.cityId, pincode: Number(locationDetails.pincode) || 0 };
  const { suggested, heading, isLoading, messages } = useCartSummary(cartItems, place, close);
  const { tellViewed, tellRemoved } = useSummaryEvents(cartItems, isMember);
  const cards = useTestCards({
    source: DIAGNOSTICS_CART_PAGE_VIEWED_CT_SOURCE.CART_WIDGET,
    sourceScreen: AppRoutes.Tests,
  });

  const count = suggested.length;
  // An effect event reads the latest props and suggestions without making them dependencies. A
  // parent that passes new callbacks with each render, perhaps because it stored the count,
  // therefore causes no second report.
  const report = useEffectEvent(() => {
    props.recommendationCount(count);
    // The view is told only when there is something to see, while the parent hears of 0 as well.
    if (count) tellViewed(suggested, locationDetails, props.source);
  });
  // Runs on mount and then when the number changes, so a parent's first count may be 0 while the
  // suggestions are still loading.
  useEffect(() => report(), [count]);

  // The cart needs just the id, while the event is given the whole item.
  const remove = (item: DiagnosticsCartItem) => {
    cards.remove({ id: item.id });
    tellRemoved(item);
  };

  // Serves both lists. Ids are compared as numbers because the same test may be 101 in one place
  // and '101' in another; compared as they stand, a test in the cart could show the button for
  // adding. The messages are looked up by number for the same reason.
  const row = (item: DiagnosticsCartItem, isCard = false) => (
    <SummaryItem
      item={item}
      isCard={isCard}
      isMember={isMember}
      isInCart={cartItems.some(({ id }) => Number(id) === Number(item.id))}
      message={messages[Number(item.id)]}
      onPress={() => props._navigateToTDP(item)}
      onAdd={() => cards.add(item)}
      onRemove={() => remove(item)}
    />
  );

  // The rows of the cart stay visible during loading, as the shimmer takes the place of the
  // suggestions alone. When loading ends with none, their heading is left out too.
  return (
    <View style={[styles.summary, props.containerStyle]}>
      <View style={styles.head}>
        <View style={styles.words}>
          <Text {...generateTestID('cartCount')} role="heading" aria-level={2} style={styles.title}>
            {itemCountText(cartItems.length)} {cartItems.length === 1 ? 'Item' : 'Items'} added to your cart
          </Text>
          <Text style={styles.note}>{diagnosticsCartPage.pricePerPerson}</Text>
        </View>
        <Touchable {...generateTestID('button-showLess')} onPress={close} style={styles.less}>
          <Text style={styles.link}>Show Less</Text>
          <DownArrow style={styles.arrow} />
        </Touchable>
      </View>
      <Separator />
      <ScrollView bounces={false}>
        {cartItems.map((item, index) => (
          <View key={item.id}>
            {index > 0 && <Separator />}
            {row(item)}
          </View>
        ))}
        {isLoading && renderDiagnosticRecommendationShimmer()}
        {!isLoading && count > 0 && (
          <View style={styles.suggestions}>
            <Text role="heading" aria-level={2} style={styles.title}>
              {heading}
            </Text>
            {suggested.map((item) => (
              <View key={item.id}>{row(item, true)}</View>
            ))}
          </View>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * The words in the head may shrink, which leaves room for the button beside them when the text is
 * large. The hidden overflow clips the content to whatever corners containerStyle brings.
 */
const styles = StyleSheet.create({
  summary: { overflow: 'hidden', backgroundColor: colors.WHITE },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: colors.CARD_BG,
  },
  words: { flexShrink: 1, gap: 2 },
  title: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  note: { ...fonts.IBMPlexSansRegular(12), lineHeight: 16, color: colors.TEXT_LIGHT_BLUE },
  less: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  link: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.APP_GREEN },
  arrow: { width: 12, height: 12 },
  suggestions: { gap: 12, padding: 16, backgroundColor: colors.LIGHT_BLUE_BG },
});
