import { graphql } from '@/graphql/graphql';

/** The orders that the lab-test home shows as under way. */
const openOrders = graphql(`
  fragment OpenOrders on DiagnosticOpenOrders @_unmask {
    openOrders {
      id
      displayId
      patientId
      orderStatus
      slotDateTimeInUTC
      labReportURL
      invoiceURL
      paymentType
      parentOrderId
      paymentOrderId
      totalPrice
      patientObj {
        firstName
        lastName
      }
      attributesObj {
        isMultiUhid
        reportTATMessage
        reportGenerationTime
        expectedReportGenerationTime
      }
      diagnosticOrderPhlebotomists {
        showPhleboDetails
        isPhleboChanged
        phleboDetailsETAText
        phleboRating
        phleboOTP
        diagnosticPhlebotomists {
          id
          name
          mobile
          vaccinationStatus
        }
        isPhleboETAElapsed
        phleboETAElapsedMessage
      }
      diagnosticOrderLineItems {
        id
        itemId
        itemName
        quantity
        price
        editOrderID
        isRemoved
        groupPlan
        pricingObj {
          mrp
          price
          groupPlan
        }
        itemObj {
          testPreparationData
          preTestingRequirement
        }
      }
      diagnosticOrderPaymentLinks {
        paymentLinkURL
        paymentLinkMessage
      }
    }
  }
`);

export const DIAGNOSTIC_HOMEPAGE_API_CALLS = graphql(
  `
    query diagnosticHomepageCalls($mobile_number: String!, $skip: Int!, $take: Int!) {
      getDiagnosticOpenOrdersList(mobileNumber: $mobile_number, skip: $skip, take: $take) {
        ...OpenOrders
      }
      getDiagnosticClosedOrdersList(mobileNumber: $mobile_number, skip: $skip, take: $take) {
        closedOrders {
          id
          displayId
          patientId
          orderStatus
          slotDateTimeInUTC
          labReportURL
          paymentType
          totalPrice
          patientObj {
            firstName
            lastName
          }
          diagnosticOrderLineItems {
            itemObj {
              testPreparationData
              preTestingRequirement
            }
          }
          attributesObj {
            reportTATMessage
            reportGenerationTime
            expectedReportGenerationTime
          }
        }
      }
    }
  `,
  [openOrders],
);

const latestPrescription = graphql(`
  fragment LatestPrescription on LatestPrescription @_unmask {
    doctorName
    doctorCredentials
    patientName
    prescriptionDateTime
    numberOfTests
    orderCount
    caseSheet {
      id
      patientId
      blobName
      diagnosticPrescription {
        itemId
        itemname
        gender
        testInstruction
      }
    }
  }
`);

export const DIAGNOSTIC_HOMEPAGE_API_CALLS_2 = graphql(
  `
    query diagnosticHomepageCalls_2(
      $mobile_number: String!
      $prescriptionLimit: Int!
      $cityId: Int!
      $status: [String!]!
    ) {
      getPatientLatestPrescriptions(
        mobileNumber: $mobile_number
        limit: $prescriptionLimit
        cityId: $cityId
      ) {
        ...LatestPrescription
      }
      GetSubscriptionsOfUserByStatus(mobile_number: $mobile_number, status: $status) {
        code
        success
        message
        response
      }
    }
  `,
  [latestPrescription],
);

export const GET_DIAGNOSTIC_OPEN_ORDERLIST = graphql(
  `
    query getDiagnosticOpenOrdersList($mobileNumber: String!, $skip: Int!, $take: Int!) {
      getDiagnosticOpenOrdersList(mobileNumber: $mobileNumber, skip: $skip, take: $take) {
        ...OpenOrders
      }
    }
  `,
  [openOrders],
);

export const GET_DIAGNOSTIC_CLOSED_ORDERLIST = graphql(`
  query getDiagnosticClosedOrdersList($mobileNumber: String!, $skip: Int!, $take: Int!) {
    getDiagnosticClosedOrdersList(mobileNumber: $mobileNumber, skip: $skip, take: $take) {
      closedOrders {
        id
        displayId
        patientId
        orderStatus
        slotDateTimeInUTC
        labReportURL
        paymentType
        patientObj {
          firstName
          lastName
        }
        diagnosticOrderLineItems {
          itemObj {
            testPreparationData
            preTestingRequirement
          }
        }
        attributesObj {
          reportTATMessage
          reportGenerationTime
          expectedReportGenerationTime
        }
      }
    }
  }
`);

export const GET_PATIENT_LATEST_PRESCRIPTION = graphql(
  `
    query getPatientLatestPrescriptions($mobileNumber: String!, $limit: Int!, $cityId: Int!) {
      getPatientLatestPrescriptions(mobileNumber: $mobileNumber, limit: $limit, cityId: $cityId) {
        ...LatestPrescription
      }
    }
  `,
  [latestPrescription],
);
