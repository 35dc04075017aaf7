/*
 * Opens the screens for lab tests, their cart and their orders from a link's route name. In these
 * openers the link's id stands for different things, such as a test, a widget or an order, and
 * goes on under the matching parameter. Links that can't do without an id fall back to the current
 * screen or to home.
 */
import { AppRoutes } from '@/common/routes';
import { bookingLink } from '../bookingLink';
import { leadHome, openLinkedRoute, send, stayHere } from '../openLinkedRoute';
import { DEEPLINK, isFromDeal, readsAsNumber, type Openers } from './opener';

export const testsOpeners: Openers = {
  Test: () => send(AppRoutes.TESTS, { movedFrom: DEEPLINK }),

  TestDetails(link) {
    const { id, dealId, movedFrom } = link;
    if (!id) return stayHere();
    // Links name a test by number or by name. Exactly one of the two fields is filled, so the
    // screen can tell which it was given.
    const item = readsAsNumber(id)
      ? { itemId: id, itemName: undefined }
      : { itemId: undefined, itemName: id };
    openLinkedRoute(
      AppRoutes.TestDetails,
      { ...item, movedFrom: DEEPLINK, movedFromDealPage: isFromDeal(link), dealId },
      movedFrom,
    );
  },

  TestListing(link) {
    const { id: widgetName, dealId, movedFrom } = link;
    openLinkedRoute(
      AppRoutes.TestListing,
      { movedFrom: DEEPLINK, widgetName, movedFromDealPage: isFromDeal(link), dealId },
      movedFrom,
    );
  },

  TestWidgetListing: ({ id: widgetName, movedFrom }) =>
    openLinkedRoute(AppRoutes.TestWidgetListing, { movedFrom: DEEPLINK, widgetName }, movedFrom),

  TestsCart: ({ movedFrom }) => openLinkedRoute(AppRoutes.AddPatients, { movedFrom: 'Deeplink' }, movedFrom),

  TestCartPage({ id }) {
    // The empty parameters replace leadHome's default, so home isn't told that a link opened it.
    if (!id) return leadHome({});
    // The id travels through bookingLink and not as a route parameter, so this request names no
    // screen.
    stayHere();
    bookingLink.set(id);
  },
  MyTestOrders: ({ movedFrom }) => openLinkedRoute(AppRoutes.YourOrdersTest, {}, movedFrom),
  TestPreviousOrder: ({ movedFrom }) =>
    openLinkedRoute(AppRoutes.TestPreviousOrders, { movedFrom: DEEPLINK }, movedFrom),
  MyOrderRating: ({ id: orderId, movedFrom }) =>
    openLinkedRoute(AppRoutes.TestRatingScreen, { orderId }, movedFrom),

  TestOrderSummary: ({ id: orderId, movedFrom }) =>
    openLinkedRoute(
      AppRoutes.TestOrderDetails,
      {
        orderId,
        goToHomeOnBack: true,
        comingFrom: DEEPLINK,
        showOrderSummaryTab: true,
        disableTrackOrder: true,
      },
      movedFrom,
    ),
};
