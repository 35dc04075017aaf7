/*
 * Gathers the saved cards, wallets, UPI apps, pay-later accounts and rewards that count as
 * preferred. Wallets and pay-later accounts used lately come before linked ones, and the groups
 * other than cards are narrowed by what is allowed, offered, installed or has a balance. A
 * separate test at the end decides whether there is reason enough for the block, and without one
 * the lists are dropped and undefined is returned.
 */
import { compact } from 'es-toolkit/array/compact';
import type { PaymentMethod, PreferredMethods } from '@/components/shared/payment/types';
import { AppConfig } from '@/config/AppConfig';
import { PAYMENT_METHOD_CODE, PAYMENT_METHOD_NAME } from '@/config/tables/paymentMethods';
import type { PreferredPaymentsProps } from '../../sections';
import { isInstalled } from '../upi/installed';
import { linkedAccount } from '../wallets/accounts';
import { canPayLater, payLaterState } from './payLaterState';

const { AMAZONPAY, LAZYPAY, PHONEPE, PhonePe } = PAYMENT_METHOD_CODE;

type List<Item> = readonly (Item | null)[] | null | undefined;
type Group = { name: string | null; payment_methods: List<PaymentMethod> };

/**
 * Only the first group of that name is read, and a missing group or null entries give a shorter or
 * empty list.
 */
const methodsNamed = (groups: List<Group>, name: string) =>
  compact(groups?.find((group) => group?.name === name)?.payment_methods ?? []);

/** Those used lately. What their accounts need to pay later is told of methods on offer alone. */
const usedMethods = (preferred: PreferredMethods | null | undefined, name: string): PaymentMethod[] =>
  compact(
    preferred?.recently_used_or_defined?.find((group) => group?.name === name)?.payment_methods ?? [],
  ).map((method) => ({ ...method, pay_later_details: null }));

const codeOf = (method: PaymentMethod) => method.payment_method_code ?? '';

const withOwnLogo = (method: PaymentMethod): PaymentMethod =>
  codeOf(method) === AMAZONPAY
    ? {
        ...method,
        payment_method_name: PAYMENT_METHOD_NAME.AMAZON_PAY,
        image_url: AppConfig.Configuration.amazonPayLogo,
      }
    : method;

type Known = Pick<
  PreferredPaymentsProps,
  | 'amount'
  | 'preferredPayments'
  | 'allModes'
  | 'availableUPIApps'
  | 'eligibleApps'
  | 'createdWallets'
  | 'showPhonePeWallet'
>;

/** What the user pays with most likely; nothing where that is not worth a block of its own. */
export function preferredMethods({ amount, preferredPayments, allModes, createdWallets, ...known }: Known) {
  const linked = compact(preferredPayments?.linked_wallets ?? []);
  const offered = {
    wallets: methodsNamed(allModes, 'WALLET'),
    payLater: methodsNamed(allModes, 'PAY_LATER'),
  };

  const isOffered = (methods: PaymentMethod[], code: string) => methods.some((one) => codeOf(one) === code);
  /** The methods used lately, and then those that are linked, each with the offers made for it here. */
  const withLinked = (name: string, methods: PaymentMethod[]) => [
    ...usedMethods(preferredPayments, name),
    ...linked.flatMap(({ wallet, offers }) =>
      methods.filter((method) => codeOf(method) === wallet).map((method) => ({ ...method, offers })),
    ),
  ];
  /** By its code an account that is linked first, by its name what needs nothing but a tap. */
  const isUsableHere = (codeOrName: string | null) =>
    codeOrName !== LAZYPAY && (known.showPhonePeWallet || (codeOrName !== PHONEPE && codeOrName !== PhonePe));
  // Undefined where no entry has the code. Such an account can still be listed as one to link, but
  // gives no reason of its own to show the block.
  const eligibility = (method: PaymentMethod) =>
    known.eligibleApps.find((app) => app.paymentMethod === codeOf(method));
  const accountOf = (method: PaymentMethod) => linkedAccount(codeOf(method), createdWallets, linked);

  // Looks at the group before any filtering, so this can hold while the wallets below come out
  // empty.
  const hasRecentWallets = preferredPayments?.recently_used_or_defined?.some(
    (group) => group?.name === 'WALLET' && group.payment_methods,
  );
  const cards = compact(preferredPayments?.saved_cards?.cards ?? []);
  // A wallet both used lately and linked is listed twice, once from each source. Linkable or
  // linked wallets must also be among those offered now, while the rest are judged by name alone.
  const wallets = withLinked('WALLET', offered.wallets)
    .map((method) => ({ method: withOwnLogo(method), account: accountOf(method) }))
    .filter(({ method, account }) =>
      method.is_linkable_app || account
        ? isUsableHere(codeOf(method)) && isOffered(offered.wallets, codeOf(method))
        : isUsableHere(method.payment_method_name),
    );
  const apps = usedMethods(preferredPayments, 'UPI').filter(
    (method) => isUsableHere(method.payment_method_name) && isInstalled(method, known.availableUPIApps),
  );
  // Goes back to the offered methods because the ones used lately have lost their
  // pay_later_details. Only the offers are kept from the used entry, and an account no longer
  // offered drops out.
  const payLater = withLinked('PAY_LATER', offered.payLater)
    .flatMap((used) =>
      offered.payLater
        .filter((method) => codeOf(method) === codeOf(used))
        .map((method) => ({ ...method, offers: used.offers })),
    )
    .map((method) => {
      const [eligible, account] = [eligibility(method), accountOf(method)];
      return { method, eligible, account, state: payLaterState(amount, eligible, account) };
    })
    .filter(({ state }) => state !== 'none');
  const rewards = usedMethods(preferredPayments, 'REWARD').filter(
    ({ reward_details }) => reward_details?.balance,
  );

  // Linked accounts count here even if filtering removed them, and rewards do not count at all.
  // For an amount of 199, a recent pay-later account with a balance of 100 gives no block, while
  // one with 199 does and brings the rewards along.
  const isWorthIt =
    hasRecentWallets ||
    cards.length + apps.length + linked.length > 0 ||
    usedMethods(preferredPayments, 'PAY_LATER').some((method) => canPayLater(amount, eligibility(method)));
  return isWorthIt ? { cards, wallets, apps, payLater, rewards } : undefined;
}

type Preferred = NonNullable<ReturnType<typeof preferredMethods>>;
/**
 * Derived from the result above, so a change to the lists reaches the rows without a second type
 * to keep in step.
 */
export type PreferredWallet = Preferred['wallets'][number];
export type PreferredPayLater = Preferred['payLater'][number];
