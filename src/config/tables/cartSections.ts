/**
 * Lays out the pharmacy cart as a tree of sections whose order comes from the order of the
 * arguments to `inOrder`. A section may hold `components` of the same type, and only the offers
 * section is given some, in a second step that copies it.
 */
export type CartSection = {
  section_key: string;
  /** From 1. */
  position: number;
  visible: boolean;
  components?: CartSection[];
};

/**
 * Positions are counted afresh in each call: 'offersDiscounts' is at 4 in the cart, while its own
 * 'orvanaBenefits' starts again at 1. Inserting a key moves all later ones down by one.
 */
const inOrder = (...keys: string[]): CartSection[] =>
  keys.map((section_key, index) => ({ section_key, position: index + 1, visible: true }));

/** The pharmacy cart from top to bottom. */
export const PHARMACY_CART_COMPONENT_ORDERING = inOrder(
  'address',
  'cartItems',
  'peopleAlsoBought',
  'offersDiscounts',
  'amountBreakdown',
  'savings',
  'prescription',
).map((section) =>
  section.section_key === 'offersDiscounts'
    ? { ...section, components: inOrder('orvanaBenefits', 'applyCoupon', 'hc') }
    : section,
);
