/*
 * Lists recommended items as cards and ties them to the cart, the reports and the navigation. The
 * cart's state and the choice of member prices come from useTestCards, and each RecommendedItem
 * gets them with callbacks bound to its own item.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE } from '@/config/tables/labTestWords';
import { pushed } from '@/helpers/stackActions';
import { reportAdded } from '../../cards/events';
import { cartItemFrom, countOn, detailsParams, idOf } from '../../cards/model';
import type { TestItem, TestItems } from '../../cards/types';
import { useTestCards } from '../../cards/useTestCards';
import { RecommendedItem } from './RecommendedItem';

type TestDetailsRecommendationCardsProps = {
  diagnosticWidgetData: TestItems;
  widgetHeading?: string;
};

/** Items that go with the one of the page. Each opens on top of it. */
export function TestDetailsRecommendationCards(given: TestDetailsRecommendationCardsProps) {
  // The fixed source and screen come after the spread, so a caller cannot replace them. The same
  // object serves the cards, the report and the parameters of the next page, which therefore name
  // the same origin.
  const props = {
    ...given,
    source: DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE.DETAILS,
    sourceScreen: AppRoutes.TestDetails,
  };
  const navigation = useNavigation();
  const cards = useTestCards(props);

  // The count is the one drawn on the card, so the cart item is built from the number the user
  // saw.
  function add(item: TestItem, count: number) {
    // The heading becomes the section's name in the report, and is empty where the caller gave
    // none.
    reportAdded({ item, props, sectionName: given.widgetHeading ?? '' }, cards.reader);
    cards.add(cartItemFrom(item, count));
  }
  return (
    <View style={styles.list}>
      {given.diagnosticWidgetData.map((item, at) => {
        const count = countOn(item, props.sourceScreen);
        // The position is part of the key because the same id may occur twice in the list, and
        // React needs keys that differ.
        return (
          <RecommendedItem
            key={`${idOf(item)}-${at}`}
            item={item}
            count={count}
            isMember={cards.paysMemberPrices}
            state={cards.stateOf(item)}
            onPress={() => navigation.dispatch(pushed(AppRoutes.TestDetails, detailsParams(item, props)))}
            onAdd={() => add(item, count)}
            onRemove={() => cards.remove(item)}
          />
        );
      })}
    </View>
  );
}

/**
 * The padding of 16 on either side is the 32 that RecommendedItem takes off the window's width.
 * Change them together.
 */
const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
});
