/*
 * Runs the choice of where a refund goes and ends at the review page. A mode that needs no account
 * goes there at once; UPI and bank first open their form, and the confirmed details are turned
 * into a refund account whose id goes along. Failures are logged and shown as an alert, and the
 * user stays on the form.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import { useBackPress } from '@/components/ui/useBackPress';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { failures } from '@/config/strings/failures';
import { useClient } from '@/graphql/client/context';
import { VERIFY_VPA } from '@/graphql/documents/payments/instruments';
import {
  CREATE_REFUND_DESTINATION_ACCOUNT,
  GET_REFUND_PAYMENT_MODES,
} from '@/graphql/documents/pharmacy/returns';
import type { VariablesOf } from '@/graphql/graphql';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { useSaving } from '@/helpers/useSaving';
import { CommonBugFender } from '@/platform/logging';
import { useReturnEvent } from '../events';
import type {
  ReturnRefundPreferenceParams,
  ReviewReturnOrderParams,
} from '@/components/shared/orders/medicines/returns';
import { isBankAccount, type BankDetails } from './accounts';

/**
 * Taken from the mutation, so a change of its input shows up here as a type error.
 */
type Account = VariablesOf<typeof CREATE_REFUND_DESTINATION_ACCOUNT>['refund_destination_account_input'];

export function useReturnRefundPreference(params: ReturnRefundPreferenceParams) {
  // `choices` is what the review page gets back unchanged. `screen` and `paymentType` are taken
  // out, as they matter only here.
  const { screen, paymentType, ...choices } = params;
  const { orderId, order } = choices;
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const { showVelAlert } = useUIElements();
  const report = useReturnEvent(order);
  const saving = useSaving();
  const modes = usePayoutModes(orderId);

  // The three views are one screen, which keeps what is typed.
  const show = (next: ReturnRefundPreferenceParams['screen']) =>
    navigation.navigate(AppRoutes.ReturnRefundPreference, { ...params, screen: next });
  // Leaves the page only from the list; from either form it leads to the list.
  const goBack = () => (screen === 'showAll' ? navigation.goBack() : show('showAll'));
  // The summary above leads back to the view that it was opened from.
  useBackPress(useIsFocused() && screen !== 'showAll', goBack);

  // Any payment type but `CASHLESS_COD` is passed on as `COD`. `refundAccountId` is `null` for
  // modes without an account.
  const review = (codType: string, refundAccountId: string | null) =>
    navigation.navigate(AppRoutes.ReviewReturnOrder, {
      ...choices,
      refundType: paymentType === 'CASHLESS_COD' ? 'CASHLESS_COD' : 'COD',
      codType,
      refundAccountId,
    } satisfies ReviewReturnOrderParams);

  function choose(mode: string) {
    // Not awaited, so the next view does not wait for the event.
    void report('RETURN_REFUND_PREFERENCE', { refundPreference: mode });
    if (mode === 'UPI') show('showUpi');
    else if (mode === 'BANK_ACCOUNT') show('showBank');
    else review(mode, null);
  }

  // Handles its own failures and does not pass them on. The review page opens only once there is
  // an id.
  async function create(mode: 'UPI' | 'BANK_ACCOUNT', account: Account) {
    try {
      const sending = client.mutate({
        mutation: CREATE_REFUND_DESTINATION_ACCOUNT,
        variables: { refund_destination_account_input: account, service_order_id: String(orderId) },
      });
      const { data } = await inTime(sending, 'Creating the refund account');
      const id = data.createRefundDestinationAccount?.refund_account_id;
      // An answer without an id counts as a failure and takes the same way through `catch`.
      if (!id) throw new Error('No refund account was created');
      void report('RETURN_REFUND_ACCOUNT_DETAILS_CONFIRM', { refundPreference: mode });
      review(mode, id);
    } catch (error) {
      void CommonBugFender('createRefundDestinationAccount', error);
      showVelAlert({ title: common.uhOh, description: failures.genericError });
    }
  }

  // Gives `true` only for the status `VALID`. An invalid address and a failed check both give
  // `false`, each after its own alert, so the caller need not show another.
  async function isKnownUpiId(vpa: string) {
    try {
      const sending = client.mutate({
        mutation: VERIFY_VPA,
        variables: { verifyVPA: { vpa } },
      });
      const { data } = await inTime(sending, 'Verifying the UPI id');
      if (data.verifyVPA?.status === 'VALID') return true;
      showVelAlert({ title: 'Something wrong', description: 'UPI address is invalid' });
    } catch (error) {
      void CommonBugFender('verifyVPA', error);
      showVelAlert({
        title: 'Something wrong! Unable to validate upi address',
        description: 'Please try again!',
      });
    }
    return false;
  }

  // The order decides the message: two different numbers are reported as a mismatch even if one of
  // them is also too short. Nothing is sent until both checks pass.
  function confirmBank(details: BankDetails) {
    const { account, confirmed, bank, ifsc } = details;
    if (account !== confirmed)
      return showVelAlert({ title: common.uhOh, description: 'Account numbers mismatch' });
    if (!isBankAccount(details))
      return showVelAlert({ title: common.uhOh, description: 'Incorrect bank details' });
    return void saving.run('ReturnRefundPreference_bank', () =>
      create('BANK_ACCOUNT', {
        account_type: 'BANK_ACCOUNT',
        bank_account: { name: bank, account_number: account, ifsc },
      }),
    );
  }

  const confirmUpi = (address: string) =>
    void saving.run('ReturnRefundPreference_upi', async () => {
      // Verifying and creating form one saving step, and no account is created for an address that
      // was not confirmed as valid.
      if (await isKnownUpiId(address)) await create('UPI', { account_type: 'VPA', vpa: { address } });
    });

  return { modes, goBack, choose, confirmBank, confirmUpi };
}

/**
 * Loads the names of the payout modes for an order. `names` is an empty list until there is an
 * answer, so the view can map over it at any time.
 */
function usePayoutModes(orderId: number) {
  const client = useClient();
  const { state, answer: names = [] } = useLoad(
    'getRefundPayoutMode',
    async () => {
      const variables = { order_id: String(orderId) };
      const { data } = await client.query({ query: GET_REFUND_PAYMENT_MODES, variables });
      // `flatMap` drops entries without a name: `UPI` and `null` become just `UPI`.
      return (data.getRefundPayoutMode ?? []).flatMap(({ name }) => name ?? []);
    },
    { onFailure: (error) => handleGraphQlError(error) },
  );
  return { names, isLoading: state === 'loading' };
}
