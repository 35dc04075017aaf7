import { graphql } from '@/graphql/graphql';

export const GET_PHLEBO_DETAILS = graphql(`
  query getOrderPhleboDetailsBulk($diagnosticOrdersIds: [String]!) {
    getOrderPhleboDetailsBulk(diagnosticOrdersIds: $diagnosticOrdersIds) {
      orderPhleboDetailsBulk {
        allowCalling
        showPhleboDetails
        phleboDetailsETAText
        allowCallingETAText
        orderPhleboDetails {
          diagnosticOrdersId
          isPhleboChanged
          diagnosticPhlebotomists {
            name
            mobile
            vaccinationStatus
            profilePic
            rating
          }
          phleboOTP
          phleboTrackLink
          phleboRating
        }
        phleboEta {
          distanceInMetres
          estimatedArrivalTime
        }
      }
    }
  }
`);

export const DIAGNOSITC_EXOTEL_CALLING = graphql(`
  mutation diagnosticExotelCalling($orderId: ID!) {
    diagnosticExotelCalling(orderId: $orderId) {
      errorMessage
      sid
      success
    }
  }
`);

export const SAVE_ORDER_FEEDBACK = graphql(`
  mutation saveDiagnosticCSATRating($feedback: String, $rating: CSATFeedback!, $orderId: String!) {
    saveDiagnosticCSATRating(feedback: $feedback, rating: $rating, orderId: $orderId) {
      status
    }
  }
`);

export const SAVE_PHLEBO_FEEDBACK = graphql(`
  mutation savePhleboFeedback(
    $phleboRating: Int!
    $phleboFeedback: String
    $diagnosticOrdersId: String!
    $patientComments: String
  ) {
    savePhleboFeedback(
      phleboRating: $phleboRating
      phleboFeedback: $phleboFeedback
      diagnosticOrdersId: $diagnosticOrdersId
      patientComments: $patientComments
    ) {
      status
    }
  }
`);

export const UPDATE_PASSPORT_DETAILS = graphql(`
  mutation updatePassportDetails($passportDetailsInput: [PassportDetailsInput]) {
    updatePassportDetails(passportDetailsInput: $passportDetailsInput) {
      status
      message
      displayId
      data
    }
  }
`);

export const CREATE_REFUND_FOR_SAMPLE_REJECTED = graphql(`
  mutation createRefundForSampleRejected(
    $accountName: String!
    $accountNo: String!
    $amountToRefund: Float!
    $bankName: String!
    $ifscCode: String!
    $orderId: String!
    $phNumber: String!
    $upiId: String!
    $type: RefundTypeForSampleRejected!
  ) {
    createRefundForSampleRejected(
      accountName: $accountName
      accountNo: $accountNo
      amountToRefund: $amountToRefund
      bankName: $bankName
      ifscCode: $ifscCode
      orderId: $orderId
      phNumber: $phNumber
      upiId: $upiId
      type: $type
    )
  }
`);
