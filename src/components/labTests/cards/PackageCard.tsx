/*
 * Lists packages as cards, joining the list, the cart hook and the analytics events. The items are
 * chosen and filtered first, and an empty result ends in a message instead of a list. For each
 * card the contents are worked out here rather than in PackageTile, because adding to the cart
 * needs their parameterCount too.
 */
import { useWindowDimensions } from 'react-native';
import { diagnosticsListingPage } from '@/config/strings/labTests';
import { DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE } from '@/config/tables/labTestWords';
import { nameFormater } from '@/helpers/text';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { CardList, EmptyList } from './CardList';
import { reportAdded, reportOpened } from './events';
import { cartItemFrom, contentsOf, headingOf, idOf, itemsToShow, listIn } from './model';
import { PackageTile } from './PackageTile';
import type { TestCardsProps, TestItem } from './types';
import { useTestCards } from './useTestCards';

/** Packages of lab tests as wide cards that name what they hold. */
export function PackageCard(props: TestCardsProps) {
  const { source, isVertical, isPriceAvailable, isOrvanaSubscribed = false } = props;
  const { width } = useWindowDimensions();
  const { isDiagnosticOrvanaSubscription } = useDiagnosticsCart();
  const cards = useTestCards(props);
  // On the cart page, once prices are there, the items come from props.data; in all other cases
  // from diagnosticWidgetData.
  const isInData = source === DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE.CART_PAGE && isPriceAvailable;
  const items = itemsToShow(isInData ? listIn(props.data) : props.diagnosticWidgetData, isPriceAvailable);
  const sectionName = headingOf(props);

  // This return has to stay below the hooks: React needs them called in the same order on each
  // render, whether or not there are items.
  if (!items.length)
    return (
      <EmptyList
        message={props.showCustomMsg ? diagnosticsListingPage.noResultsForPackage : undefined}
        hasFailed={isVertical}
      />
    );

  function open(item: TestItem) {
    // The click is reported with the heading in title case, whereas add passes the heading as it
    // stands.
    reportOpened(item, nameFormater(sectionName, 'title'), cards.reader);
    cards.openDetails(item);
  }
  // The package itself is given as its own base item in the event.
  function add(item: TestItem, parameterCount: number) {
    cards.add(cartItemFrom(item, parameterCount));
    reportAdded({ item, props, sectionName, baseItemIds: [idOf(item)] }, cards.reader);
  }

  // On a screen 400 wide, a card is 360 in a vertical list and 340 otherwise.
  const cardWidth = width * (isVertical ? 0.9 : 0.85);
  return (
    <CardList
      items={items}
      isVertical={isVertical}
      cardWidth={cardWidth}
      batch={[2, 5]}
      onEndReached={props.onEndReached}
      renderCard={(item) => {
        // The number of lines for names follows the subscription known to the cart provider, while
        // prices on the tile follow the isOrvanaSubscribed prop.
        const contents = contentsOf(item, props, isDiagnosticOrvanaSubscription ? 3 : 2);
        return (
          <PackageTile
            item={item}
            contents={contents}
            width={cardWidth}
            isMember={isOrvanaSubscribed}
            havePricesFailed={props.havePricesFailed}
            isBestSeller={Boolean(props.showBestSellerTag && item.bestseller)}
            state={cards.stateOf(item)}
            onPress={() => open(item)}
            onAdd={() => add(item, contents.parameterCount)}
            onRemove={() => cards.remove(item)}
          />
        );
      }}
    />
  );
}
