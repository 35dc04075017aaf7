import { graphql } from '@/graphql/graphql';

export const GET_MEDICINE_ORDERS_OMS__LIST = graphql(`
  query getMedicineOrdersOMSList($patientId: String, $pageSize: Int, $refStartDate: DateTime) {
    getMedicineOrdersOMSList(patientId: $patientId, pageSize: $pageSize, refStartDate: $refStartDate) {
      medicineOrdersList {
        id
        createdDate
        orderAutoId
        billNumber
        shopAddress
        deliveryType
        currentStatus
        latestOrderStatus
        oldOrderTat
        orderTat
        transactionId
        meta {
          reUploadPresc
          shipmentNo
          totalShipments
        }
        medicineOrdersStatus {
          id
          statusDate
          orderStatus
          hideStatus
          statusMessage
        }
        medicineOrderLineItems {
          medicineName
          medicineSKU
          image
          itemValue
          thumbnail
        }
        billedItems {
          itemId
          itemName
          orderedQty
          billedQty
          orderedPrice
          billedPrice
          orderedDiscountPrice
          billedDiscountPrice
          orderedMrp
          billedMrp
          image
          thumbnail
        }
        medicineOrderShipments {
          medicineOrderInvoice {
            itemDetails
          }
        }
        quoteDateTime
      }
    }
  }
`);

export const GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS = graphql(`
  query getMedicineOrderOMSDetailsWithAddress($patientId: String, $orderAutoId: Int, $billNumber: String) {
    getMedicineOrderOMSDetailsWithAddress(
      patientId: $patientId
      orderAutoId: $orderAutoId
      billNumber: $billNumber
    ) {
      tatBreached
      orderCancellationAllowedDetails {
        cancellationTime
        cancellationAllowed
        message
        cancellationRequestRaised
        cancellationRequestRejected
      }
      delayMessage
      refundNotes
      medicineOrderDetails {
        id
        appointmentId
        transactionId
        createdDate
        orderAutoId
        billNumber
        coupon
        devliveryCharges
        lumyxPrescriptionFileId
        couponDiscount
        productDiscount
        redeemedAmount
        estimatedAmount
        prescriptionImageUrl
        orderTat
        oldOrderTat
        orderType
        shopAddress
        packagingCharges
        deliveryType
        currentStatus
        customerComment
        patientAddressId
        alertStore
        prescriptionOptionSelected
        tatType
        shopId
        totalCashBack
        meta {
          reUploadPresc
          shipmentNo
          totalShipments
        }
        billedItems {
          itemId
          itemName
          orderedQty
          billedQty
          orderedPrice
          billedPrice
          orderedDiscountPrice
          billedDiscountPrice
          orderedMrp
          billedMrp
          thumbnail
        }
        consultInfo {
          doctorName
          appointmentDateTime
        }
        medicineOrderLineItems {
          medicineSKU
          medicineName
          price
          mrp
          quantity
          isMedicine
          mou
          itemDiscount
          isPrescriptionNeeded
          thumbnail
        }
        medicineOrderPayments {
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
        medicineOrderRefunds {
          completedDate
          createdDate
          expectedRefundTime
          mode
          orderId
          refundAmount
          refundId
          refundReason
          refundStatus
          rrn
        }
        medicineOrdersStatus {
          id
          orderStatus
          statusDate
          hideStatus
          statusMessage
          customReason
        }
        medicineOrderShipments {
          driverDetails {
            driverName
            driverPhone
          }
          id
          siteId
          siteName
          trackingNo
          trackingProvider
          updatedDate
          currentStatus
          itemDetails
          trackingUrl
          medicineOrdersStatus {
            id
            orderStatus
            statusDate
            hideStatus
          }
          medicineOrderInvoice {
            id
            siteId
            remarks
            requestType
            vendorName
            billDetails
            itemDetails
          }
        }
        patient {
          mobileNumber
          id
          firstName
          lastName
          addressList {
            id
            addressLine1
            addressLine2
            city
            state
            zipcode
          }
        }
        medicineOrderAddress {
          addressLine1
          addressLine2
          landmark
          city
          state
          zipcode
          name
          mobileNumber
        }
        amountBreakUp {
          totalCashBack
          orvanaCashBack
          couponCashBack
        }
        medicineOrderOTP {
          deliveryotp
          fwdreturnotp
          revreturnotp
          pickupotp
        }
      }
    }
  }
`);

export const GET_MEDICINE_ORDER_WIDGET_CONFIG = graphql(`
  query getMedicineOrderWidgetConfig($orderAutoId: Int!) {
    getMedicineOrderWidgetConfig(orderAutoId: $orderAutoId) {
      widgetConfig {
        elementId
        enabled
        sequence
      }
    }
  }
`);

export const GET_MEDICINE_ORDER_CANCEL_REASONS_V2 = graphql(`
  query getMedicineOrderCancelReasonsV2(
    $getMedicineOrderCancelReasonsV2Input: GetMedicineOrderCancelReasonsV2Input!
  ) {
    getMedicineOrderCancelReasonsV2(
      getMedicineOrderCancelReasonsV2Input: $getMedicineOrderCancelReasonsV2Input
    ) {
      cancellationReasonBuckets {
        id
        reasons {
          isUserReason
          description
          sortOrder
          reasonCode
          displayMessage
          config {
            userCommentRequired
            commentMinLength
            commentMaxLength
          }
          nudgeConfig {
            enabled
            message
          }
        }
        sortOrder
        bucketName
      }
    }
  }
`);

export const CANCEL_MEDICINE_ORDER_OMS = graphql(`
  mutation CancelMedicineOrderOMS($medicineOrderCancelOMSInput: MedicineOrderCancelOMSInput) {
    cancelMedicineOrderOMS(medicineOrderCancelOMSInput: $medicineOrderCancelOMSInput) {
      orderStatus
    }
  }
`);

export const ALERT_MEDICINE_ORDER_PICKUP = graphql(`
  mutation alertMedicineOrderPickup($alertMedicineOrderPickupInput: AlertMedicineOrderPickupInput) {
    alertMedicineOrderPickup(alertMedicineOrderPickupInput: $alertMedicineOrderPickupInput) {
      status
      message
    }
  }
`);

export const GET_MEDICINE_ORDER_INVOICE = graphql(`
  query getMedicineOrderInvoice($orderId: String!) {
    getMedicineOrderInvoice(orderId: $orderId) {
      invoiceLink
    }
  }
`);

export const RE_UPLOAD_PRESCRIPTION = graphql(`
  mutation ReUploadPrescription($prescriptionInput: PrescriptionReUploadInput) {
    reUploadPrescription(prescriptionInput: $prescriptionInput) {
      success
    }
  }
`);

export const GET_RECENT_ORDERS = graphql(`
  query getRecentOrders($patientId: String!, $uiAppType: UI_APP_TYPE!) {
    getRecentOrders(patientId: $patientId, uiAppType: $uiAppType) {
      response {
        diagnostics {
          ordersList {
            id
            city
            cityId
            attachmentData {
              fileName
              documentName
              documentBase64String
            }
            addressLine1
            addressLine2
            patientId
            patientObj {
              id
              uhid
              firstName
              lastName
              gender
              dateOfBirth
            }
            displayId
            parentOrderId
            diagnosticOrderLineItems {
              itemName
              groupPlan
              itemId
              isRemoved
              editOrderID
              pricingObj {
                mrp
                price
                groupPlan
              }
              diagnostics {
                state
                itemName
                itemRemarks
                toAgeInDays
                canonicalTag
                fromAgeInDays
                diagnosticPricing {
                  status
                  endDate
                  groupPlan
                  startDate
                  mrp
                }
                packageCalculatedMrp
                testPreparationData
              }
              testPreparationData
            }
            orderStatus
            createdDate
            paymentType
            paymentOrderId
            slotDateTimeInUTC
            isNonCartOrder
            prescriptionItemsObj {
              prescriptions {
                prescriptionName
              }
            }
          }
        }
        medicines {
          medicineOrdersList {
            orderTat
            id
            createdDate
            orderAutoId
            billNumber
            shopAddress
            deliveryType
            currentStatus
            latestOrderStatus
            medicineOrdersStatus {
              id
              statusDate
              orderStatus
              hideStatus
            }
            medicineOrderLineItems {
              medicineName
            }
            medicineOrderShipments {
              medicineOrderInvoice {
                itemDetails
              }
            }
            quoteDateTime
          }
        }
        appointments {
          appointments {
            id
            patientId
            doctorId
            appointmentDateTime
            appointmentType
            status
            bookingDate
            patientName
            displayId
            paymentOrderId
            prescriptionReason
            doctorInfo {
              displayName
              doctorType
              id
              doctorHospital {
                facility {
                  city
                  name
                }
              }
              specialty {
                id
                name
              }
            }
          }
        }
      }
    }
  }
`);

export const GET_STATUS_CATEGORIES = graphql(`
  query getOrderStatusCategories {
    getOrderStatusCategories {
      diagnostics
      consult
      pharmacy
    }
  }
`);
