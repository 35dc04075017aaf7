/*
 * Builds the operations on a payment order through its life: create or update it, list the ways to
 * pay, start or cancel the payment, and read the order back. Two kinds of id run through them: the
 * reads through getOrderInternal take order_id, while payment methods, wait time and cancelling
 * take payment_order_id. The order reads differ just in what they select, so a screen that needs
 * another field must have it added to the document it uses.
 */
import { graphql } from '@/graphql/graphql';

/**
 * The input variable is called order here, whereas the three mutations that follow call theirs
 * order_input. The answer has no client token, just the payment_order_id and a success flag.
 */
export const CREATE_INTERNAL_ORDER = graphql(`
  mutation createOrderInternal($order: OrderCreate) {
    createOrderInternal(order: $order) {
      payment_order_id
      success
    }
  }
`);

/**
 * The operation is named createOrder but the field it calls is createOrderV2, so the result is
 * read from data.createOrderV2. The mobile_token block brings a client token with its expiry,
 * which saves a separate GET_JUSPAY_CLIENTAUTH_TOKEN call.
 */
export const CREATE_ORDER = graphql(`
  mutation createOrder($order_input: OrderInputV2) {
    createOrderV2(order_input: $order_input) {
      payment_status
      payment_order_id
      mobile_token {
        client_auth_token_expiry
        client_auth_token
      }
    }
  }
`);

/**
 * Uses the same input type and the same selection as CREATE_ORDER, so one input builder and one
 * result handler can serve both. The handler must still read a different key, updateOrderDetails.
 */
export const UPDATE_ORDER = graphql(`
  mutation updateOrderDetails($order_input: OrderInputV2) {
    updateOrderDetails(order_input: $order_input) {
      payment_status
      payment_order_id
      mobile_token {
        client_auth_token_expiry
        client_auth_token
      }
    }
  }
`);

/**
 * Takes OrderInputV3, so an input typed for CREATE_ORDER or UPDATE_ORDER cannot simply be passed
 * on. It also returns bypassJuspay, which the other two do not select; read that flag before
 * relying on mobile_token.
 */
export const CREATE_AND_UPDATE_ORDER = graphql(`
  mutation createAndUpdateOrder($order_input: OrderInputV3) {
    createAndUpdateOrder(order_input: $order_input) {
      payment_status
      payment_order_id
      mobile_token {
        client_auth_token_expiry
        client_auth_token
      }
      bypassJuspay
    }
  }
`);

/**
 * The widest order read, covering diagnostics, appointments and subscriptions in one selection.
 * Expect the detail blocks that do not fit the order to be empty, and test for a block before
 * reading into it. Similar amounts appear at several levels: a diagnostic line item has its own
 * price beside pricingObj.price, and collectionCharges on the order stands beside
 * homeCollectionCharges in attributesObj. Pharmacy details are not selected here; GET_ORDER_INFO
 * has them.
 */
export const GET_INTERNAL_ORDER = graphql(`
  query getOrderInternal($order_id: String!) {
    getOrderInternal(order_id: $order_id) {
      id
      customer_id
      payment_method
      payment_method_type
      payment_order_id
      total_amount
      payment_status
      txn_id
      card {
        card_type
      }
      DiagnosticsPaymentDetails {
        ordersList {
          allowPayment
          id
          patientId
          primaryOrderID
          parentOrderId
          displayId
          slotDateTimeInUTC
          city
          orderStatus
          couponCode
          collectionCharges
          totalOrvanaCashback
          paymentNotAllowedErrorString
          attributesObj {
            slotDurationInMinutes
            homeCollectionCharges
            distanceCharges
          }
          diagnosticOrderTransactions {
            healthCreditsUsed
          }
          patientObj {
            id
            firstName
            lastName
            gender
            dateOfBirth
            uhid
          }
          diagnosticOrderLineItems {
            itemId
            itemName
            price
            editOrderID
            groupPlan
            diagnostics {
              itemType
              diagnosticPricing {
                additionalOrvanaCashback {
                  cashbackAmount
                }
              }
            }
            pricingObj {
              mrp
              price
              groupPlan
            }
          }
        }
      }
      AppointmentDetails {
        displayId
        amountBreakup {
          actual_price
          slashed_price
          couponCode
          final_paid_amount
        }
      }
      SubscriptionOrderDetails {
        _id
        end_date
        expires_in
        order_id
        start_date
        status
        sub_plan_id
        payment_reference
        group_plan {
          name
          price
          valid_duration
          plan_summary
          plan_id
          meta {
            description
          }
        }
      }
      internal_orders {
        health_credits_redeemed
        health_credits {
          health_credits_blocked
        }
      }
      refunds {
        status
        unique_request_id
        sent_to_gateway
        initiated_by
        created_at
        updated_at
        amount
      }
      offers {
        offer_code
        offer_description {
          offer_code
          title
          description
        }
        benefits {
          amount
          calculation_info {
            value
          }
        }
      }
    }
  }
`);

/**
 * A light read of the same field as GET_INTERNAL_ORDER, and with the same operation name, so tell
 * the two apart by constant and not by name in logs or network traces. It adds the pharmacy
 * orderAutoId and encrypted_payment_order_id, and keeps just the two diagnostics fields that say
 * whether payment is allowed and, if not, why.
 */
export const GET_ORDER_INFO = graphql(`
  query getOrderInternal($order_id: String!) {
    getOrderInternal(order_id: $order_id) {
      id
      customer_id
      payment_order_id
      payment_status
      total_amount
      PharmaOrderDetails {
        medicineOrderDetails {
          orderAutoId
        }
      }
      DiagnosticsPaymentDetails {
        ordersList {
          allowPayment
          paymentNotAllowedErrorString
        }
      }
      encrypted_payment_order_id
    }
  }
`);

/**
 * The smallest of the order reads that carry a payment_status, which suits repeated checks while a
 * payment is pending. The operation name differs from the field, so the status is at
 * data.getOrderInternal.payment_status.
 */
export const GET_PAYMENT_STATUS = graphql(`
  query getPaymentStatus($order_id: String!) {
    getOrderInternal(order_id: $order_id) {
      id
      payment_order_id
      payment_status
    }
  }
`);

/**
 * Selects neither id nor total_amount. Match the result to an order by payment_order_id, and take
 * the paid sum from amountBreakup.final_paid_amount, where actual_price and slashed_price stand
 * beside it.
 */
export const GET_APPOINTMENT_INFO = graphql(`
  query getAppointmentInfo($order_id: String!) {
    getOrderInternal(order_id: $order_id) {
      payment_order_id
      payment_method_type
      payment_method
      payment_status
      AppointmentDetails {
        displayId
        amountBreakup {
          actual_price
          slashed_price
          couponCode
          final_paid_amount
        }
      }
      SubscriptionOrderDetails {
        status
        end_date
        payment_reference
        expires_in
      }
    }
  }
`);

/**
 * Reads a plan purchase with both its group_plan and its group_sub_plan. Each of the two has a
 * plan_id and a name, so keep the path when copying them into one flat object, or one pair
 * overwrites the other.
 */
export const GET_PACKAGE_PURCHASE_INFO = graphql(`
  query getPackagePurchaseInfo($order_id: String!) {
    getOrderInternal(order_id: $order_id) {
      id
      customer_id
      payment_order_id
      payment_method
      payment_method_type
      payment_status
      total_amount
      txn_id
      SubscriptionOrderDetails {
        _id
        end_date
        start_date
        status
        payment_reference
        group_plan {
          plan_id
          name
          meta {
            description
          }
        }
        group_sub_plan {
          plan_id
          name
        }
      }
    }
  }
`);

/**
 * Tells how an order was paid, not whether it was: no status, amount or id is selected. A caller
 * that needs the outcome must combine it with another read such as GET_PAYMENT_STATUS.
 */
export const GET_PHARMA_PAYMENT_INFO = graphql(`
  query getPharmaPaymentInfo($order_id: String!) {
    getOrderInternal(order_id: $order_id) {
      payment_method
      payment_method_type
      card {
        card_type
      }
    }
  }
`);

/**
 * Offers come at two levels. The top list holds the texts, rules and order breakup, while cards,
 * methods and linked wallets carry the amounts for that instrument; offer_id joins them. For
 * example, a card offer with offer_id A finds its terms in the top entry whose offer_id is A. The
 * preferred block repeats the card and method shapes, but its pay_later_details leaves out
 * wallet_token, so take that from all_payment_modes. The prepaid_amount variable is required: 0 is
 * accepted, null is refused.
 */
export const GET_PAYMENT_METHODS = graphql(`
  query getPaymentMethodsV3($payment_order_id: String!, $prepaid_amount: Float!) {
    getPaymentMethodsV3(payment_order_id: $payment_order_id, prepaid_amount: $prepaid_amount) {
      offers {
        offer_id
        status
        offer_description {
          title
          description
          tnc
          sponsored_by
        }
        offer_rules {
          amount {
            max_quantity
            min_quantity
          }
          platform
          payment_instrument {
            payment_method
            payment_method_type
            type
            variant
          }
        }
        order_breakup {
          order_amount
          order_quantity
          final_order_amount
          discount_amount
        }
      }
      saved_card_list {
        customer_id
        merchantId
        cards {
          card_number
          card_exp_year
          card_exp_month
          card_type
          card_issuer
          card_brand
          name_on_card
          card_token
          card_isin
          card_fingerprint
          juspay_bank_code
          outage
          offers {
            offer_id
            cashback_amount
            discount_amount
            merchant_discount_amount
            total_offered_amount
            description {
              offer_code
              description
            }
          }
        }
      }
      all_payment_modes {
        name
        minimum_supported_version
        state
        banner_text
        payment_methods {
          image_url
          is_linkable_app
          linking_mobile_number_editable
          payment_method_name
          payment_method_code
          minimum_supported_version
          pay_later_details {
            balance
            eligible
            linked
            payment_flow
            wallet_token
            due_date
          }
          reward_details {
            balance
            is_eligible
            payment_method
            gateway_error_message
            payment_method_type
            redeemable_info {
              type
              value
            }
          }
          outage_list {
            outage_status
            bank_code
          }
          offers {
            offer_id
            cashback_amount
            discount_amount
            merchant_discount_amount
            total_offered_amount
            description {
              offer_code
              description
            }
          }
          upstream_mode
        }
      }
      preferred_payment_methods {
        saved_cards {
          customer_id
          merchantId
          cards {
            card_number
            card_exp_year
            card_exp_month
            card_type
            card_issuer
            card_brand
            name_on_card
            card_token
            card_isin
            card_fingerprint
            juspay_bank_code
            outage
            offers {
              offer_id
              cashback_amount
              discount_amount
              merchant_discount_amount
              total_offered_amount
              description {
                offer_code
                description
              }
            }
          }
        }
        recently_used_or_defined {
          name
          minimum_supported_version
          state
          banner_text
          payment_methods {
            image_url
            is_linkable_app
            payment_method_name
            payment_method_code
            minimum_supported_version
            linking_mobile_number_editable
            upstream_mode
            pay_later_details {
              balance
              eligible
              linked
              payment_flow
              due_date
            }
            reward_details {
              balance
              is_eligible
              payment_method
              gateway_error_message
              payment_method_type
              redeemable_info {
                type
                value
              }
            }
            outage_list {
              outage_status
              bank_code
            }
            offers {
              offer_id
              cashback_amount
              discount_amount
              merchant_discount_amount
              total_offered_amount
              description {
                offer_code
                description
              }
            }
          }
        }
        linked_wallets {
          id
          object
          icon_image_url
          wallet
          token
          current_balance
          linked
          last_refreshed
          offers {
            offer_id
            cashback_amount
            discount_amount
            merchant_discount_amount
            total_offered_amount
            description {
              offer_code
              description
            }
          }
          outage
          name
        }
      }
    }
  }
`);

/**
 * Keyed by payment_order_id, unlike the order reads above. The schema's type for wait_time carries
 * no unit in this document, so confirm the unit before feeding the value to a timer.
 */
export const GET_PAYMNENT_WAIT_TIME = graphql(`
  query getTimeoutByPaymentOrderId($payment_order_id: String!) {
    getTimeoutByPaymentOrderId(payment_order_id: $payment_order_id) {
      wait_time
    }
  }
`);

/**
 * The result is under cancelPaymentOrder, not under the operation name cancelPayment. Check its
 * success flag, since a request that completes without GraphQL errors can still report that
 * nothing was cancelled.
 */
export const CANCEL_PAYMENT = graphql(`
  mutation cancelPayment($payment_order_id: String!) {
    cancelPaymentOrder(payment_order_id: $payment_order_id) {
      success
    }
  }
`);

/**
 * The whole input travels in one required object, and the answer is a bare status with no order
 * id. The caller must therefore keep hold of the order it started, to be able to read it back
 * later.
 */
export const INITIATE_DIAGNOSTIC_ORDER_PAYMENT_V2 = graphql(`
  mutation initiateDiagonsticHCOrderPaymentv2(
    $diagnosticInitiateOrderPaymentInput: DiagnosticInitiateOrderPaymentv2!
  ) {
    initiateDiagonsticHCOrderPaymentv2(
      diagnosticInitiateOrderPaymentInput: $diagnosticInitiateOrderPaymentInput
    ) {
      status
    }
  }
`);

/**
 * The variable oneClickPayment is handed to an argument named oneClickPaymentInput. There are two
 * statuses to tell apart: status with errorMessage describes the call, and data.paymentStatus the
 * payment. With the usual response wrapper the payment status is at
 * data.oneClickPayment.data.paymentStatus, and the id there is spelled paymentOrderID, not
 * payment_order_id.
 */
export const ONE_CLICK_PAYMENT = graphql(`
  mutation oneClickPayment($oneClickPayment: OneClickPaymentInput) {
    oneClickPayment(oneClickPaymentInput: $oneClickPayment) {
      status
      errorMessage
      data {
        paymentStatus
        paymentOrderID
      }
    }
  }
`);
