import { GET_WELVIO_HOSPITAL_BY_SLUG } from '@/graphql/documents/records/programmes';
import { handleWelvioDeeplinkHelper } from '@/helpers/links';
import { CommonBugFender } from '@/helpers/logging';
import type { LinkHost } from '../linkHost';
import { stayHere } from '../openLinkedRoute';

/** Opens the booking of a health check, at the hospital that the link names. */
export async function openWelvioLink(host: LinkHost, hospitalSlug = '') {
  host.setLoading(true);
  await openWelvioBooking(host, await hospitalIdOf(host, hospitalSlug));
}

async function hospitalIdOf(host: LinkHost, hospitalSlug: string) {
  try {
    const client = host.buildGraphQLClient(await host.returnAuthToken());
    const { data } = await client.query({
      query: GET_WELVIO_HOSPITAL_BY_SLUG,
      variables: { hospitalSlug },
      fetchPolicy: 'no-cache',
    });
    return data.getWelvioHospitalBySlug?.hospitals?.[0]?.id;
  } catch (error) {
    void CommonBugFender('SplashScreen_fetchWelvioHospitalDetails', error);
    return undefined;
  }
}

async function openWelvioBooking(host: LinkHost, hospitalId?: string | null) {
  try {
    const token = await host.returnAuthToken().catch(() => '');
    const address = await handleWelvioDeeplinkHelper(async () => token, host.setLoading, hospitalId);
    if (token && address) await host.openRoute({ routeName: 'welvio', id: address });
    else stayHere();
  } catch (error) {
    void CommonBugFender('handleWelvioDeeplink_deepLink', error);
    stayHere();
  }
}
