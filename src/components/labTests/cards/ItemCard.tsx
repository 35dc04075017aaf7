/*
 * Chooses which tests to show, sizes their cards and connects each one to the cart and the details
 * page. Items come from `data` on the cart page and from `diagnosticWidgetData` elsewhere.
 * `useTestCards` supplies the cart state and the usual changes; on the cart page adding and
 * removing go to the parent's callbacks instead. Opening and adding pass through local functions,
 * which also report the events.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { useWindowDimensions } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { diagnostics, diagnosticsListingPage } from '@/config/strings/labTests';
import { DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE } from '@/config/tables/labTestWords';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { nameFormater } from '@/helpers/text';
import { CardList, EmptyList } from './CardList';
import { reportAdded, reportOpened } from './events';
import { ItemTile } from './ItemTile';
import { cartItemFrom, countOn, headingOf, isOfCategory, itemsToShow, listIn } from './model';
import type { TestCardsProps, TestItem } from './types';
import { useTestCards } from './useTestCards';

export type ItemCardProps = TestCardsProps & {
  /** Lower cards without a picture. */
  isPackage?: boolean;
  showItemTag?: boolean;
  /** An empty grid says that something went wrong. */
  showError?: boolean;
  /** Handed on to the details page. */
  changeCTA?: boolean;
  /** The section of the cart page in which the cards stand. */
  recommedationDataSource?: string;
  /** Called in place of the usual change of the cart, which the cart page makes by itself. */
  onPressAddToCartFromCart?: (item: TestItem, cartItem: DiagnosticsCartItem) => void;
  onPressRemoveItemFromCart?: (item: TestItem) => void;
  /** Begins the strip. */
  firstTile?: ReactElement;
};

const RECOMMENDATIONS = 'Recommendations';

/** Lab tests with their prices, each with the way into the cart. */
export function ItemCard(props: ItemCardProps) {
  const { source, sourceScreen, isVertical, isOrvanaSubscribed = false } = props;
  // Tests the source as given, not the category source that may replace it for `useTestCards`
  // below.
  const isInCart = source === DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE.CART_PAGE;
  const { width } = useWindowDimensions();
  const isEnlarged = useIsEnlarged();
  const navigation = useNavigation<Navigation>();
  const cards = useTestCards({
    ...props,
    source: isOfCategory(props.data) ? DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE.CATEGORY : source,
  });
  const items = itemsToShow(
    isInCart ? listIn(props.data) : props.diagnosticWidgetData,
    props.isPriceAvailable,
  );
  const heading = headingOf(props);

  // An empty list leaves out `firstTile` as well. The failure notice needs both a grid and
  // `showError`; an empty strip without a custom message draws nothing.
  if (!items.length)
    return (
      <EmptyList
        message={props.showCustomMsg ? diagnosticsListingPage.noResultsForTests : undefined}
        hasFailed={isVertical && props.showError}
      />
    );

  function open(item: TestItem) {
    // Openings are reported from the home page alone; the details page opens from everywhere.
    if (source === DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE.HOME) {
      const isRecommended = sourceScreen === RECOMMENDATIONS;
      reportOpened(
        item,
        isRecommended ? diagnostics.homepagePastOrderRecommendations : nameFormater(heading, 'title'),
        cards.reader,
      );
    }
    cards.openDetails(item, { changeCTA: props.changeCTA });
  }
  function add(item: TestItem) {
    const sectionName = props.recommedationDataSource || heading;
    // Ids in the cart as of this render, so the item being added is not counted among them by this
    // tap.
    const baseItemIds = isInCart ? cards.cartItems.map(({ id }) => id) : undefined;
    const cartItem = cartItemFrom(item, countOn(item, sourceScreen));
    // On the cart page the callback below makes the change; adding here too would do it twice.
    if (!isInCart) cards.add(cartItem);
    reportAdded({ item, props, sectionName, baseItemIds }, cards.reader);
    if (isInCart) {
      props.onPressAddToCartFromCart?.(item, cartItem);
      return;
    }
    // Reached only outside the cart page, after the item has been added: from the empty cart the
    // user is taken on to the tests page.
    if (sourceScreen === AppRoutes.EmptyTestsCart)
      navigation.navigate(AppRoutes.TESTS, {
        openWidget: true,
        homeScreenAttributes: { Source: DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE.EMPTY_CART_PAGE },
      });
  }

  // Two cards have to fit side by side. A width of 400 gives 176, which is 44%; at 340, half would
  // be 170, but the cap makes it 162. The cap leaves 16 for the gap and the edges.
  const halfWidth = Math.min(width > 350 ? width * 0.44 : width / 2, (width - 16) / 2);
  // With enlarged text a card takes the whole row, less 32, and the grid has one column.
  const cardWidth = isEnlarged ? width - 32 : halfWidth;
  return (
    <CardList
      items={items}
      isVertical={isVertical}
      columns={isEnlarged ? 1 : 2}
      cardWidth={cardWidth}
      batch={[3, 8]}
      onEndReached={props.onEndReached}
      firstTile={props.firstTile}
      renderCard={(item) => (
        <ItemTile
          item={item}
          count={countOn(item, sourceScreen)}
          width={cardWidth}
          isMember={isOrvanaSubscribed}
          havePricesFailed={props.havePricesFailed}
          isPackage={props.isPackage}
          hasTypeTag={props.showItemTag}
          isBestSeller={Boolean(props.showBestSellerTag && item.bestseller)}
          state={cards.stateOf(item)}
          onPress={() => open(item)}
          onAdd={() => add(item)}
          onRemove={() => (isInCart ? props.onPressRemoveItemFromCart?.(item) : cards.remove(item))}
        />
      )}
    />
  );
}
