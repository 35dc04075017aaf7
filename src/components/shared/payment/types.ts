import type { GET_PAYMENT_METHODS } from '@/graphql/documents/payments/orders';
import type { ResultOf } from '@/graphql/graphql';
import type { PlanInCart } from '@/providers/diagnosticsCartValues';
import type { orderedCart } from '@/store/pharmacyCart/terms';

export type BusinessLine =
  'consult' | 'diagnostics' | 'pharma' | 'subscription' | 'vaccination' | 'paymentLink' | 'doctorPackage';

/** The product line's own record of what is paid for. It travels on to the line's result screen. */
export type OrderDetails = {
  orderId?: string | number | null;
  displayId?: string | number | null;
  /** For whom of the family it is; absent where it is for all. */
  patientIds?: readonly string[];
  slotDateTimeInUTC?: string | null;
  orderStatus?: string | null;
  ctDisplayIds?: string | null;
  attributesObj?: { isMultiUhid?: boolean | null } | null;
  orvanaParams?: Record<string, unknown>;
  /** The cart that medicines were ordered from. */
  cart?: ReturnType<typeof orderedCart>;
} & Record<string, unknown>;

/** What every product line opens the payment screen with. */
export type PaymentParams = {
  /** The payment order; a retry replaces it. */
  paymentId: string;
  /** In rupees. */
  amount: number;
  businessLine: BusinessLine;
  orderDetails: OrderDetails;
  /** What is not sold again while a bank decides, named by `goods` of `helpers/payments/bankPayments`. */
  paysFor?: readonly string[];
  /** The user's number at the payment service. */
  customerId?: string | null;
  /** "deeplink" where a payment link opened the screen. */
  movedFrom?: string;
  isDiagOrder?: boolean;
  isPharmaOrder?: boolean;
  hcEnabled?: boolean;
  ctsource?: string;
  // Lab tests
  eventAttributes?: Record<string, unknown>;
  verticalSpecificData?: Record<string, unknown>;
  isOrvanaAddedToCart?: boolean;
  /** The membership that is bought with the tests. */
  selectedOrvanaPlan?: PlanInCart;
  isResampleFlow?: boolean;
  /** The placed order that tests are to join. */
  modifiedOrder?: Record<string, unknown> | null;
  // Medicines
  disableCOD?: boolean;
  paymentCodMessage?: string | null;
  checkoutEventAttributes?: Record<string, unknown>;
  cleverTapCheckoutEventAttributes?: Record<string, unknown>;
  transactionId?: string | number;
  orders?: readonly unknown[];
  // Consultations
  delayExpected?: boolean;
  delayTime?: number;
  cashbackAmount?: number;
  cashbackEnabled?: boolean;
  doctorId?: string;
  /** Consultation packages. */
  oneTapPatient?: unknown;
};

export type PaymentOutcome = 'success' | 'pending';

type Present<Value> = NonNullable<Value>;

export type PaymentMethodsAnswer = Present<ResultOf<typeof GET_PAYMENT_METHODS>['getPaymentMethodsV3']>;
export type Offer = Present<Present<PaymentMethodsAnswer['offers']>[number]>;
export type PaymentMode = Present<Present<PaymentMethodsAnswer['all_payment_modes']>[number]>;
export type PaymentMethod = Present<Present<PaymentMode['payment_methods']>[number]>;
/** The offer that comes with one method. */
export type MethodOffer = Present<Present<PaymentMethod['offers']>[number]>;
export type StoredCard = Present<Present<Present<PaymentMethodsAnswer['saved_card_list']>['cards']>[number]>;
export type PreferredMethods = Present<PaymentMethodsAnswer['preferred_payment_methods']>;
