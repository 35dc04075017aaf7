/*
 * Typed documents that place, change, move, cancel and repeat diagnostic orders. Saving comes
 * first and returns order ids, which later operations take as input under differing names. Most
 * results carry a status with a message as ordinary data, so callers must inspect these even when
 * GraphQL reports no error.
 */
import { graphql } from '@/graphql/graphql';

/**
 * Status, amount and error message are selected beside each patientID, so one patient's order can
 * fail while another's succeeds. When items clash, conflictedItems names the one to keep and those
 * in conflict with it.
 */
export const SAVE_DIAGNOSTIC_ORDER_V2 = graphql(`
  mutation saveDiagnosticBookHCOrderv2($diagnosticOrderInput: SaveBookHomeCollectionOrderInputv2) {
    saveDiagnosticBookHCOrderv2(diagnosticOrderInput: $diagnosticOrderInput) {
      patientsObjWithOrderIDs {
        status
        orderID
        patientID
        amount
        errorMessageToDisplay
        displayID
        attributes {
          itemids
          conflictedItems {
            itemToKeep
            itemsWithConflicts
          }
          refreshCart
        }
      }
    }
  }
`);

/**
 * Returns the same conflict details as saving, but directly on the result, without the per-patient
 * wrapper.
 */
export const MODIFY_DIAGNOSTIC_ORDERS = graphql(`
  mutation saveModifyDiagnosticOrder($saveModifyDiagnosticOrder: saveModifyDiagnosticOrderInput!) {
    saveModifyDiagnosticOrder(saveModifyDiagnosticOrder: $saveModifyDiagnosticOrder) {
      orderId
      displayId
      status
      errorMessageToDisplay
      attributes {
        itemids
        conflictedItems {
          itemToKeep
          itemsWithConflicts
        }
        refreshCart
      }
    }
  }
`);

/**
 * Accepts a list, so match each result to its order by preBookingID and check each status
 * separately.
 */
export const DIAGNOSTIC_WRAPPER_PROCESS_HC = graphql(`
  mutation wrapperProcessDiagnosticHCOrderCOD(
    $processDiagnosticHCOrdersInput: [ProcessDiagnosticHCOrderInputCOD]
  ) {
    wrapperProcessDiagnosticHCOrderCOD(processDiagnosticHCOrdersInput: $processDiagnosticHCOrdersInput) {
      result {
        status
        preBookingID
        message
      }
    }
  }
`);

/**
 * A reason is compulsory, while comment and source are optional. rescheduleCount returns with the
 * outcome, so a screen can update it without refetching.
 */
export const DIAGNOSTIC_RESCHEDULE_V2 = graphql(`
  mutation rescheduleDiagnosticsOrderv2(
    $parentOrderID: ID!
    $slotInfo: slotInfo!
    $selectedDate: Date!
    $comment: String
    $reason: String!
    $source: DiagnosticsRescheduleSource
  ) {
    rescheduleDiagnosticsOrderv2(
      parentOrderID: $parentOrderID
      slotInfo: $slotInfo
      selectedDate: $selectedDate
      comment: $comment
      reason: $reason
      source: $source
    ) {
      status
      message
      rescheduleCount
    }
  }
`);

export const DIAGNOSTIC_CANCEL_V2 = graphql(`
  mutation cancelDiagnosticOrdersv2($cancellationDiagnosticsInput: CancellationDiagnosticsInputv2) {
    cancelDiagnosticOrdersv2(cancellationDiagnosticsInput: $cancellationDiagnosticsInput) {
      status
      message
    }
  }
`);

export const CHANGE_DIAGNOSTIC_ORDER_PATIENT_ID = graphql(`
  mutation switchDiagnosticOrderPatientID($diagnosticOrdersId: String!, $newPatientId: String!) {
    switchDiagnosticOrderPatientID(diagnosticOrdersId: $diagnosticOrdersId, newPatientId: $newPatientId) {
      status
      message
    }
  }
`);

/**
 * Run before repeating an order: patient, address and serviceability are reported as separate
 * flags, each with its own display message, and inactiveItemIds lists items that are no longer
 * active. This only validates and places no order.
 */
export const GET_DIAGNOSTIC_REORDER_FLOW = graphql(`
  query validateReorderFlow($patientId: String!, $patientAddressId: String!, $diagnosticOrdersId: String!) {
    validateReorderFlow(
      patientId: $patientId
      patientAddressId: $patientAddressId
      diagnosticOrdersId: $diagnosticOrdersId
    ) {
      isPatientActive
      isAddressActive
      isAddressServiceable
      activeItemsStatus
      inactiveItemIds
      patientInactiveDisplayMessage
      addressInactiveDisplayMessage
      addressUnserviceableDisplayMessage
      itemsInactiveDisplayMessage
    }
  }
`);
