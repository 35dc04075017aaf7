import { graphql } from '@/graphql/graphql';

export const GET_DIAGNOSTIC_SERVICEABILITY = graphql(`
  query getDiagnosticServiceability(
    $latitude: Float!
    $longitude: Float!
    $source: DiagnosticsBookingSource
  ) {
    getDiagnosticServiceability(latitude: $latitude, longitude: $longitude, source: $source) {
      status
      serviceability {
        cityID
        stateID
        state
        city
      }
    }
  }
`);

export const FIND_DIAGNOSTIC_SETTINGS = graphql(`
  query findDiagnosticSettings($cityId: Int, $slotDate: Date) {
    findDiagnosticSettings(cityId: $cityId, slotDate: $slotDate) {
      phleboETAInMinutes
      maxAllowedUhidsCount
      maxUhidsLimitExceededMessage
      showDiscountPercent
      slotDurationInMinutes
      slotDaysByCity
    }
  }
`);

export const GET_CUSTOMIZED_DIAGNOSTIC_SLOTS_V2 = graphql(`
  query getCustomizedSlotsv2(
    $patientAddressObj: patientAddressObj!
    $patientsObjWithLineItems: [patientObjWithLineItems]
    $billAmount: Float!
    $selectedDate: Date!
    $serviceability: DiagnosticsServiceability
    $diagnosticOrdersId: String
    $patientAddressID: String
    $bookingSource: DiagnosticsBookingSource
  ) {
    getCustomizedSlotsv2(
      patientAddressObj: $patientAddressObj
      patientsObjWithLineItems: $patientsObjWithLineItems
      billAmount: $billAmount
      selectedDate: $selectedDate
      serviceability: $serviceability
      diagnosticOrdersId: $diagnosticOrdersId
      patientAddressID: $patientAddressID
      bookingSource: $bookingSource
    ) {
      available_slots {
        slotDetail {
          slotDisplayTime
          internalSlots
        }
        isPaidSlot
      }
      distanceCharges
      slotDurationInMinutes
    }
  }
`);

export const GET_DIAGNOSTIC_EXPRESS_SLOTS_INFO = graphql(`
  query getUpcomingSlotInfo(
    $latitude: Float!
    $longitude: Float!
    $zipcode: String!
    $serviceability: DiagnosticsServiceability!
  ) {
    getUpcomingSlotInfo(
      latitude: $latitude
      longitude: $longitude
      zipcode: $zipcode
      serviceability: $serviceability
    ) {
      status
      slotInfo
    }
  }
`);

export const GET_DIAGNOSTIC_PHLEBO_CHARGES = graphql(`
  query getPhleboCharges($chargeDetailsInput: ChargeDetailsInput) {
    getPhleboCharges(chargeDetailsInput: $chargeDetailsInput) {
      charges
      distanceCharges
    }
  }
`);

export const GET_DIAGNOSTIC_REPORT_TAT = graphql(`
  query getConfigurableReportTAT(
    $slotDateTimeInUTC: DateTime
    $cityId: Int!
    $pincode: Int!
    $itemIds: [Int]!
    $source: REPORT_TAT_SOURCE
    $latitude: Float
    $longitude: Float
  ) {
    getConfigurableReportTAT(
      slotDateTimeInUTC: $slotDateTimeInUTC
      cityId: $cityId
      pincode: $pincode
      itemIds: $itemIds
      source: $source
      latitude: $latitude
      longitude: $longitude
    ) {
      maxReportTAT
      reportTATMessage
      preOrderReportTATMessage
      itemLevelReportTATs {
        itemId
        reportTATMessage
        reportTATInUTC
        preOrderReportTATMessage
      }
    }
  }
`);

export const GET_DIAGNOSTIC_PAYMENT_SETTINGS = graphql(`
  query getDiagnosticPaymentSettings($paymentOrderId: String!) {
    getDiagnosticPaymentSettings(paymentOrderId: $paymentOrderId) {
      cod
      hc_credits_message
      paymentTimeOutErrorString
      paymentTimeOutInMinutes
      redirectToCartOnError
    }
  }
`);
