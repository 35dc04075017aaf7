import { graphql } from '@/graphql/graphql';

export const SAVE_MEDICINE_ORDER_V4 = graphql(`
  mutation saveMedicineOrderV4($medicineOrderInput: SaveMedicineOrderV4Input) {
    saveMedicineOrderV4(medicineOrderInput: $medicineOrderInput) {
      status
      refreshCart
      message {
        value
      }
      data {
        transactionId
        orders {
          id
          orderAutoId
          estimatedAmount
        }
        substitutionAttrs {
          isSubstitution
          substitutionTime
          substitutionMessage
        }
        paymentAttrs {
          isCodEligible
          codMessage
          paymentOrderId
        }
      }
    }
  }
`);

export const SAVE_MEDICINE_ORDER_V3 = graphql(`
  mutation saveMedicineOrderV3($medicineOrderInput: SaveMedicineOrderV3Input) {
    saveMedicineOrderV3(medicineOrderInput: $medicineOrderInput) {
      errorCode
      errorMessage
      data {
        transactionId
        orders {
          id
          orderAutoId
          estimatedAmount
        }
        isSubstitution
        substitutionTime
        substitutionMessage
        isCodEligible
        codMessage
        paymentOrderId
      }
    }
  }
`);

export const SAVE_PRESCRIPTION_MEDICINE_ORDER_OMS = graphql(`
  mutation savePrescriptionMedicineOrderOMS(
    $prescriptionMedicineOMSInput: PrescriptionMedicineOrderOMSInput
  ) {
    savePrescriptionMedicineOrderOMS(prescriptionMedicineOMSInput: $prescriptionMedicineOMSInput) {
      status
      orderId
      orderAutoId
      errorCode
      errorMessage
    }
  }
`);

export const UPDATE_MEDICINE_ORDER_SUBSTITUTION = graphql(`
  mutation updateMedicineOrderSubstitution($transactionId: Int, $orderId: Int, $substitution: String) {
    updateMedicineOrderSubstitution(
      transactionId: $transactionId
      orderId: $orderId
      substitution: $substitution
    ) {
      message
    }
  }
`);
