/*
 * Declares the GraphQL mutations that add, edit and delete health records, upload files and update
 * a record nudge. Loading the module sends nothing: `graphql` parses each text and types its
 * variables and result by the main back end's schema, and a caller then executes the constant with
 * a variables object. Most of the documents select nothing but `status`, so a caller that needs
 * the stored record has to fetch it separately. Keep each text a plain template without `${}`: the
 * types are inferred from the literal string, and an interpolated one widens to `string` and loses
 * them.
 */
import { graphql } from '@/graphql/graphql';

/**
 * The key in the variables object is the name after `$`, capital letter included: `{
 * AddPrescriptionRecordInput: {...} }`. The lower-case `addPrescriptionRecordInput` is the field's
 * argument and is not accepted as a key. The variable has no `!`, so the type checker also lets a
 * call through that omits the input.
 */
export const ADD_PRESCRIPTION_RECORD = graphql(`
  mutation addPatientPrescriptionRecord($AddPrescriptionRecordInput: AddPrescriptionRecordInput) {
    addPatientPrescriptionRecord(addPrescriptionRecordInput: $AddPrescriptionRecordInput) {
      status
    }
  }
`);

export const ADD_PATIENT_LAB_TEST_RECORD = graphql(`
  mutation addPatientLabTestRecord($AddLabTestRecordInput: AddLabTestRecordInput) {
    addPatientLabTestRecord(addLabTestRecordInput: $AddLabTestRecordInput) {
      status
    }
  }
`);

/**
 * Typed by its own input, `AddLabTestRecordInput_V1`, and the suffix is part of the variable key
 * too. Moving a caller here from `ADD_PATIENT_LAB_TEST_RECORD` therefore means changing the key
 * and checking the input's fields, not just swapping the constant.
 */
export const ADD_PATIENT_LAB_TEST_RECORD_V1 = graphql(`
  mutation addPatientLabTestRecord_V1($AddLabTestRecordInput_V1: AddLabTestRecordInput_V1) {
    addPatientLabTestRecord_V1(addLabTestRecordInput_V1: $AddLabTestRecordInput_V1) {
      status
    }
  }
`);

/**
 * Uses an edit input distinct from the one for adding, so an object built for the add mutation has
 * to be checked against `EditLabTestRecordInput_V1` before it is reused.
 */
export const EDIT_PATIENT_LAB_TEST_RECORD_V1 = graphql(`
  mutation editPatientLabTestRecord_V1($EditLabTestRecordInput_V1: EditLabTestRecordInput_V1) {
    editPatientLabTestRecord_V1(editLabTestRecordInput_V1: $EditLabTestRecordInput_V1) {
      status
    }
  }
`);

export const ADD_PATIENT_HOSPITALIZATION_RECORD = graphql(`
  mutation addPatientHospitalizationRecord($AddHospitalizationRecordInput: AddHospitalizationRecordInput) {
    addPatientHospitalizationRecord(addHospitalizationRecordInput: $AddHospitalizationRecordInput) {
      status
    }
  }
`);

/**
 * From here on most variable keys start with a small letter, unlike the prescription and lab test
 * mutations above, so copy the key from the document in use.
 */
export const ADD_PATIENT_MEDICAL_BILL_RECORD = graphql(`
  mutation addPatientMedicalBillRecord($addPatientMedicalBillRecordInput: AddPatientMedicalBillRecordInput) {
    addPatientMedicalBillRecord(addPatientMedicalBillRecordInput: $addPatientMedicalBillRecordInput) {
      status
    }
  }
`);

export const ADD_PATIENT_MEDICAL_INSURANCE_RECORD = graphql(`
  mutation addPatientMedicalInsuranceRecord(
    $addPatientMedicalInsuranceRecordInput: AddPatientMedicalInsuranceRecordInput
  ) {
    addPatientMedicalInsuranceRecord(
      addPatientMedicalInsuranceRecordInput: $addPatientMedicalInsuranceRecordInput
    ) {
      status
    }
  }
`);

export const ADD_PATIENT_ALLERGY_RECORD = graphql(`
  mutation addPatientAllergyRecord($addAllergyRecordInput: AddAllergyRecordInput) {
    addPatientAllergyRecord(addAllergyRecordInput: $addAllergyRecordInput) {
      status
    }
  }
`);

export const ADD_PATIENT_MEDICATION_RECORD = graphql(`
  mutation addPatientMedicationRecord($addPatientMedicationRecordInput: AddPatientMedicationRecordInput) {
    addPatientMedicationRecord(addPatientMedicationRecordInput: $addPatientMedicationRecordInput) {
      status
    }
  }
`);

export const ADD_PATIENT_HEALTH_RESTRICTION_RECORD = graphql(`
  mutation addPatientHealthRestrictionRecord(
    $addPatientHealthRestrictionRecordInput: AddPatientHealthRestrictionRecordInput
  ) {
    addPatientHealthRestrictionRecord(
      addPatientHealthRestrictionRecordInput: $addPatientHealthRestrictionRecordInput
    ) {
      status
    }
  }
`);

export const ADD_PATIENT_MEDICAL_CONDITION_RECORD = graphql(`
  mutation addPatientMedicalConditionRecord($addMedicalConditionRecordInput: AddMedicalConditionRecordInput) {
    addPatientMedicalConditionRecord(addMedicalConditionRecordInput: $addMedicalConditionRecordInput) {
      status
    }
  }
`);

/**
 * The operation and its input do not follow the `addPatient...Record` pattern of the neighbours:
 * the variables object has the single key `familyHistoryParameters`.
 */
export const ADD_FAMILY_HISTORY_RECORD = graphql(`
  mutation savePatientFamilyHistoryToLUMYX($familyHistoryParameters: FamilyHistoryParameters) {
    savePatientFamilyHistoryToLUMYX(familyHistoryParameters: $familyHistoryParameters) {
      status
    }
  }
`);

/**
 * Executing this writes: it is a mutation that adds an immunization record and returns `status`,
 * with no details of the record. Run it on a user's action, not on rendering or refetching, since
 * a repeated call sends the addition again.
 */
export const GET_IMMUNIZATION_DETAILS = graphql(`
  mutation addPatientImmunizationRecord($addImmunizationRecordInput: AddImmunizationRecordInput) {
    addPatientImmunizationRecord(addImmunizationRecordInput: $addImmunizationRecordInput) {
      status
    }
  }
`);

/**
 * Returns no id of what was deleted, so a client cache cannot work out from the answer which entry
 * to drop. The caller has to remove it or refetch the list.
 */
export const DELETE_PATIENT_LUMYX_MEDICAL_RECORD = graphql(`
  mutation deletePatientLumyxMedicalRecord(
    $deletePatientLumyxMedicalRecordInput: DeletePatientLumyxMedicalRecordInput
  ) {
    deletePatientLumyxMedicalRecord(
      deletePatientLumyxMedicalRecordInput: $deletePatientLumyxMedicalRecordInput
    ) {
      status
    }
  }
`);

export const DELETE_PATIENT_LAB_TEST_RECORD_V1 = graphql(`
  mutation deletePatientLabTestRecord_V1($DeleteLabTestRecordInput_V1: DeleteLabTestRecordInput_V1) {
    deletePatientLabTestRecord_V1(deleteLabTestRecordInput_V1: $DeleteLabTestRecordInput_V1) {
      status
    }
  }
`);

export const DELETE_MULTIPLE_HEALTH_RECORD_FILES = graphql(`
  mutation deleteMultipleHealthRecordFiles(
    $deleteMultipleHealthRecordFilesInput: DeleteMultipleHealthRecordFilesInput
  ) {
    deleteMultipleHealthRecordFiles(
      deleteMultipleHealthRecordFilesInput: $deleteMultipleHealthRecordFilesInput
    ) {
      status
    }
  }
`);

/**
 * Selects `id` beside `status`, so unlike the record mutations above it lets the caller refer to
 * the saved document without a further fetch.
 */
export const SAVE_CLINICAL_DOCUMENTS = graphql(`
  mutation saveClinicalDocuments($addClinicalDocumentInput: AddClinicalDocumentInput) {
    saveClinicalDocuments(addClinicalDocumentInput: $addClinicalDocumentInput) {
      status
      id
    }
  }
`);

export const UPLOAD_DOCUMENT = graphql(`
  mutation uploadDocument($UploadDocumentInput: UploadDocumentInput) {
    uploadDocument(uploadDocumentInput: $UploadDocumentInput) {
      status
      fileId
      filePath
    }
  }
`);

/**
 * Takes two plain strings instead of an input object, and the file travels inside the request as
 * base64, which makes it about a third larger: 3 MB of file become 4 MB of text. No `status` is
 * selected, so `filePath` is the one sign of success in the data.
 */
export const UPLOAD_FILE = graphql(`
  mutation uploadFile($fileType: String, $base64FileInput: String) {
    uploadFile(fileType: $fileType, base64FileInput: $base64FileInput) {
      filePath
    }
  }
`);

/**
 * The field it calls is `uploadMediaDocumentV3`, which is also the name to look for in network
 * logs. All four variables are required, and `MediaPrescriptionUploadRequest` is passed on under a
 * different argument name, `prescriptionInput`.
 */
export const UPLOAD_MEDIA_DOCUMENT_V2 = graphql(`
  mutation uploadMediaDocumentV3(
    $MediaPrescriptionUploadRequest: MediaPrescriptionUploadRequest!
    $uhid: String!
    $appointmentId: String!
    $source: TRANSFER_INITIATED_TYPE!
  ) {
    uploadMediaDocumentV3(
      prescriptionInput: $MediaPrescriptionUploadRequest
      uhid: $uhid
      appointmentId: $appointmentId
      source: $source
    ) {
      blobUrl
      documentId
      hashedDocumentId
      lumyxFileId
    }
  }
`);

/**
 * `hideHealthRecordNudge` may be left out, in which case GraphQL omits the argument rather than
 * sending false; pass the boolean explicitly when the choice matters. The outcome is in
 * `response`, not in `status`.
 */
export const UPDATE_HEALTH_RECORD_NUDGE_STATUS = graphql(`
  mutation updateHealthRecordNudgeStatus($appointmentId: String!, $hideHealthRecordNudge: Boolean) {
    updateHealthRecordNudgeStatus(
      appointmentId: $appointmentId
      hideHealthRecordNudge: $hideHealthRecordNudge
    ) {
      response
    }
  }
`);
