import { getGlucoseReadingsCountForPatient } from '@/graphql/calls/programmes';
import type { VeloraClient } from '@/graphql/client/client';
import { nameOf, roundedAge, type Profile } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { CommonBugFender } from '@/platform/logging';

export const HOMEPAGE_CTA_CLICKED_CT_SOURCE = { BANNER: 'Banner', REPEAT_USER: 'Repeat User' } as const;

type HomepageSource = (typeof HOMEPAGE_CTA_CLICKED_CT_SOURCE)[keyof typeof HOMEPAGE_CTA_CLICKED_CT_SOURCE];

/** How many glucose readings a patient has stored; nothing when it cannot be told. Never rejects. */
export async function checkCurrentPatientGlucoseCount(
  client: VeloraClient,
  source: string,
  patientId: string,
) {
  try {
    const { data } = await getGlucoseReadingsCountForPatient(client, patientId);
    return data.getBloodGlucoseReadingsCount?.count ?? undefined;
  } catch (error) {
    void CommonBugFender(`checkCurrentPatientGlucoseCount_${source}`, error);
    return undefined;
  }
}

/** Whom the events of the glucose programme are about. */
export const createPatientAttributes = (patient?: Profile) => ({
  'Patient UHID': patient?.uhid || '',
  'Patient Gender': patient?.gender || '',
  'Patient Name': patient?.firstName ? nameOf(patient) : '',
  'Mobile Number': patient?.mobileNumber,
  'Patient Age': roundedAge(patient) ?? '',
});

export const DTHomepageBannerClicked = (patient: Profile | undefined, source: HomepageSource) =>
  postCleverTapEvent('SMBG homepage CTA', { ...createPatientAttributes(patient), Nav_source: source });
