/*
 * Gives every card of a product list its quantity and handlers, so that screens only describe
 * where the list stands. The host's source and section go into `useCartActions`, which does the
 * cart work; `cardOf` then ties those actions to one product and its index. When the host has a
 * search, opening and adding a product also report the hit with its position. Without a search
 * those reports are left out.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { holdsMembership } from '@/store/orvanaMembership/slice';
import { useCartActions } from '../cart/useCartActions';
import { useStockPromise } from '../places/useStockPromise';
import type { ProductCardProps } from './cardProps';
import { addedFromSearch, availabilityText, clevertapPharmacySearchSuccess, type Search } from './events';
import { discountText, type Product } from './model';

export type ProductListHost = {
  /** How add-to-cart events name the list. */
  addToCartSource: string;
  /** How the product page names it: one of `ProductPageViewedSource`. */
  movedFrom: string;
  /**
   * Handed on to the product page along with the section's properties below; the cart events take
   * their section from those properties instead.
   */
  sectionName?: string;
  productPageViewedEventProps?: { CategoryID?: string; CategoryName?: string; SectionName?: string };
  /** The search that has found the products. */
  search?: Search;
  /** How many products there are in all, not only those that are loaded. */
  totalProducts?: number;
  /**
   * Sent as the number of results shown when a found product is opened; 0 if absent.
   */
  loadedProducts?: number;
  /** Called once the back end has a product in the cart. */
  onAddedSuccessfully?: (product: Product) => void;
};

/** What the cards of a list do. */
export function useProductList(host: ProductListHost) {
  const navigation = useNavigation<StackNavigation>();
  const isMember = useSelector(holdsMembership);
  const promiseStock = useStockPromise();
  const { search, totalProducts = 0, productPageViewedEventProps: section } = host;
  const actions = useCartActions({
    source: host.addToCartSource,
    section: {
      section: section?.SectionName,
      categoryId: section?.CategoryID,
      categoryName: section?.CategoryName,
    },
    searchText: search?.text,
    onAdded: host.onAddedSuccessfully,
  });

  // Navigates first and reports afterwards. The back end's record travels along, so the product
  // page has something to show until its own answer comes.
  function open(product: Product, index: number) {
    navigation.push(AppRoutes.ProductDetailPage, {
      sku: product.sku,
      movedFrom: host.movedFrom,
      sectionName: host.sectionName,
      productPageViewedEventProps: section,
      urlKey: product.urlKey,
      data: product.record,
    });
    if (!search) return;
    actions.hit(product);
    // Positions count from 1, so the first card, with index 0, is reported as position 1.
    clevertapPharmacySearchSuccess({
      navSource: search.navSource,
      keyword: search.text,
      position: index + 1,
      productPosition: index + 1,
      resultsShown: host.loadedProducts ?? 0,
      inStock: availabilityText(product),
      sku: product.sku,
      name: product.name,
      source: 'Full search',
      action: 'Product detail page viewed',
      discount: discountText(product),
    });
  }

  // Only members outside a search reach the membership details. Everybody else, including members
  // in a search, gets the web page.
  function openMembership() {
    const from = 'Pharmacy Home Page';
    if (isMember && !search)
      navigation.navigate(AppRoutes.MembershipDetails, {
        membershipType: 'ORVANA PLAN',
        comingFrom: from,
        orvanaEventSource: from,
      });
    else
      navigation.navigate(AppRoutes.CommonWebView, {
        url: AppConfig.Configuration.ORVANA_PHARMA_URL,
        source: 'Pharma',
      });
  }

  // Makes new handlers at each call, bound to this product and index, so `index` must be the
  // product's place in the whole list for the reported positions to be right.
  const cardOf = (product: Product, index: number): ProductCardProps => ({
    product,
    quantity: actions.quantityOf(product.sku),
    onPress: () => open(product, index),
    // Without a search the second argument is `undefined`, and the product is added with no search
    // details.
    onPressAddToCart: () =>
      void actions.add(product, search && addedFromSearch(product, index + 1, totalProducts, search)),
    onPressAddQty: () => product.item.maxOrderQty && actions.more(product),
    onPressSubtractQty: () => actions.less(product),
    onPressNotify() {
      actions.hit(product);
      promiseStock(product.name);
    },
    onPressCashback: openMembership,
  });

  // `nudge` is passed through unchanged from the cart actions, so a host need not call
  // `useCartActions` a second time.
  return { cardOf, nudge: actions.nudge };
}
