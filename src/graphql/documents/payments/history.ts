import { graphql } from '@/graphql/graphql';
import { PAID_BY } from './paidBy';

export const CONSULT_ORDER_PAYMENT_DETAILS = graphql(
  `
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
            healthCredits
            txnTimestamp
            refundStatus
          }
          appointmentPayments {
            paymentRefId
            paymentStatus
            amountPaid
            paid {
              ...PaidBy
            }
          }
          PaymentOrders {
            paymentRefId
            paymentStatus
            amountPaid
            paid {
              ...PaidBy
            }
            refund {
              refundAmount
              healthCredits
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
  `,
  [PAID_BY],
);

export const PHARMACY_ORDER_PAYMENT_DETAILS = graphql(
  `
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
            paid {
              ...PaidBy
            }
            healthCreditsRedeemed
            refundAmount
            medicineOrderRefunds {
              refundAmount
              healthCredits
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
            paid {
              ...PaidBy
            }
            paymentMode
            refund {
              refundId
              refundAmount
              healthCredits
              refundStatus
              txnTimestamp
            }
          }
        }
      }
    }
  `,
  [PAID_BY],
);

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
