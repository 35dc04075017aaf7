/*
 * Counts a patient's stored glucose readings and posts the CleverTap events of the glucose
 * programme. The count logs its own failures, so a caller gets a number or undefined and needs no
 * catch. The event functions each fix one event name and hand the patient, with or without a
 * source, to `tell`, which builds the payload and posts it. The exported source tables hold the
 * texts that go out as `Nav_source`, and the parameter types hold callers to them.
 */
import { getGlucoseReadingsCountForPatient } from '@/graphql/calls/glucose';
import type { VeloraClient } from '@/graphql/client/client';
import type { CleverTapEvent } from '@/helpers/analytics/names';
import { nameOf, roundedAge, type Profile } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { CommonBugFender } from '@/platform/logging';

export const HOMEPAGE_CTA_CLICKED_CT_SOURCE = { BANNER: 'Banner', REPEAT_USER: 'Repeat User' } as const;
export const SUBMIT_CTA_CLICKED_CT_SOURCE = {
  JOURNEY: 'Through Journey',
  MORE_THAN_3: 'Logged more than 3',
} as const;
export const SMBG_GRAPH_ENAGEMENT_CT_SOURCE = {
  TOGGLE: 'Toggle Button',
  MEAL_FILTER_CHANGE: 'Meal Filter',
  DATE_FILTER_CHANGE: 'Date Filter',
  ON_PRESS_VALUE: 'On Value',
} as const;

/**
 * The union of a table's values. It depends on `as const` above: without it the values would widen
 * to `string` and any text would pass as a source.
 */
type OneOf<Table> = Table[keyof Table];

type CountAid = {
  /** Shows and hides a loader around the request. */
  setLoading?: (isLoading: boolean) => void;
  /** Fetches a new token when the back end no longer takes the one it was asked with. */
  renewToken?: () => Promise<unknown>;
};

/** How many glucose readings a patient has stored; nothing when it cannot be told. Never rejects. */
export async function checkCurrentPatientGlucoseCount(
  client: VeloraClient,
  source: string,
  patientId: string,
  { setLoading, renewToken }: CountAid = {},
) {
  const name = `checkCurrentPatientGlucoseCount_${source}`;
  setLoading?.(true);
  try {
    const { data } = await getGlucoseReadingsCountForPatient(client, patientId);
    // A count of 0 is kept as 0; only a missing answer or a missing count gives undefined, so
    // callers must not treat the two alike.
    return data.getBloodGlucoseReadingsCount?.count ?? undefined;
  } catch (error) {
    // The expired token is recognised by the text of the error. Renewing it does not repeat the
    // request: this call still gives undefined, and the loader stays up until the renewal has
    // ended.
    if (String(error).includes('FIREBASE_AUTH_TOKEN_ERROR'))
      await renewToken?.().catch((failure: unknown) => CommonBugFender(`${name}_FirebaseToken`, failure));
    void CommonBugFender(name, error);
    return undefined;
  } finally {
    setLoading?.(false);
  }
}

/** Whom the events of the glucose programme are about. */
export const createPatientAttributes = (patient?: Profile) => ({
  'Patient UHID': patient?.uhid || '',
  'Patient Gender': patient?.gender || '',
  'Patient Name': patient?.firstName ? nameOf(patient) : '',
  'Mobile Number': patient?.mobileNumber,
  'Patient Age': patient?.dateOfBirth ? String(roundedAge(patient)) : '',
});

/**
 * Spreading an undefined or empty source adds nothing, so an event without a source has no
 * `Nav_source` key at all.
 */
const tell = (name: CleverTapEvent, patient: Profile | undefined, Nav_source?: string) =>
  postCleverTapEvent(name, { ...createPatientAttributes(patient), ...(Nav_source && { Nav_source }) });

export const DTHomepageBannerClicked = (
  patient: Profile | undefined,
  source: OneOf<typeof HOMEPAGE_CTA_CLICKED_CT_SOURCE>,
) => tell('SMBG homepage CTA', patient, source);

export const DTSubmitCtaClicked = (
  patient: Profile | undefined,
  source: OneOf<typeof SUBMIT_CTA_CLICKED_CT_SOURCE>,
) => tell('SMBG Submit', patient, source);

export const DTInsightsCTAClicked = (patient: Profile | undefined) => tell('SMBG Insights CTA', patient);

export const DTGraphEnagementEvent = (
  patient: Profile | undefined,
  source: OneOf<typeof SMBG_GRAPH_ENAGEMENT_CT_SOURCE>,
) => tell('SMBG Graph engagement', patient, source);
