/**
 * Describes a cart and the answers about it as plain records, written by hand under names that
 * serverCalls.ts also uses for types derived from the queries. Nearly every value may be null or
 * missing, so whoever reads one has to cover both cases.
 */
type Maybe<Value> = Value | null | undefined;

export type CartLine = {
  sku?: Maybe<string>;
  name?: Maybe<string>;
  quantity?: Maybe<number>;
  price?: Maybe<number>;
  sellingPrice?: Maybe<number>;
  storeType?: Maybe<string>;
  tatCity?: Maybe<string>;
  tatDuration?: Maybe<string | number>;
  /**
   * Lets a line carry fields that are not named here; they come out as unknown and need a check
   * before use.
   */
  [field: string]: unknown;
};

export type CartData = {
  patientId?: Maybe<string>;
  medicineOrderCartLineItems: CartLine[] | null;
  amount: Record<string, unknown> | null;
  address: { id?: Maybe<string>; [field: string]: unknown } | null;
  couponDetails: Record<string, unknown> | null;
  prescriptionDetails: Record<string, unknown>[] | null;
  prescriptionType?: Maybe<string>;
  subscriptionDetails: Record<string, unknown> | null;
  noOfShipments?: Maybe<number>;
  isHCPreferred?: Maybe<boolean>;
  reminderDetails: Record<string, unknown> | null;
};

/** What both cart operations answer. */
export type CartAnswer = {
  message: { showOnlyAtCart?: Maybe<boolean>; value?: Maybe<string> } | null;
  data?: Maybe<CartData>;
};

export type NonCartAnswer = { nonCartTat?: Maybe<{ tatHours?: Maybe<string | number> }> };
