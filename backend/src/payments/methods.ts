/*
 * Builds the checkout's answer about how an order can be paid: offers, saved cards, all groups of
 * methods, and a preferred section with recent methods and linked wallets. The resolver gathers
 * the account, origin, amount and closed groups into one scene, which is handed down from group to
 * method to the details of pay later or rewards. Outages depend on the account as well as on the
 * method, so saved cards and listed methods go through the same rule.
 */
import {
  banks,
  cardBrands,
  cred,
  featuredBanks,
  payLater,
  rewards,
  upiApps,
  wallets,
  type MethodRow,
} from '../../demo/paymentMethods.ts';
import { isOnBadDay, type Account } from '../core/accounts.ts';
import { originOf, type Context } from '../core/context.ts';
import { pictureAddress } from '../core/pictures.ts';
import type { BusinessLine } from '../core/purchases.ts';
import { customerIdOf } from './customers.ts';
import { cardRecord, instrumentsOf, walletRecord } from './instruments.ts';
import { offerList, offersFor } from './offers.ts';
import { takesCash } from './orderAmounts.ts';
import { ownPaymentOrder } from './paymentOrders.ts';

const oldest = '1.0.0';

type Scene = { origin: string; account: Account; amount: number; closed: string[] };

/**
 * An account that has not linked this wallet is treated as having a balance of 5000, so an amount
 * of 5000 is eligible and 5001 is not. Once linked, the wallet's own balance decides.
 */
function payLaterDetails({ account, amount }: Scene, { code, linksFirst }: MethodRow) {
  const wallet = instrumentsOf(account).wallets.find((one) => one.code === code);
  // The third of next month. Months count from 0, and Date carries an overflow into the next year,
  // so December (11 + 1) gives 3 January.
  const due = new Date(new Date().getFullYear(), new Date().getMonth() + 1, 3);
  return {
    balance: wallet?.balance ?? 5000,
    eligible: amount <= (wallet?.balance ?? 5000),
    linked: !!wallet,
    payment_flow: linksFirst ? 'FIRST_LINK_THEN_PAY' : 'LINK_AND_PAY',
    wallet_token: wallet?.token ?? null,
    due_date: due.toLocaleDateString('en-IN', { day: 'numeric', month: 'short' }),
  };
}

function rewardDetails({ account, amount }: Scene, { code }: MethodRow) {
  const { points } = instrumentsOf(account);
  return {
    balance: points,
    is_eligible: points >= amount,
    payment_method: code,
    payment_method_type: 'REWARD',
    gateway_error_message: points >= amount ? null : 'You do not have enough points for this payment',
    redeemable_info: { type: 'AMOUNT', value: points },
  };
}

/**
 * On a bad day, badDay takes the place of outage when it is set. Without it, a method that has
 * some outage counts as DOWN, and one with neither stays without an outage.
 */
type Works = { outage?: string; badDay?: string };

/** On a bad day what else only fails often does not work at all. */
const outageOn = (account: Account, { outage, badDay }: Works) =>
  isOnBadDay(account) ? (badDay ?? (outage && 'DOWN')) : outage;

/**
 * Gives one entry or an empty array, so that flatMap over all banks keeps just those with an
 * outage.
 */
function outageList(account: Account, code: string, works: Works) {
  const outage_status = outageOn(account, works);
  return outage_status ? [{ bank_code: code, outage_status }] : [];
}

function methodRecord(scene: Scene, type: string, row: MethodRow) {
  const { account } = scene;
  return {
    payment_method_code: row.code,
    payment_method_name: row.name,
    image_url: pictureAddress(scene.origin, 'tile', row.icon, row.name),
    minimum_supported_version: oldest,
    is_linkable_app: !!row.linkable,
    linking_mobile_number_editable: !!row.editable,
    upstream_mode: row.upstream ?? type,
    pay_later_details: type === 'PAY_LATER' ? payLaterDetails(scene, row) : null,
    reward_details: type === 'REWARD' ? rewardDetails(scene, row) : null,
    // A card has the outage of the bank that issued it.
    outage_list:
      type === 'CARD'
        ? banks.flatMap((bank) => outageList(account, bank.cardCode, bank))
        : outageList(account, row.code, row),
    offers: offersFor(type, row.code, scene.amount),
  };
}

/**
 * The order of the keys is the order of the modes in the answer. The two slices cut banks at the
 * same index, so each bank is in exactly one group. Groups without rows still appear, with an
 * empty list of methods.
 */
const groups: Record<string, MethodRow[]> = {
  UPI: upiApps,
  CARD: cardBrands,
  WALLET: wallets,
  PAY_LATER: payLater,
  FEATURED_BANKS: banks.slice(0, featuredBanks),
  OTHER_BANKS: banks.slice(featuredBanks),
  CRED: cred,
  REWARD: rewards,
  HEALTH_CREDITS: [],
  VOUCHER: [],
  COD: [],
};
const rare = ['PAY_LATER', 'REWARD'];
/** Offered behind a further tap. Buyers of medicines see all ways at once. */
const closedFor: Record<BusinessLine, string[]> = {
  pharma: [],
  consult: [...rare, 'CRED'],
  diagnostics: [...rare, 'COD'],
  subscription: [...rare, 'CARD', 'VOUCHER'],
  packages: [...rare, 'UPI', 'WALLET'],
  vaccination: [...rare, 'FEATURED_BANKS'],
};

const banners: Record<string, string> = { PAY_LATER: 'Order now and pay next month' };

const modeRecord = (scene: Scene, name: string, rows: MethodRow[]) => ({
  name,
  state: scene.closed.includes(name) ? 'CLOSE' : 'OPEN',
  minimum_supported_version: oldest,
  banner_text: banners[name] ?? '',
  payment_methods: rows.map((row) => methodRecord(scene, name, row)),
});

type MethodsArguments = { payment_order_id: string; prepaid_amount: number };

export function getPaymentMethodsV3(
  _: unknown,
  { payment_order_id, prepaid_amount: amount }: MethodsArguments,
  context: Context,
) {
  const order = ownPaymentOrder(context, payment_order_id);
  const { account } = order;
  const { businessLine } = order.purchases[0]!;
  const scene = { origin: originOf(context), account, amount, closed: closedFor[businessLine] };
  const { cards, wallets: linked, recent } = instrumentsOf(account);
  const savedCards = cards.map((card) => {
    const record = cardRecord(card);
    const outage = outageOn(account, record);
    // The outage stands after the spread so that the one worked out for this account wins over the
    // record's own.
    return { ...record, outage, offers: offersFor('CARD', record.card_brand ?? '', amount) };
  });
  const saved = { customer_id: customerIdOf(account), merchantId: 'velorahub' };
  // Buyers of medicines are told why they cannot pay in cash.
  const listsCash = businessLine === 'pharma' || takesCash(order);
  // Cash on delivery is the one group that can be missing from the list; groups closed for a
  // business line stay listed with the state CLOSE.
  const names = Object.keys(groups).filter((name) => name !== 'COD' || listsCash);
  // The Set keeps the first appearance of each type, so recent use of UPI, WALLET and UPI again
  // gives one UPI mode with both its methods, then WALLET. A method that its group no longer holds
  // yields no row.
  const recentModes = [...new Set(recent.map(({ type }) => type))].flatMap((type) => {
    const rows = recent.flatMap((one) =>
      one.type === type ? (groups[type] ?? []).filter(({ code }) => code === one.method) : [],
    );
    // A type left without rows is dropped. Cards are skipped here because the preferred section
    // lists a saved card of its own.
    return rows.length && type !== 'CARD' ? [modeRecord(scene, type, rows)] : [];
  });
  return {
    offers: offerList(amount),
    saved_card_list: { ...saved, cards: savedCards },
    all_payment_modes: names.map((name) => modeRecord(scene, name, groups[name]!)),
    preferred_payment_methods: {
      saved_cards: { ...saved, cards: savedCards.filter(({ expired }) => !expired).slice(0, 1) },
      recently_used_or_defined: recentModes,
      linked_wallets: linked.map((wallet) => ({
        ...walletRecord(scene.origin, wallet),
        offers: offersFor('WALLET', wallet.code, amount),
      })),
    },
  };
}
