/*
 * Holds the state and the payment flow of the screen that lists all banks. A payment first tells
 * the back end how the order is paid, receives a client token in return, and only with that token
 * starts the net banking transaction in the SDK. Success and failure both end with a Back message,
 * and a failure also logs the error and shows an alert. The order to pay, its amount and the banks
 * come from the route params and are not fetched here.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { PubSubTypes } from '@/common/pubSubTypes';
import { inTime } from '@/common/inTime';
import type { BusinessLine, OrderDetails } from '@/components/shared/payment/types';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { AppConfig } from '@/config/AppConfig';
import { general } from '@/config/strings/general';
import { useClient } from '@/graphql/client/context';
import {
  CREATE_ORDER,
  INITIATE_DIAGNOSTIC_ORDER_PAYMENT_V2,
  UPDATE_ORDER,
} from '@/graphql/documents/payments/orders';
import { storeCode } from '@/graphql/thisDevice';
import { PaymentTxnInitiated } from '@/helpers/analytics/paymentEvents';
import { useNewestWins } from '@/helpers/newestWins';
import { publish } from '@/platform/bus';
import { CommonBugFender } from '@/platform/logging';
import { InitiateNetBankingTxn } from '@/platform/payments';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import type { BankEntry } from './Bank';

/**
 * What a caller must pass when it navigates here. orderDetails may be missing; it only supplies
 * the display id for analytics.
 */
export type OtherBanksParams = {
  paymentId: string;
  amount: number;
  banks: BankEntry[];
  orderDetails?: OrderDetails;
  businessLine: BusinessLine;
  /** The health credits that the payment spends; `healthCredits` are all that the user has. */
  burnHc: number;
  healthCredits: number;
};

export function useOtherBanks() {
  const { params } = useRoute<RouteProp<{ OtherBanks: OtherBanksParams }>>();
  const { paymentId, amount, businessLine, burnHc, healthCredits } = params;
  const client = useClient();
  const patient = useCurrentPatient();
  const { authToken, setauthToken } = useAppCommonData();
  const { showVelAlert } = useUIElements();
  const orders = useNewestWins();
  const [selectedBank, selectBank] = useState<BankEntry>();
  const [isPaying, setPaying] = useState(false);

  /** Tells the back end how the order is paid, and resolves with the token for the payment. */
  async function updateOrder() {
    // Both mutations below take this same input. Nothing is left to collect in cash, so the whole
    // amount is sent as prepaid, with the spent health credits beside it.
    const variables = {
      order_input: {
        payment_order_id: paymentId,
        health_credits_used: burnHc,
        cash_to_collect: 0,
        prepaid_amount: amount,
        store_code: storeCode,
        is_mobile_sdk: true,
        return_url: AppConfig.Configuration.baseUrl,
      },
    };
    // An auth token in the app data means the order is updated; without one it is created through
    // the other mutation. The two answers differ only in the field that holds the order.
    const order = authToken
      ? (await client.mutate({ mutation: UPDATE_ORDER, variables })).data.updateOrderDetails
      : (await client.mutate({ mutation: CREATE_ORDER, variables })).data.createOrderV2;
    const token = order?.mobile_token?.client_auth_token;
    // An answer without a token counts as a failure. Throwing sends it down the same path as a
    // network error, so the SDK is never started without a token.
    if (!token) throw new Error('The order has no token to pay with');
    return token;
  }

  function pay({ payment_method_code: code }: BankEntry) {
    // Once a render has seen isPaying, further presses end here, before a second event or mutation
    // is sent.
    if (isPaying) return;
    setPaying(true);
    PaymentTxnInitiated(
      {
        mobileNumber: patient?.mobileNumber,
        vertical: businessLine,
        displayId: params.orderDetails?.displayId,
        paymentId,
        amount,
        availableHc: healthCredits,
      },
      burnHc,
      'NB',
      code,
      undefined,
      false,
      undefined,
      false,
      false,
      undefined,
      false,
    );
    // Diagnostic orders need one more call. It runs beside the main flow without being awaited,
    // and its failure is swallowed, so it can neither delay nor stop the payment.
    if (businessLine === 'diagnostics')
      client
        .mutate({
          mutation: INITIATE_DIAGNOSTIC_ORDER_PAYMENT_V2,
          variables: { diagnosticInitiateOrderPaymentInput: { paymentOrderID: paymentId } },
        })
        .catch(() => {});
    // Whoever leaves meanwhile is not asked for money.
    orders.run(() => inTime(updateOrder(), 'Preparing the payment'), {
      // Runs only when the token has arrived. The token is stored for later calls, then the
      // transaction starts, then the screen leaves. isPaying stays true, so the spinner does not
      // vanish while the screen closes.
      onAnswer: (clientAuthToken) => {
        setauthToken(clientAuthToken);
        InitiateNetBankingTxn(
          { requestId: patient?.id ?? '', clientAuthToken, orderId: paymentId },
          code ?? '',
        );
        publish(PubSubTypes.Back);
      },
      // Covers a rejected mutation, a missing token and a timeout from inTime. Paying is unlocked
      // again, then the screen leaves, and the alert is raised through the shared UI context and
      // not drawn by this screen.
      onFailure: (error) => {
        void CommonBugFender('OtherBanks_updateOrder', error);
        setPaying(false);
        publish(PubSubTypes.Back);
        showVelAlert({ title: general.genericErrorTitle, description: general.genericError });
      },
    });
  }

  return { amount, banks: params.banks, selectedBank, selectBank, isPaying, pay };
}
