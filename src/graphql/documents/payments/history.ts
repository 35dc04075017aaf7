/*
 * Builds the queries behind a patient's payment history: paged lists of consult orders and of
 * pharmacy orders, and the payment result for a single payment order. The two lists take the same
 * variables and return the same meta block, so one paging routine can serve both. The third is
 * looked up by payment order and has no pages.
 */
import { graphql } from '@/graphql/graphql';

/**
 * Rows arrive under consultOrders.appointments, with total in meta beside the page asked for.
 * Payments sit in two places, appointmentPayments and PaymentOrders. A refund in PaymentOrders is
 * nested in its payment, while appointmentRefunds hangs on the appointment itself and names no
 * payment.
 */
export const CONSULT_ORDER_PAYMENT_DETAILS = graphql(`
  query consultOrders($patientId: String!, $pageNo: Int!, $pageSize: Int!) {
    consultOrders(patientId: $patientId, pageNo: $pageNo, pageSize: $pageSize) {
      meta {
        pageNo
        pageSize
        total
      }
      appointments {
        id
        orderType
        doctorId
        displayId
        appointmentDateTime
        actualAmount
        status
        appointmentType
        discountedAmount
        subscriptionOrderDetails {
          _id
          status
          plan_id
          group_plan_id
          group_plan {
            _id
            status
            name
          }
          transaction_date_time
          payment_reference
          sub_plan_id
          order_id
        }
        appointmentRefunds {
          refundAmount
          txnTimestamp
          refundStatus
        }
        appointmentPayments {
          paymentRefId
          paymentStatus
          amountPaid
        }
        PaymentOrders {
          paymentRefId
          paymentStatus
          amountPaid
          refund {
            refundAmount
            refundStatus
            refundId
          }
        }
        doctor {
          name
        }
      }
    }
  }
`);

/**
 * Both payment shapes nest their refunds, but medicineOrderRefunds dates a refund with createdDate
 * and PaymentOrdersPharma.refund with txnTimestamp, so code that merges the two has to map the
 * fields.
 */
export const PHARMACY_ORDER_PAYMENT_DETAILS = graphql(`
  query pharmacyOrders($patientId: String!, $pageNo: Int!, $pageSize: Int!) {
    pharmacyOrders(patientId: $patientId, pageNo: $pageNo, pageSize: $pageSize) {
      meta {
        pageNo
        pageSize
        total
      }
      pharmaOrders {
        id
        estimatedAmount
        devliveryCharges
        bookingSource
        orderAutoId
        appointmentId
        currentStatus
        orderType
        orderDateTime
        quoteDateTime
        medicineOrderPayments {
          paymentType
          paymentRefId
          paymentStatus
          paymentDateTime
          paymentMode
          amountPaid
          healthCreditsRedeemed
          refundAmount
          medicineOrderRefunds {
            refundAmount
            createdDate
            refundStatus
            refundId
            txnId
          }
        }
        PaymentOrdersPharma {
          paymentRefId
          paymentStatus
          paymentDateTime
          amountPaid
          paymentMode
          refund {
            refundId
            refundAmount
            refundStatus
            txnTimestamp
          }
        }
      }
    }
  }
`);

/**
 * The variable is nullable, so a call without paymentOrderId still passes GraphQL validation; the
 * caller has to make sure it has an id.
 */
export const GET_PHARMA_TRANSACTION_STATUS_V2 = graphql(`
  query pharmaPaymentStatusV2($paymentOrderId: String) {
    pharmaPaymentStatusV2(paymentOrderId: $paymentOrderId) {
      paymentRefId
      bankTxnId
      amountPaid
      paymentStatus
      paymentDateTime
      paymentMode
      paymentMethod
      isSubstitution
      substitutionTime
      substitutionMessage
      planPurchaseDetails {
        planPurchased
        totalCashBack
        planValidity
      }
    }
  }
`);
