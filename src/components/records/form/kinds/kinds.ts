/*
 * Chooses what the form shows for a type of record: its title, its button, the document it names
 * and the kinds of record it asks for. `frameOf` tries the health conditions first, then test
 * reports, then the fixed table, and ends with a general frame, so there is a result for every
 * type, even an undefined one.
 */
import type { ComponentType } from 'react';
import { PhrAddBillRecordIcon } from '@/components/ui/icons/PhrAddBillRecordIcon';
import { PhrAddHospitalizationRecordIcon } from '@/components/ui/icons/PhrAddHospitalizationRecordIcon';
import type { IconProps } from '@/components/ui/icons/IconBase';
import { PhrAddInsuranceRecordIcon } from '@/components/ui/icons/PhrAddInsuranceRecordIcon';
import { PhrAddPrescriptionRecordIcon } from '@/components/ui/icons/PhrAddPrescriptionRecordIcon';
import { PhrAddTestRecordIcon } from '@/components/ui/icons/PhrAddTestRecordIcon';
import { common } from '@/config/strings/common';
import type { RecordType } from '../params';
import { conditions } from './conditions';
import { bill, hospitalization, insurance, prescription } from './documents';
import type { Kind } from './kind';
import { severalTests, singleTest } from './testReports';

/**
 * `document` is left out for health conditions, so code that uses it has to allow for that.
 */
export type Frame = {
  title: string;
  button: string;
  /** What a document is called, with its picture. */
  document?: { name: string; Icon: ComponentType<IconProps> };
  kinds: Kind[];
};

/**
 * Holds just the types whose frame is the same in every case. Conditions and test reports depend
 * on the other arguments of `frameOf` and are built there.
 */
const frames: { [Type in RecordType]?: Frame } = {
  PRESCRIPTION: {
    title: common.addPrescriptionText,
    button: common.uploadPrescriptionText,
    document: { name: 'Prescription', Icon: PhrAddPrescriptionRecordIcon },
    kinds: [prescription],
  },
  HOSPITALIZATION: {
    title: common.addDischargeSummaryText,
    button: common.uploadDischargeSummaryText,
    document: { name: 'Discharge Summary', Icon: PhrAddHospitalizationRecordIcon },
    kinds: [hospitalization],
  },
  MEDICALBILL: {
    title: common.addBillText,
    button: common.uploadBillText,
    document: { name: 'Bill', Icon: PhrAddBillRecordIcon },
    kinds: [bill],
  },
  MEDICALINSURANCE: {
    title: common.addInsuranceText,
    button: common.uploadInsuranceText,
    document: { name: 'Insurance', Icon: PhrAddInsuranceRecordIcon },
    kinds: [insurance],
  },
};

/**
 * Asks for a prescription, but under a general title and button.
 */
const anyDocument: Frame = {
  title: 'ADD DATA',
  button: 'UPLOAD DATA',
  document: { name: 'Prescription', Icon: PhrAddPrescriptionRecordIcon },
  kinds: [prescription],
};

/** What the form is for a type of record. A health condition on record is edited alone, new ones are asked for together. */
export function frameOf(type: RecordType | undefined, isEdit: boolean, hasSeveralTests: boolean): Frame {
  // An undefined `type` matches no condition and falls through to the last line.
  const condition = conditions.find((one) => one.type === type);
  if (condition)
    return {
      title: common.addHealthConditionText,
      button: common.uploadHealthConditionText,
      kinds: isEdit ? [condition] : conditions,
    };
  if (type === 'TEST_REPORT')
    return {
      title: common.addTestReportText,
      button: common.uploadTestReportText,
      document: { name: 'Report', Icon: PhrAddTestRecordIcon },
      kinds: [hasSeveralTests ? severalTests : singleTest],
    };
  // Reached by an undefined type as well as by one that has no entry in the table; both get the
  // general frame.
  return (type && frames[type]) ?? anyDocument;
}
