/*
 * Shows lab-test orders as pages to swipe through, one status card each. PagedCards does the
 * scrolling and the dots, while this component ties the four callbacks of a card to its order, so
 * that the parent's handlers receive the whole order.
 */
import { HomePageOrderStatusCard } from './HomePageOrderStatusCard';
import { PagedCards } from './PagedCards';
import type { TestOrder } from './types';

type OrderCardCarouselProps = {
  data: TestOrder[];
  onPressCard: (order: TestOrder) => void;
  /** The main action of the card. */
  onPressBookNow: (order: TestOrder) => void;
  onPressSecondOption: (order: TestOrder) => void;
  onPressPayNow: (order: TestOrder) => void;
};

/** The user's latest lab-test orders. */
export function OrderCardCarousel({ data, ...props }: OrderCardCarouselProps) {
  // The dots are drawn once for the whole carousel, so one order with a payment message lifts them
  // from 60 to 90 on all pages.
  const hasPayBar = data.some((order) => order.diagnosticOrderPaymentLinks?.paymentLinkMessage);
  return (
    <PagedCards
      data={data}
      keyOf={({ id }) => String(id)}
      pageTestID="button-orderCardCarousel"
      decelerationRate="normal"
      dotsAt={hasPayBar ? 90 : 60}
      room={data.length > 1 ? 44 : undefined}
      renderCard={(order) => (
        <HomePageOrderStatusCard
          orderDetail={order}
          onPressCard={() => props.onPressCard(order)}
          onPressBookNow={() => props.onPressBookNow(order)}
          onPressSecondOption={() => props.onPressSecondOption(order)}
          onPressPayNow={() => props.onPressPayNow(order)}
        />
      )}
    />
  );
}
