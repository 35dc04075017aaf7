/*
 * Lists, checks and describes coupons for the lines of business. The list and the check read the
 * same kind of request: they settle who asks, derive the type and amount from whatever members
 * were sent, and let the pricing functions judge the coupon. Their result holds either a reason
 * for refusal or a discount and cashback, which is then shaped for the application. Automatic
 * coupons and the public offers need no account and come straight from the table of coupons.
 */
import type { Context, Hono } from 'hono';
import { isOnBadDay, tenDigits } from '../core/accounts.ts';
import { contextOf } from '../core/context.ts';
import { couponOn, coupons, endOf, type Coupon } from '../core/coupons.ts';
import { DAY } from '../core/dates.ts';
import { membershipOf, orvanaPlans } from '../core/membership.ts';
import { round, rupees, spread, sumOf } from '../core/money.ts';
import { pictureAddress } from '../core/pictures.ts';
import { productOf } from '../pharmacy/catalogue.ts';
import { couponOnProducts, freeDeliveryFrom, helpsWith } from '../pharmacy/pricing.ts';

/**
 * Amounts may come as text, so they pass through Number before they are reckoned with.
 */
type Amount = number | string | null;
type Line = { quantity?: number; specialPrice?: Amount; mrp?: Amount };
type Product = Line & { sku?: string };
type Test = Line & { testId?: number };

/** What a coupon should apply to; each line of business sends its own members. */
type CouponRequest = {
  type?: string;
  mobile?: string;
  coupon?: string;
  billAmount?: Amount;
  /**
   * A plan is written here as "VELORA:" followed by its sub plan id.
   */
  packageIds?: string[];
  subscriptionType?: string;
  consultations?: { cost?: Amount }[];
  products?: Product[];
  diagnostics?: Test[];
};

const types: Coupon['type'][] = ['Pharmacy', 'Consult', 'diag', 'Subs'];

/**
 * A known type in the request wins. Otherwise the members decide, in this order: a subscription
 * type, consultations, diagnostics. Products, or nothing at all, mean Pharmacy.
 */
function typeOf({ type, subscriptionType, consultations, diagnostics }: CouponRequest) {
  const named = types.find((one) => one === type);
  return named ?? (subscriptionType ? 'Subs' : consultations ? 'Consult' : diagnostics ? 'diag' : 'Pharmacy');
}

/**
 * A special price of null falls back to the list price, but 0 stands as a price. With null, an mrp
 * of "120" and quantity 2 the line is worth 240.
 */
const priceOf = ({ specialPrice, mrp, quantity = 1 }: Line) => Number(specialPrice ?? mrp ?? 0) * quantity;

const listPriceOf = ({ mrp, quantity = 1 }: Line) => Number(mrp ?? 0) * quantity;

/**
 * An amount sent along goes before the sum of the lines, even if it is 0. Undefined means that
 * nothing was said about the amount, which callers treat differently from 0; an empty list of
 * lines gives 0.
 */
function amountOf({ billAmount, products, diagnostics }: CouponRequest) {
  if (billAmount != null && billAmount !== '') return Number(billAmount);
  const lines = diagnostics ?? products;
  return lines ? lines.reduce((sum, line) => sum + priceOf(line), 0) : undefined;
}

/** Who asks: the id token decides, and a number beside it must be the same. */
async function asked(c: Context) {
  // A body that cannot be read as JSON counts as an empty request.
  const body = await c.req.json<CouponRequest>().catch(() => ({}) as CouponRequest);
  const { account } = contextOf(c.req.raw);
  const mobile = c.req.query('mobile') || body.mobile;
  // Undefined makes the routes answer 403. Somebody without an account is let through, and counts
  // as a member only if a plan is being bought along.
  if (account && mobile && tenDigits(mobile) !== account.mobile) return undefined;
  // A plan that is being bought along counts; the order itself is checked again.
  const buysPlan = body.packageIds?.some((id) =>
    orvanaPlans.some(({ subPlanId }) => id === `VELORA:${subPlanId}`),
  );
  return { body, isMember: buysPlan || (!!account && !!membershipOf(account)) };
}

/**
 * Refusals travel with status 200 as well, so the application has to look at errorCode.
 */
const answer = (response: unknown) => ({ errorCode: 0, errorMsg: '', response });
const refusal = (errorMsg: string) => ({ errorCode: -1, errorMsg, response: null });

/** On a bad day the service cannot judge this coupon. */
const UNREADABLE = 'CHECKUP20';

/** Medicines are judged as their cart judges them, everything else by the amount. */
function worthOf(
  { code, type, from = 0 }: Pick<Coupon, 'code' | 'type'> & { from?: number },
  body: CouponRequest,
  isMember: boolean,
) {
  // Stays empty for types other than Pharmacy, which sends those on to the judgement by amount.
  const items = (type === 'Pharmacy' ? (body.products ?? []) : []).map(({ sku, quantity = 1 }) => ({
    product: productOf(sku),
    quantity,
  }));
  const known = items.flatMap(({ product, quantity }) => (product ? { product, quantity } : []));
  // Products are judged one by one only if the catalogue knows them all. With two lines and one
  // unknown sku, known has 1 entry and items 2, so the amount decides. If no amount was sent, the
  // coupon's own minimum stands in for it, so that a coupon from ₹500 is not refused merely
  // because the cart is unknown.
  return known.length && known.length === items.length
    ? couponOnProducts(code, known, isMember)
    : couponOn(
        code,
        type,
        amountOf(body) ?? from,
        isMember,
        body.diagnostics?.reduce((sum, test) => sum + listPriceOf(test), 0),
      );
}

/** Without an amount the list tells only who may use a coupon. */
function listed(coupon: Coupon, body: CouponRequest, isMember: boolean) {
  const amount = amountOf(body);
  const result = worthOf(coupon, body, isMember);
  // The presence of a reason is what marks a refusal; only without it may discount and cashback be
  // read.
  const isValid = !('reason' in result);
  // A coupon on the list price takes the place of the discounts that the items already have.
  const replaced = coupon.isOnMrp ? sumOf(body.diagnostics ?? [], listPriceOf) - (amount ?? 0) : 0;
  // Savings are what the coupon adds to the present prices. Take tests with a list price of 1000
  // that now cost 800: a coupon on the list price that takes off 300 replaces 200 and saves 100,
  // and one that takes off 150 shows 0, not a loss. Without an amount, savings and cashback are 0
  // even for a valid coupon.
  return {
    coupon: coupon.code,
    showCoupon: true,
    valid: isValid,
    exclusive: !!coupon.membersOnly,
    orvanaBenefits: !coupon.endsMemberPrices,
    textOffer: coupon.textOffer,
    message: coupon.from ? `On orders from ${rupees(coupon.from)}` : 'On every order',
    savings: isValid && amount !== undefined ? Math.max(0, round(result.discount - replaced)) : 0,
    cashback: isValid && amount !== undefined ? result.cashback : 0,
    validationMessage: isValid ? '' : result.reason,
  };
}

const isOffered = ({ isExpired }: Coupon) => !isExpired;

function listOf(body: CouponRequest, type: Coupon['type'], isMember: boolean) {
  const own = coupons.filter((coupon) => coupon.type === type && isOffered(coupon));
  const category = (name: string, chosen: Coupon[]) => ({
    category: name,
    couponDescList: chosen.map((coupon) => listed(coupon, body, isMember)),
  });
  // A group without coupons is left out, so the answer may have two groups, one or none.
  return [
    category(
      'Coupons for you',
      own.filter(({ membersOnly }) => !membersOnly),
    ),
    category(
      'For Orvana members',
      own.filter(({ membersOnly }) => membersOnly),
    ),
  ].filter(({ couponDescList }) => couponDescList.length);
}

function validated(body: CouponRequest, isMember: boolean) {
  const amount = amountOf(body) ?? 0;
  const result = worthOf({ code: body.coupon ?? '', type: typeOf(body) }, body, isMember);
  // A coupon that does not apply is still a successful answer, with valid set to false and the
  // reason given twice.
  if ('reason' in result) return { valid: false, reason: result.reason, message: result.reason };
  const { coupon, discount, cashback } = result;
  // The shares must rest on the prices that the coupon itself works on: list prices for a coupon
  // on the mrp, present prices otherwise.
  const baseOf = coupon.isOnMrp ? listPriceOf : priceOf;
  // The shares stand in the order of the tests, and the records below pick theirs by position.
  const discounts = spread(discount, (body.diagnostics ?? []).map(baseOf));
  // Cashback is named only if there is no discount. A discount of 0 with 50 cashback reads "You
  // get back", and a coupon with neither has an empty message.
  const saved = discount || cashback;
  // Tests and products are returned only if the request had them. A share of 90 on a test with
  // quantity 3 becomes a discountAmt of 30; a quantity of 0 divides by 1.
  return {
    valid: true,
    coupon: coupon.code,
    billAmount: amount,
    discount,
    cashback,
    orvanaBenefits: !coupon.endsMemberPrices,
    isMrp: !!coupon.isOnMrp,
    textOffer: coupon.textOffer,
    message: coupon.textOffer,
    successMessage: saved ? `You ${discount ? 'save' : 'get back'} ${rupees(saved)} with ${coupon.code}` : '',
    ...(body.diagnostics && {
      diagnostics: body.diagnostics.map((test, at) => ({
        testId: test.testId,
        quantity: test.quantity ?? 1,
        // Some coupons bring a free visit or health credits, and no discount.
        applicable: discounts[at]! > 0,
        onMrp: !!coupon.isOnMrp,
        freeHomeCollection: !!coupon.hasFreeVisit,
        // Not rounded: carts reckon it back by the quantity, and no coupon takes more than it says.
        discountAmt: discounts[at]! / (test.quantity || 1),
      })),
    }),
    ...(body.products && {
      products: body.products.map((product) => ({ ...product, couponFree: 0, applicable: true })),
    }),
  };
}

/**
 * The same two phrases build both description and terms, so the minimum and the limit to members
 * read alike in both.
 */
function offerRecord(origin: string, coupon: Coupon) {
  const { code, textOffer, from, membersOnly } = coupon;
  const least = from ? `On orders from ${rupees(from)}.` : 'On every order.';
  const whom = membersOnly ? ' For Orvana members.' : '';
  return {
    couponCode: code,
    header: textOffer,
    description: `${least}${whom} Enter the code in your cart.`,
    endDate: endOf(coupon).toLocaleDateString('en-CA'),
    logo: pictureAddress(origin, 'tile', 'seal-percent'),
    knowMore: `<p>Add medicines to your cart and enter ${code} under "Apply Coupon".</p>`,
    terms: `<p>${least}${whom} One coupon for each order.</p>`,
  };
}

/** What every order gets by itself. */
const freeDelivery = (origin: string) => ({
  couponCode: '',
  header: `Free delivery from ${rupees(freeDeliveryFrom)}`,
  endDate: new Date(Date.now() + 30 * DAY).toLocaleDateString('en-CA'),
  logo: pictureAddress(origin, 'tile', 'seal-percent'),
  knowMore: `<p>Add medicines worth ${rupees(freeDeliveryFrom)} or more to your cart.</p>`,
  terms: '<p>On every order, also together with a coupon.</p>',
});

export function couponRoutes(app: Hono) {
  app.post('/coupons/coupons', async (c) => {
    const found = await asked(c);
    if (!found) return c.json({ error: 'forbidden' }, 403);
    // A valid type in the address goes before what the body suggests.
    const type = types.find((one) => one === c.req.query('type')) ?? typeOf(found.body);
    return c.json(answer(listOf(found.body, type, found.isMember)));
  });
  app.post('/coupons/validate', async (c) => {
    const found = await asked(c);
    if (!found) return c.json({ error: 'forbidden' }, 403);
    const { coupon, mobile = '' } = found.body;
    if (!coupon) return c.json(refusal('Please enter a coupon code.'));
    // The number is taken from the body here, not from the address. This has to come before the
    // judgement, which knows nothing of bad days.
    if (coupon === UNREADABLE && isOnBadDay({ mobile: tenDigits(mobile) }))
      return c.json(refusal(`${coupon} cannot be checked at the moment.`));
    return c.json(answer(validated(found.body, found.isMember)));
  });
  app.get('/coupons/autoapply', (c) => {
    // A missing or unknown type matches no coupon and gives an empty list.
    const own = coupons.filter(({ type, automatic }) => automatic && type === c.req.query('type'));
    return c.json(answer(own.filter(isOffered).map(({ code }) => ({ coupon: code }))));
  });
  app.get('/coupons/offers', (c) => {
    const { sku, packageId = '' } = c.req.query();
    const product = productOf(sku);
    // Membership is read from the package ids alone, and decides here just which offers are shown
    // for a product.
    const isMember = packageId.split(',').some((id) => id.startsWith('VELORA:'));
    const own = coupons
      .filter((coupon) => coupon.type === 'Pharmacy' && isOffered(coupon))
      // The page of a product shows only what its reader can use on it.
      .filter((coupon) => !product || (helpsWith(coupon, product) && (isMember || !coupon.membersOnly)));
    const { origin } = new URL(c.req.url);
    const records = own.map((coupon) => offerRecord(origin, coupon));
    // Free delivery is added only to the general list. A sku that the catalogue does not know
    // leaves the coupons unfiltered, but still goes without that entry.
    return c.json(answer(sku ? records : [...records, freeDelivery(origin)]));
  });
}
