/*
 * Builds the operations on the means of payment: customer ids and client tokens for Juspay, saved
 * cards, wallets, VPAs, vouchers and mock payments. Results of one operation feed the next, as
 * when a wallet is created, then linked with an OTP. Field and variable names mix snake_case and
 * camelCase, so values need renaming on the way.
 */
import { graphql } from '@/graphql/graphql';

export const FETCH_JUSPAY_CUSTOMERID = graphql(`
  mutation generateUniqueCustomerId {
    generateUniqueCustomerId {
      customer_id
    }
  }
`);

/**
 * The token comes with its expiry, so a caller that keeps it can tell when to ask again. All three
 * variables are nullable and may be left out.
 */
export const GET_JUSPAY_CLIENTAUTH_TOKEN = graphql(`
  query getCustomer($customer_id: String, $is_pharma_juspay: Boolean, $get_client_auth_token: Boolean) {
    getCustomer(
      customer_id: $customer_id
      is_pharma_juspay: $is_pharma_juspay
      get_client_auth_token: $get_client_auth_token
    ) {
      mobile_number
      juspay {
        client_auth_token
        client_auth_token_expiry
      }
    }
  }
`);

export const SAVE_JUSPAY_SDK_RESPONSE = graphql(`
  mutation saveJuspayResponseForAudit($auditInput: AuditInput) {
    saveJuspayResponseForAudit(auditInput: $auditInput) {
      success
    }
  }
`);

/**
 * Selects card_reference, the value DELETE_SAVED_CARD_V2 needs; the card lists in
 * GET_PAYMENT_METHODS do not select it.
 */
export const FETCH_SAVED_CARDS = graphql(`
  query getSavedCardList($customer_id: String!) {
    getSavedCardList(customer_id: $customer_id) {
      customer_id
      merchantId
      cards {
        card_number
        card_isin
        card_exp_year
        card_exp_month
        card_type
        card_issuer
        card_brand
        name_on_card
        expired
        card_token
        card_fingerprint
        card_reference
      }
    }
  }
`);

/**
 * Takes the card's reference, not its token, although the answer names the card by card_token.
 */
export const DELETE_SAVED_CARD_V2 = graphql(`
  mutation deleteCardFromLockerV2($cardReference: String!) {
    deleteCardFromLockerV2(cardReference: $cardReference) {
      card_token
      deleted
    }
  }
`);

export const CARD_NATIVE_OTP_ELIGIBILITY = graphql(`
  query nativeCardOtpEligibility($card_isin: String!) {
    nativeCardOtpEligibility(card_isin: $card_isin) {
      direct_otp_support
    }
  }
`);

export const LIST_USER_WALLETS = graphql(`
  query listUserWallets($is_mobile: Boolean, $refresh_balance: Boolean) {
    listUserWallets(is_mobile: $is_mobile, refresh_balance: $refresh_balance) {
      list {
        icon_image_url
        id
        linked
        name
        wallet
      }
    }
  }
`);

/**
 * The answer prepares the linking step: id identifies the wallet for LINK_USER_WALLET, and
 * linking_otp_length tells an input form how many digits to expect.
 */
export const CREATE_WALLET = graphql(`
  mutation createWallet($is_pharma_juspay: Boolean, $createWallet: CreateWallet) {
    createWallet(is_pharma_juspay: $is_pharma_juspay, createWallet: $createWallet) {
      id
      linking_otp_length
      token
      wallet
    }
  }
`);

/**
 * Both otp and wallet_id are required. A refused link can come back as ordinary data, so check
 * success and failure_reason as well as GraphQL errors.
 */
export const LINK_USER_WALLET = graphql(`
  mutation linkUserWallet($is_pharma_juspay: Boolean, $otp: String!, $wallet_id: String!) {
    linkUserWallet(is_pharma_juspay: $is_pharma_juspay, otp: $otp, wallet_id: $wallet_id) {
      success
      failure_reason
      current_balance
      linked
    }
  }
`);

/**
 * Unlike linking, this finds the wallet by name, not by id.
 */
export const DELINK_USER_WALLET_V2 = graphql(`
  mutation delinkUserWalletV2($customerId: String, $walletName: String!) {
    delinkUserWalletV2(customerId: $customerId, walletName: $walletName) {
      success
    }
  }
`);

export const VERIFY_VPA = graphql(`
  mutation verifyVPA($verifyVPA: VerifyVPA) {
    verifyVPA(verifyVPA: $verifyVPA) {
      vpa
      status
      customer_name
    }
  }
`);

export const GET_VOUCHER_DETAILS = graphql(`
  query voucherDetails($PIN: String!, $cardNo: String!) {
    voucherDetails(PIN: $PIN, cardNo: $cardNo) {
      Reloadable
      balanceTotal
      getCardStatus
      getExpiryDate
      getMarketingMessage
      oneTimeRedemption
      redeemCount
    }
  }
`);

export const MOCK_CARD_PAYMENT = graphql(`
  mutation cardPayment($cardPayment: CardPayment!) {
    cardPayment(cardPayment: $cardPayment) {
      txn_id
      order_id
      status
    }
  }
`);

export const MOCK_NETBANKING_PAYMENT = graphql(`
  mutation netbankingPayment($netbankingPayment: NetbankingPayment!) {
    netbankingPayment(netbankingPayment: $netbankingPayment) {
      txn_id
      order_id
      status
    }
  }
`);

/**
 * Needs a txn_id, which both mock payment mutations above return.
 */
export const MOCK_TRANSACTION_STATUS = graphql(`
  mutation mockTransactionStatus($status: MOCKED_TRANSACTION_STATUSES!, $txn_id: String!) {
    mockTransactionStatus(status: $status, txn_id: $txn_id) {
      success
      error
    }
  }
`);
