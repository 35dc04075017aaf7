/*
 * Asks the back end for the user's segment on the consultation home, passes it through the
 * Firebase user property, and gives the identifier that comes back to the caller's setter.
 * Failures are reported and not thrown, so a caller cannot tell them from a missing segment.
 */
import type { VeloraClient } from '@/graphql/client/client';
import { CommonBugFender } from '@/platform/logging';
import { setConsultUserPropertyInFirebase } from '@/helpers/remoteConfig';

/** The layout of the consultation home depends on the segment that the operator has put the user into. */
export async function fetchConsultSegmentForScreens(
  client: VeloraClient,
  setConsultHomeScreenIdentifier: (identifier: string) => void,
) {
  try {
    const { GET_SEGMENT_FOR_SCREENS } = await import('@/graphql/documents/account/segments');
    const { data } = await client.query({
      query: GET_SEGMENT_FOR_SCREENS,
      variables: { screens: ['consult_home'] },
    });
    const segments = data.getSegmentForScreens?.segmentForScreens as
      Record<string, string> | null | undefined;
    // The setter is not called here, so the caller keeps the identifier it had.
    if (!segments) return;
    // One screen is asked for, so the first value is taken whatever its key.
    const identifier = await setConsultUserPropertyInFirebase(Object.values(segments)[0] ?? '');
    if (identifier) setConsultHomeScreenIdentifier(identifier);
  } catch (error) {
    void CommonBugFender('fetchSegmentForScreens_ConsultHomeScreen', error);
  }
}
