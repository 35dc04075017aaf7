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
  | 'uncancellable';

type Meaning = {
  /** How the user reads the status; without a text the name of the status is shown. */
  text?: string;
  is?: readonly OrderTrait[];
  /** How far the order has come, in quarters of its way to the user. */
  way?: 1 | 2 | 3 | 4;
};

/** Everything that the application knows of the statuses of medicine orders, the returned ones included. */
export const medicineOrderStatuses: Record<string, Meaning | undefined> = {
  PAYMENT_PENDING: { is: ['uncancellable'] },
  PAYMENT_FAILED: { is: ['over', 'failed', 'troubled', 'repeatable', 'uncancellable'] },
  PAYMENT_ABORTED: { is: ['over', 'failed', 'uncancellable'] },
  PAYMENT_SUCCESS: { is: ['cancellable'] },
  ORDER_FAILED: { is: ['failed', 'uncancellable'] },

  CONSULT_PENDING: { is: ['cancellable'] },
  CONSULT_COMPLETED: { is: ['cancellable'] },
  PRESCRIPTION_UPLOADED: { way: 1, is: ['cancellable'] },
  PRESCRIPTION_IN_VERIFICATION: { text: 'Order Placed', is: ['cancellable'] },
  ORDER_PLACED: { way: 1, is: ['cancellable'] },
  ORDER_CONFIRMED: { is: ['cancellable'] },
  ON_HOLD: { is: ['troubled', 'cancellable'] },
  READY_FOR_VERIFICATION: { is: ['cancellable'] },
  VERIFICATION_DONE: { text: 'Order Verified', is: ['cancellable'] },
  PRESCRIPTION_VERIFIED: { text: 'Order Verified', is: ['cancellable'] },
  ORDER_VERIFIED: { way: 2, is: ['cancellable'] },

  ORDER_BILLED: { text: 'Order Billed and Packed', way: 3 },
  PACKED: { text: 'Billed and Packed' },
  SHIPPED: { way: 3 },
  OUT_FOR_DELIVERY: { text: 'Out for Delivery', way: 3 },
  DELIVERY_ATTEMPTED: { text: 'Delivery Attempted' },
  TO_BE_DELIVERED: { text: 'Expected Order Delivery' },
  READY_AT_STORE: { text: 'Order Ready at Store', way: 3, is: ['there', 'cancellable'] },
  PICKEDUP: { text: 'Order Picked Up', way: 4, is: ['received', 'there'] },
  DELIVERED: { text: 'Order Delivered', way: 4, is: ['received', 'over', 'there', 'repeatable'] },
  PURCHASED_IN_STORE: {
    text: 'Purchased In-store',
    way: 4,
    is: ['received', 'over', 'there', 'repeatable', 'uncancellable'],
  },

  CANCEL_REQUEST: { text: 'Cancel Requested', is: ['cancelling'] },
  CANCELLED: { text: 'Order Cancelled', is: ['over', 'failed', 'calledOff', 'troubled', 'repeatable'] },
  LOST: { text: 'Order Cancelled', is: ['over', 'failed', 'calledOff', 'troubled', 'repeatable'] },

  RETURN_INITIATED: { is: ['over', 'turnedBack', 'repeatable'] },
  RETURN_PENDING: { is: ['over', 'turnedBack'] },
  RETURN_TO_ORIGIN: { text: 'Return Initiated', is: ['over', 'turnedBack'] },
  RETURN_RTO: { is: ['over'] },
  RETURN_REQUESTED: { is: ['received', 'over'] },
  RETURN_REQUEST_RAISED: { text: 'Return Requested', is: ['received'] },
  RETURN_REQUEST_CREATED: { is: ['received'] },
  RETURN_REQUEST_UPDATED: { is: ['received'] },
  RETURN_REQUEST_ON_HOLD: { is: ['received'] },
  RETURN_ACCEPTED: { is: ['received'] },
  RETURN_REQUEST_REJECTED: { text: 'Return Request Rejected', is: ['received'] },
  RVP_ASSIGNED: { text: 'Return Pickup Assigned', is: ['received', 'over'] },
  RETURN_PICKED_UP: { text: 'Return Items Picked', is: ['received'] },
  RETURN_REQUEST_PICKUP: { text: 'Return Items Picked', is: ['received'] },
  RETURN_PICKUP: { text: 'Return Successful', is: ['received', 'over', 'repeatable'] },
  RETURN_REFUND_INITIATED: { text: 'Refund Initiated', is: ['received'] },
  RETURN_REFUND_COMPLETED: { is: ['received', 'over'] },
  RETURNED: { is: ['received', 'over'] },
};
