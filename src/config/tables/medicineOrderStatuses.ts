/** What can be true of an order of medicines at a status. */
export type OrderTrait =
  /** Nothing more happens to the order. */
  | 'over'
  /** The user has the medicines, or can fetch them. */
  | 'there'
  /** The user has received and paid for the medicines, even if they were returned since. */
  | 'received'
  /** The order was never placed, or ended without a delivery. */
  | 'failed'
  /** The user has asked for the cancellation: nobody pays for the order meanwhile. */
  | 'cancelling'
  /** The order was called off, and what was paid goes back. */
  | 'calledOff'
  /** The parcel goes back to the pharmacy without having reached the user. */
  | 'turnedBack'
  /** Lists of orders mark the status as a warning. */
  | 'troubled'
  | 'repeatable'
  /** Nothing is packed yet, so it can mostly be cancelled. */
  | 'cancellable'
  /** There is nothing to cancel, whatever the back end says. */
  | 'uncancellable'
  /** The pharmacy does not know yet what it sends, if anything. */
  | 'early'
  /** The items can still be changed. */
  | 'changeable'
  /** A store gets the order ready, where the user fetches it. */
  | 'forPickup'
  /** Somebody brings the order. */
  | 'underWay'
  /** Each try to deliver the order is told. */
  | 'attempt';

type Meaning = {
  /** How the user reads the status; without a text the name of the status is shown. */
  text?: string;
  is?: readonly OrderTrait[];
  /** How far the order has come, in quarters of its way to the user. */
  way?: 1 | 2 | 3 | 4;
  /** How many steps of the tracking are behind the order; without a number no further ones are foreseen. */
  steps?: number;
  /** What the date in lists says: when the order is due, or when it came. Else it says when it was placed. */
  date?: 'due' | 'past';
};

/** Everything that the application knows of the statuses of medicine orders, the returned ones included. */
export const medicineOrderStatuses: Record<string, Meaning | undefined> = {
  ORDER_INITIATED: { steps: 0, date: 'due', is: ['early'] },
  QUOTE: { date: 'due', is: ['early'] },
  PAYMENT_PENDING: { date: 'due', is: ['uncancellable'] },
  PAYMENT_FAILED: { date: 'due', is: ['over', 'failed', 'troubled', 'repeatable', 'uncancellable'] },
  PAYMENT_ABORTED: { date: 'due', is: ['over', 'failed', 'uncancellable'] },
  PAYMENT_SUCCESS: { date: 'due', is: ['cancellable'] },
  ORDER_FAILED: { is: ['failed', 'uncancellable'] },

  CONSULT_PENDING: { date: 'due', is: ['cancellable'] },
  CONSULT_COMPLETED: { date: 'due', is: ['cancellable'] },
  CONSULT_CANCELLED: { date: 'due' },
  PRESCRIPTION_UPLOADED: { way: 1, date: 'due', is: ['cancellable'] },
  PRESCRIPTION_CART_READY: { date: 'due' },
  PRESCRIPTION_IN_VERIFICATION: { text: 'Order Placed', steps: 1, is: ['cancellable', 'changeable'] },
  ORDER_PLACED: { way: 1, steps: 1, date: 'due', is: ['cancellable', 'early', 'changeable'] },
  ORDER_CONFIRMED: { date: 'due', is: ['cancellable'] },
  ON_HOLD: { steps: 1, is: ['troubled', 'cancellable', 'early'] },
  READY_FOR_VERIFICATION: { date: 'due', is: ['cancellable'] },
  VERIFICATION_DONE: { text: 'Order Verified', steps: 2, date: 'due', is: ['cancellable', 'changeable'] },
  PRESCRIPTION_VERIFIED: { text: 'Order Verified', steps: 2, is: ['cancellable', 'changeable', 'forPickup'] },
  ORDER_VERIFIED: { way: 2, steps: 2, date: 'due', is: ['cancellable', 'changeable', 'forPickup'] },

  ORDER_BILLED: { text: 'Order Billed and Packed', way: 3, steps: 3, date: 'due' },
  PACKED: { text: 'Billed and Packed' },
  READY_TO_SHIP: { date: 'due', is: ['underWay'] },
  SHIPPED: { way: 3, steps: 3, date: 'due', is: ['underWay'] },
  OUT_FOR_DELIVERY: { text: 'Out for Delivery', way: 3, steps: 4, date: 'due', is: ['underWay', 'attempt'] },
  DELIVERY_ATTEMPTED: { text: 'Delivery Attempted', steps: 3, date: 'due', is: ['underWay', 'attempt'] },
  TO_BE_DELIVERED: { text: 'Expected Order Delivery' },
  READY_AT_STORE: {
    text: 'Order Ready at Store',
    way: 3,
    steps: 3,
    date: 'due',
    is: ['there', 'cancellable', 'forPickup'],
  },
  PICKEDUP: { text: 'Order Picked Up', way: 4, date: 'due', is: ['received', 'there'] },
  DELIVERED: {
    text: 'Order Delivered',
    way: 4,
    date: 'past',
    is: ['received', 'over', 'there', 'repeatable'],
  },
  PURCHASED_IN_STORE: {
    text: 'Purchased In-store',
    way: 4,
    is: ['received', 'over', 'there', 'repeatable', 'uncancellable'],
  },

  CANCEL_REQUEST: { text: 'Cancel Requested', is: ['cancelling'] },
  CANCELLED: {
    text: 'Order Cancelled',
    is: ['over', 'failed', 'calledOff', 'troubled', 'repeatable', 'early'],
  },
  LOST: { text: 'Order Cancelled', is: ['over', 'failed', 'calledOff', 'troubled', 'repeatable'] },

  RETURN_INITIATED: { date: 'past', is: ['over', 'turnedBack', 'repeatable'] },
  RETURN_PENDING: { date: 'past', is: ['over', 'turnedBack'] },
  RETURN_TO_ORIGIN: { text: 'Return Initiated', date: 'past', is: ['over', 'turnedBack'] },
  RETURN_RTO: { date: 'past', is: ['over'] },
  RETURN_REQUESTED: { date: 'past', is: ['received', 'over'] },
  RETURN_REQUEST_RAISED: { text: 'Return Requested', is: ['received'] },
  RETURN_REQUEST_CREATED: { date: 'past', is: ['received'] },
  RETURN_REQUEST_UPDATED: { is: ['received'] },
  RETURN_REQUEST_ON_HOLD: { is: ['received'] },
  RETURN_ACCEPTED: { date: 'past', is: ['received'] },
  RETURN_REQUEST_REJECTED: { text: 'Return Request Rejected', is: ['received'] },
  RVP_ASSIGNED: { text: 'Return Pickup Assigned', date: 'past', is: ['received', 'over'] },
  RETURN_PICKED_UP: { text: 'Return Items Picked', is: ['received'] },
  RETURN_REQUEST_PICKUP: { text: 'Return Items Picked', is: ['received'] },
  RETURN_PICKUP: { text: 'Return Successful', date: 'past', is: ['received', 'over', 'repeatable'] },
  RETURN_SUCCESSFUL: { date: 'past' },
  RETURN_REFUND_INITIATED: { text: 'Refund Initiated', is: ['received'] },
  RETURN_REFUND_COMPLETED: { is: ['received'] },
  RETURNED: { date: 'past', is: ['received', 'over'] },
  ITEMS_RETURNED: { date: 'past' },
};
