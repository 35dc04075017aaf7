import { graphql } from '@/graphql/graphql';

export const GET_ORDER_RETURN_ITEM_DETAILS = graphql(`
  query getOrderReturnItemsDetails($orderId: Int!) {
    getOrderReturnItemsDetails(orderId: $orderId) {
      billUploadUrl
      id
      medicineOrderLineItems {
        itemReturnable
        itemValue
        medicineName
        medicineSku
        quantity
        returnType
        returnValue
        timeWindow
      }
      orderAutoId
      orderReturnable
      showReturnButton
      paymentDetails {
        id
        paymentType
        amountPaid
        paymentRefId
        paymentStatus
        paymentDateTime
        responseCode
        responseMessage
        bankTxnId
        healthCreditsRedeemed
        healthCreditsRedemptionRequest {
          Success
          Message
          RequestNumber
          AvailablePoints
          BalancePoints
          RedeemedPoints
          PointsValue
        }
        paymentMode
        refundAmount
        paymentMethod
      }
      returnPolicyUrl
      returnRequestId
      returnRequestRaised
    }
  }
`);

export const GET_RETURN_REASONS = graphql(`
  query getReturnReasons {
    getReturnReasons {
      id
      imageRequired
      reason
      reasonCode
    }
  }
`);

export const SAVE_RETURN_REQUEST = graphql(`
  mutation saveReturnRequest(
    $billUploadLinkUrl: String
    $codPrefernce: RETURNS_COD_PREFERENCE
    $orderAutoId: Int!
    $refundType: REFUND_MODE!
    $refundAccountId: String
    $returnLineItems: [ReturnItemDetails!]!
  ) {
    saveReturnRequest(
      returnPostOrderInput: {
        orderAutoId: $orderAutoId
        billUploadLinkUrl: $billUploadLinkUrl
        codPrefernce: $codPrefernce
        refundType: $refundType
        refundAccountId: $refundAccountId
        returnLineItems: $returnLineItems
      }
    ) {
      returnRequestID
      status
    }
  }
`);

export const GET_RETURN_REQUEST_DETAILS = graphql(`
  query getReturnRequestedDetails($returnRequestId: String!) {
    getReturnRequestedDetails(returnRequestId: $returnRequestId) {
      requestStatus
      orderId
      returnRequestId
      content
      orderNeedImage
      refundDetails {
        createdDate
        mode
        orderId
        refundAmount
        refundId
        refundStatus
        returnRequestId
        refundReason
        completedDate
        expectedRefundTime
        refundNotes
      }
      returnedItemDetails {
        id
        itemStatus
        name
        sku
        quantity
        returnValue
        itemHeader
        itemHeaderSequence
        itemNeedImage
      }
    }
  }
`);

export const UPLOAD_NEED_IMAGE = graphql(`
  mutation uploadNeedImage($needImageDetails: NeedImageDetails) {
    uploadNeedImage(needImageDetails: $needImageDetails) {
      status
      returnRequestID
    }
  }
`);

export const GET_PHARMA_RETURNS_FEEDBACK = graphql(`
  query getPharmaReturnsFeedback($returnRequestId: String!) {
    getPharmaReturnsFeedback(returnRequestId: $returnRequestId) {
      rating
      comments
      reasons
      createdDate
    }
  }
`);

export const SAVE_PHARMA_RETURNS_FEEDBACK = graphql(`
  mutation savePharmaReturnsFeedback($returnsFeedbackInput: ReturnsFeedbackInput) {
    savePharmaReturnsFeedback(returnsFeedbackInput: $returnsFeedbackInput)
  }
`);

export const GET_REFUND_PAYMENT_MODES = graphql(`
  query getRefundPayoutMode($order_id: String!) {
    getRefundPayoutMode(order_id: $order_id) {
      name
      minimum_supported_version
    }
  }
`);

export const CREATE_REFUND_DESTINATION_ACCOUNT = graphql(`
  mutation createRefundDestinationAccount(
    $refund_destination_account_input: RefundDestinationAccountInput!
    $service_order_id: String!
  ) {
    createRefundDestinationAccount(
      refund_destination_account_input: $refund_destination_account_input
      service_order_id: $service_order_id
    ) {
      refund_account_id
      account_type
    }
  }
`);
