/*
 * Joins the resolvers and routes for health records into one Domain. The imports without names
 * count for what they do on loading: history assigns the functions that give an account its first
 * records and documents, and labOrders adds the reports of laboratory orders as a further source
 * of records. Without them the resolvers would still load, but those records would be absent.
 */
import type { Domain } from '../core/domain.ts';
import { getPHRCarePersona } from './carePersona.ts';
import { getClinicalDocuments, saveClinicalDocuments } from './clinicalDocuments.ts';
import { getPatientPrescriptions, getPresciptions } from './consultations.ts';
import { fileRoute } from './files.ts';
import './history.ts';
import {
  addPatientLabTestRecord,
  addPatientLabTestRecord_V1,
  editPatientLabTestRecord_V1,
} from './labForms.ts';
import './labOrders.ts';
import {
  getIndividualTestResultPdf,
  getInformativeContent,
  getLabResultpdf,
  getVisualizationData,
} from './labResults.ts';
import {
  getPatientLumyxMedicalRecords_V3,
  getPrescriptionsByMobileNumber,
  getUserNotifyEvents,
} from './reading.ts';
import { getLumyxAuthToken, searchRoute } from './search.ts';
import {
  convertToZip,
  documentsFrom,
  downloadDocuments,
  fetchBlobURLWithLUMYXData,
  updateHealthRecordNudgeStatus,
  uploadDocument,
  uploadFile,
  uploadMediaDocumentV3,
} from './uploads.ts';
import {
  deleteMultipleHealthRecordFiles,
  deletePatientLabTestRecord_V1,
  deletePatientLumyxMedicalRecord,
  savingMutations,
} from './writing.ts';

/**
 * The shorthand keys are the field names that clients ask for, so renaming a resolver changes the
 * API. A mutation named after the spread would replace one of the same name in `savingMutations`.
 */
export const records: Domain = {
  name: 'records',
  Query: {
    getPatientLumyxMedicalRecords_V3,
    getPrescriptionsByMobileNumber,
    getUserNotifyEvents,
    getClinicalDocuments,
    getPresciptions,
    getPatientPrescriptions,
    getPHRCarePersona,
    getLabResultpdf,
    getIndividualTestResultPdf,
    getVisualizationData,
    getInformativeContent,
    getLumyxAuthToken,
    downloadDocuments,
  },
  Mutation: {
    ...savingMutations,
    addPatientLabTestRecord,
    addPatientLabTestRecord_V1,
    editPatientLabTestRecord_V1,
    deletePatientLumyxMedicalRecord,
    deletePatientLabTestRecord_V1,
    deleteMultipleHealthRecordFiles,
    saveClinicalDocuments,
    fetchBlobURLWithLUMYXData,
    convertToZip,
    uploadDocument,
    uploadFile,
    uploadMediaDocumentV3,
    updateHealthRecordNudgeStatus,
  },
  // Files, search and documents also need plain HTTP addresses, which these helpers register on
  // the app.
  routes: (app) => {
    fileRoute(app);
    searchRoute(app);
    documentsFrom(app);
  },
};
