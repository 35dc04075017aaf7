import type { Maybe } from '@/common/maybe';

/** The catalogue gives numbers; the cart and the routes make texts of them. */
export type ItemId = string | number;

/** What a member gets back in health credits. */
export type Cashback = {
  cashbackType?: Maybe<string>;
  cashbackValue?: Maybe<number>;
  /** Rupees. */
  cashbackAmount?: Maybe<number>;
  offerDescription?: Maybe<string>;
  showPercent?: Maybe<boolean>;
};

/** What an item costs under one plan: "ALL", "ORVANA" for members or "SPECIALDISCOUNTS". */
export type PricingEntry = {
  /** The list price. */
  mrp?: Maybe<number>;
  price?: Maybe<number>;
  groupPlan?: Maybe<string>;
  status?: Maybe<string>;
  startDate?: Maybe<string>;
  endDate?: Maybe<string>;
  showDiscountPercent?: Maybe<boolean>;
  additionalOrvanaCashback?: Maybe<Cashback>;
};

export type PricingEntries = Maybe<readonly Maybe<PricingEntry>[]>;

/** The prices that an item carries in the cart, in rupees. */
export type CartPrices = {
  /** The list price; `specialPrice` is what everybody pays. */
  price?: number;
  specialPrice?: number;
  /** List price and price for members. */
  orvanaPrice?: number;
  orvanaSpecialPrice?: number;
  /** List price and price under a special discount. */
  discountPrice?: number;
  discountSpecialPrice?: number;
  /** The plan that applies. */
  groupPlan?: string;
  /** What the tests of a package would cost one by one. */
  packageMrp?: number;
  additionalCashback?: Cashback;
  showDiscountPercent?: boolean;
};

/** One lab test or package in the cart. The device keeps it, so the names stay. */
export type DiagnosticsCartItem = CartPrices & {
  id: ItemId;
  name?: string;
  /** "MALE", "FEMALE" or "ALL". */
  gender?: string;
  mou?: number;
  thumbnail?: string;
  collectionMethod?: string;
  /** The tests in it; more than one make a package. */
  inclusions?: number[];
  /** In the list of a patient: it is booked for them. */
  isSelected?: boolean;
  parameterCount?: number;
};

/** What one patient has in the cart. */
export type DiagnosticsPatientCartItem = { patientId: string; cartItems: DiagnosticsCartItem[] };
