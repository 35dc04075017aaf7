/*
 * Reports the steps of ordering tests by prescription: the click on the upload, the uploaded file
 * and the submitted order. Each function builds on the common attributes of the user and hands
 * them to `tell`. The submission is the one with a condition, as some details are added just for
 * one kind of journey.
 */
import type { Maybe } from '@/common/maybe';
import { DiagnosticCTJourneyType } from '@/graphql/enums/labTests';
import { yesNo } from '../pharmacyCart';
import { aboutUser, tell, type About } from './attributes';

export const DiagnosticUploadPrescriptionClicked = (click: About & { city: Maybe<string> }) =>
  tell('Diagnostics prescription upload clicked', () => ({ ...aboutUser(click), City: click.city }));

type Uploaded = About & {
  /** A value of `DiagnosticPrescriptionTypeUpload`. */
  prescriptionType: string;
};

/** Says nothing of where the files lie: whoever has their addresses can read them. */
export const DiagnosticPrescriptionFileUploaded = (uploaded: Uploaded) =>
  tell('Diagnostic prescription file uploaded', () => ({
    ...aboutUser(uploaded),
    'Prescription Type': uploaded.prescriptionType,
  }));

type Submitted = About & {
  /**
   * Decides whether `comments`, `wantsCall` and `displayId` are sent: that happens for
   * UPLOAD_PRESCRIPTION alone, and for other journeys they are ignored.
   */
  journey: (typeof DiagnosticCTJourneyType)[keyof typeof DiagnosticCTJourneyType];
  /**
   * Sent as JSON in either form, so a list reads '["Sugar"]' and a single text keeps its quotes,
   * as '"Sugar"'.
   */
  itemNames: readonly string[] | string;
  city: Maybe<string>;
  userType: Maybe<string> | false;
  address?: Maybe<string>;
  prescriptionType?: string;
  comments?: string;
  /** The user asked to be called. */
  wantsCall?: boolean;
  displayId?: Maybe<string | number>;
};

/**
 * When the journey does not match, the `&&` gives false, and spreading false adds no keys.
 */
export const DiagnosticPrescriptionSubmitted = (order: Submitted) =>
  tell('Diagnostic prescription submitted', () => ({
    ...aboutUser(order),
    'User Type': order.userType,
    Source: 'VelorahubApp',
    'Item Name': JSON.stringify(order.itemNames),
    'Journey Type': order.journey,
    City: order.city,
    Address: order.address,
    'Prescription Type': order.prescriptionType,
    ...(order.journey === DiagnosticCTJourneyType.UPLOAD_PRESCRIPTION && {
      Comments: order.comments,
      Call: yesNo(order.wantsCall),
      DisplayId: order.displayId,
    }),
  }));
