import { graphql } from '@/graphql/graphql';

export const GET_DIAGNOSTIC_ORDERS_LIST_BY_MOBILE = graphql(`
  query getDiagnosticOrdersListByMobile(
    $mobileNumber: String
    $paginated: Boolean
    $limit: Int
    $offset: Int
    $patientId: String
  ) {
    getDiagnosticOrdersListByMobile(
      mobileNumber: $mobileNumber
      paginated: $paginated
      limit: $limit
      offset: $offset
      patientId: $patientId
    ) {
      ordersList {
        id
        preBookingId
        parentOrderId
        primaryOrderID
        isRescheduled
        rescheduleCount
        resampledOrderId
        areaId
        cityId
        patientId
        orderType
        totalPrice
        orderStatus
        createdDate
        paymentType
        diagnosticDate
        paymentOrderId
        patientAddressId
        displayId
        visitNo
        labReportURL
        passportNo
        slotTimings
        slotId
        slotDateTimeInUTC
        collectionCharges
        isNonCartOrder
        totalOrvanaCashback
        prescriptionItemsObj {
          comments
          prescriptions {
            prescriptionItems {
              itemId
              itemName
            }
            prescriptionName
            prescriptionUrl
          }
        }
        patientObj {
          id
          uhid
          firstName
          lastName
          gender
          dateOfBirth
        }
        attributesObj {
          preTestingRequirement
          reportGenerationTime
          initialCollectionCharges
          isMultiUhid
          slotDurationInMinutes
          homeCollectionCharges
          distanceCharges
          expectedReportGenerationTime
          reportTATMessage
        }
        patientAddressObj {
          addressLine1
          addressLine2
          addressType
          landmark
          state
          city
          zipcode
          latitude
          longitude
        }
        diagnosticOrdersStatus {
          id
          orderStatus
          statusDate
          itemId
          packageId
          itemName
          packageName
          hideStatus
          statusMessage
        }
        diagnosticOrderLineItems {
          id
          itemId
          quantity
          itemName
          groupPlan
          price
          itemType
          editOrderID
          isRemoved
          itemObj {
            itemType
            gender
            testPreparationData
            packageCalculatedMrp
            inclusions
            reportGenerationTime
          }
          pricingObj {
            mrp
            price
            groupPlan
          }
          diagnostics {
            id
            itemId
            itemName
            itemType
            toAgeInDays
            canonicalTag
            fromAgeInDays
            testDescription
            inclusions
            testPreparationData
            gender
            collectionType
            imageUrl
            diagnosticPricing {
              status
              endDate
              groupPlan
              startDate
            }
          }
          testPreparationData
          packageCalculatedMrp
        }
        phleboDetailsObj {
          PhelboOTP
          PhelbotomistName
          PhelbotomistMobile
          PhelbotomistTrackLink
          TempRecording
          CheckInTime
          PhleboLatitude
          PhleboLongitude
        }
        diagnosticOrderPhlebotomists {
          showPhleboDetails
          isPhleboChanged
          phleboDetailsETAText
          phleboRating
          phleboOTP
          checkinDateTime
          phleboTrackLink
          diagnosticOrdersId
          diagnosticPhlebotomists {
            id
            name
            mobile
            vaccinationStatus
            profilePic
            rating
          }
          isPhleboETAElapsed
          phleboETAElapsedMessage
        }
        diagnosticOrderReschedule {
          rescheduleDate
          rescheduleReason
          comments
          rescheduleDateTimeInUTC
        }
        diagnosticOrderCancellation {
          diagnosticOrdersId
          cancellationReason
          cancelType
          cancelByName
          comments
        }
      }
      ordersCount
      cancellationRequestedDisplayText
      membersDetails {
        id
        firstName
        lastName
      }
      ordersListWithResampleConfig {
        id
        resample
        refund
      }
    }
  }
`);

export const GET_DIAGNOSTIC_ORDERSLIST_BY_PARENT_ORDER_ID = graphql(`
  query getDiagnosticOrdersListByParentOrderID($parentOrderID: String!) {
    getDiagnosticOrdersListByParentOrderID(parentOrderID: $parentOrderID) {
      ordersCount
      ordersList {
        displayId
        slotDateTimeInUTC
        diagnosticDate
        totalPrice
        patientObj {
          firstName
          lastName
          gender
          dateOfBirth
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
            preTestingRequirement
            reportGenerationTime
          }
        }
      }
    }
  }
`);

export const GET_DIAGNOSTIC_ORDER_LIST_DETAILS = graphql(`
  query getDiagnosticOrderDetails($diagnosticOrderId: String) {
    getDiagnosticOrderDetails(diagnosticOrderId: $diagnosticOrderId) {
      ordersList {
        id
        patientId
        patientAddressId
        parentOrderId
        diagnosticOrderPhlebotomists {
          diagnosticPhlebotomists {
            id
            name
            mobile
            vaccinationStatus
            profilePic
            rating
          }
        }
        patientObj {
          firstName
          lastName
          gender
          dateOfBirth
        }
        patientAddressObj {
          addressLine1
          addressLine2
          addressType
          landmark
          state
          city
          zipcode
          latitude
          longitude
        }
        slotTimings
        cityId
        slotId
        totalPrice
        attributesObj {
          slotDurationInMinutes
          expectedReportGenerationTime
          reportTATMessage
          isMultiUhid
          initialCollectionCharges
          distanceCharges
          homeCollectionCharges
        }
        totalOrvanaCashback
        isNonCartOrder
        prescriptionItemsObj {
          comments
          prescriptions {
            prescriptionItems {
              itemId
              itemName
            }
            prescriptionName
            prescriptionUrl
          }
        }
        diagnosticDate
        orderStatus
        orderType
        displayId
        createdDate
        collectionCharges
        slotDateTimeInUTC
        paymentType
        visitNo
        invoiceURL
        labReportURL
        couponDiscAmount
        couponCode
        paymentOrderId
        passportNo
        preBookingId
        diagnosticOrderTransactions {
          healthCreditsUsed
          paymentMethod
          paymentStatus
          effectivePrepaidAmount
          prepaidAmount
          offers {
            offer_id
            offer_code
            offer_description {
              title
              tnc
              description
            }
            status
            benefits {
              type
              amount
              calculation_info {
                value
                max_amount
                calculation_rule
              }
            }
          }
        }
        diagnosticOrderLineItems {
          id
          itemId
          itemName
          itemType
          price
          quantity
          groupPlan
          editOrderID
          isRemoved
          couponDiscAmount
          rejectedItems {
            effectiveAmountPaid
            itemId
            itemName
            mrp
            price
            groupPlan
          }
          refundEligibleItems {
            effectiveAmountPaid
            itemId
            itemName
            mrp
            price
            groupPlan
          }
          itemObj {
            itemType
            testPreparationData
            packageCalculatedMrp
            inclusions
            reportGenerationTime
          }
          pricingObj {
            mrp
            price
            groupPlan
          }
          diagnostics {
            id
            itemName
            itemId
            gender
            itemRemarks
            city
            state
            itemType
            fromAgeInDays
            collectionType
            testDescription
            testPreparationData
            inclusions
            diagnosticPricing {
              mrp
              price
              groupPlan
              status
              startDate
              endDate
            }
          }
        }
        diagnosticOrderPaymentLinks {
          paymentLinkURL
          paymentLinkMessage
        }
        diagnosticOrdersStatus {
          orderStatus
          itemId
          statusDate
          packageId
          itemName
        }
      }
      resample
      refund
    }
  }
`);

export const GET_DIAGNOSTICS_ORDER_BY_DISPLAY_ID = graphql(`
  query getDiagnosticOrderDetailsByDisplayID($displayId: Int!) {
    getDiagnosticOrderDetailsByDisplayID(displayId: $displayId) {
      ordersList {
        patientId
        patientAddressId
        parentOrderId
        orderStatus
        totalPrice
        createdDate
        slotDateTimeInUTC
        visitNo
        isRescheduled
        preBookingId
        id
        displayId
        paymentType
        isNonCartOrder
        totalOrvanaCashback
        prescriptionItemsObj {
          comments
          prescriptions {
            prescriptionItems {
              itemId
              itemName
            }
            prescriptionName
            prescriptionUrl
          }
        }
        diagnosticOrderPhlebotomists {
          diagnosticPhlebotomists {
            id
            name
            mobile
            vaccinationStatus
            profilePic
          }
        }
        attributesObj {
          homeCollectionCharges
          slotDurationInMinutes
          initialCollectionCharges
          distanceCharges
          expectedReportGenerationTime
          reportTATMessage
        }
        diagnosticOrderLineItems {
          id
          itemId
          itemName
        }
        diagnosticOrderPaymentLinks {
          paymentLinkURL
          paymentLinkMessage
        }
        diagnosticOrdersStatus {
          orderStatus
        }
      }
    }
  }
`);

export const GET_ORDER_LEVEL_DIAGNOSTIC_STATUS = graphql(`
  query getHCOrderFormattedTrackingHistory($diagnosticOrderID: String) {
    getHCOrderFormattedTrackingHistory(diagnosticOrderID: $diagnosticOrderID) {
      statusHistory {
        statusDate
        orderStatus
        subStatus
        attributes {
          itemsModified {
            itemId
            itemName
            price
            isRemoved
          }
          refund {
            txnID
            amount
            status
            reason
            items {
              itemId
              itemName
              price
              isRemoved
            }
          }
        }
      }
      groupedPendingReportInclusions {
        inclusions {
          itemId
          itemName
          packageId
          packageName
          orderStatus
        }
        isReportPending
        reportTATMessage
        expectedReportGenerationTime
      }
      statusInclusions {
        statusDate
        orderStatus
        itemId
        packageId
        itemName
        packageName
      }
      upcomingStatuses {
        orderStatus
      }
    }
  }
`);

export const FETCH_DIAGNOSTICS_ORDER_TAT_STATUS = graphql(`
  query getTATStatus($GetTATStatusForDiagnosticOrderInput: GetTATStatusForDiagnosticOrderInput) {
    getTATStatusForDiagnosticOrder(
      getTATStatusForDiagnosticOrderInput: $GetTATStatusForDiagnosticOrderInput
    ) {
      TATBreached
      KB {
        contentType
        content
        categories
      }
    }
  }
`);
