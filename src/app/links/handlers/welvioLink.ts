/*
 * Opens a booking in three steps that feed one another: the token, the hospital's id for the
 * link's slug, and the address built from both. The token and the hospital are each given
 * ANSWER_LIMIT. A missing token or address, or an error, leaves the user where they are.
 */
import { inTime } from '@/common/inTime';
import { fetchHospitalsBySlugName } from '@/graphql/calls/programmes';
import { handleWelvioDeeplinkHelper } from '@/helpers/links';
import { CommonBugFender } from '@/platform/logging';
import { ANSWER_LIMIT, type LinkHost } from '../linkHost';
import { stayHere } from '../openLinkedRoute';

/** Opens the booking of a health check, at the hospital that the link names. */
export async function openWelvioLink(host: LinkHost, hospitalSlug = '') {
  host.setLoading(true);
  try {
    // A late or failed token becomes an empty string, which skips the hospital lookup and rules
    // out openRoute below.
    const token = await inTime(host.returnAuthToken(), 'Reading the token', ANSWER_LIMIT).catch(() => '');
    const hospitalId = token && (await hospitalIdOf(host, token, hospitalSlug));
    const address = await handleWelvioDeeplinkHelper(async () => token, host.setLoading, hospitalId);
    if (token && address) await host.openRoute({ routeName: 'welvio', id: address });
    else stayHere();
  } catch (error) {
    void CommonBugFender('handleWelvioDeeplink_deepLink', error);
    stayHere();
  }
}

/** Without an answer the user chooses the hospital on the page. */
async function hospitalIdOf(host: LinkHost, token: string, hospitalSlug: string) {
  try {
    const answer = fetchHospitalsBySlugName(host.buildGraphQLClient(token), hospitalSlug);
    const { data } = await inTime(answer, 'Fetching the hospital', ANSWER_LIMIT);
    // An unknown slug gives undefined here, and the booking goes on without a hospital.
    return data.getWelvioHospitalBySlug?.hospitals?.[0]?.id;
  } catch (error) {
    void CommonBugFender('SplashScreen_fetchWelvioHospitalDetails', error);
    return undefined;
  }
}
