import { AppRoutes } from '@/common/routes';
import { StorageKeys } from '@/common/storageKeys';
import { CommonBugFender } from '@/platform/logging';
import { goTo } from '@/helpers/goTo';
import type { LinkTarget } from '@/helpers/ports';
import { hideLaunchScreen } from '@/platform/launchScreen';
import { target } from '@/platform/os';
import { storage } from '@/platform/storage';
import { openCarePersonaLink } from './handlers/carePersonaLink';
import { openHealthRecordLink } from './handlers/healthRecordLink';
import { openPaymentLink } from './handlers/paymentLink';
import { openServerCartLink } from './handlers/serverCartLink';
import { openWelvioLink } from './handlers/welvioLink';
import type { LinkHost } from './linkHost';
import { stayHere } from './openLinkedRoute';

/** Milliseconds within which one link may come twice: from the phone and from the attribution service. */
const PAUSE = 100;

type Handler = (host: LinkHost, link: LinkTarget) => unknown;

const consultation =
  (action: keyof LinkHost['consultations']): Handler =>
  ({ consultations }, { id = '' }) =>
    consultations[action](id);

/** Links that need something looked up before their screen can open. */
const handlers = new Map<string, Handler>([
  ['ChatRoom', consultation('openConsultRoom')],
  ['DoctorCall', consultation('answerCall')],
  ['DoctorCallRejected', consultation('rejectCall')],
  ['welvio', (host, { id }) => openWelvioLink(host, id)],
  [
    'PaymentMethods',
    (host, { id }) => (id ? openPaymentLink(host, id) : host.openRoute({ routeName: 'ConsultRoom' })),
  ],
  ['carepersona', openCarePersonaLink],
  ['carePersona', openCarePersonaLink],
  ['phrtestreport', openHealthRecordLink],
  [AppRoutes.PhrPrescription, openHealthRecordLink],
  [AppRoutes.ClinicalDocumentListing, openHealthRecordLink],
  ['ServerCart', openServerCartLink],
]);

/** Fills in the route name and the id from the parts of a link that lacks them. */
function complete(link: LinkTarget): LinkTarget {
  const [word, page] = Array.isArray(link.data) ? link.data : [];
  const routeName = link.routeName || word || 'ConsultRoom';
  return {
    ...link,
    // The one path word that leads to its product line: others that links bring unchanged lead home.
    routeName: routeName.toLowerCase() === 'test' ? 'Test' : routeName,
    id: link.id || page?.split(/[?&]/)[0],
    dealId: link.dealId?.split('&')[0],
  };
}

/** Whether a link already brings what its handler would look up. */
const isLookedUp = ({ appointment, params, id }: LinkTarget) =>
  Boolean(appointment || params?.paymentId || id?.includes('://'));

/** Opens a link of the signed-in user. */
export async function followLink(host: LinkHost, given: LinkTarget) {
  const link = complete(given);
  const handler = isLookedUp(link) ? undefined : handlers.get(link.routeName!);
  try {
    await (handler ? handler(host, link) : host.openRoute(link));
  } catch (error) {
    void CommonBugFender('Deeplink_route', error);
    stayHere();
  }
}

async function route(host: LinkHost, link: LinkTarget | undefined) {
  const [userLoggedIn, phoneNumber] = await storage.getMany([
    StorageKeys.userLoggedIn,
    StorageKeys.phoneNumber,
  ]);
  const isSignedIn = Boolean(userLoggedIn && phoneNumber);
  if (isSignedIn || (link?.routeName === 'PaymentMethods' && link.id)) {
    hideLaunchScreen();
    const given = complete(link ?? {});
    // Home offers medicines, too. In a browser the word is the address of their own tab.
    const leadsHome = given.routeName === 'Medicine' && target !== 'web';
    return followLink(host, leadsHome ? {} : given);
  }

  await storage.set(StorageKeys.deferredDeepLink, JSON.stringify(link ? complete(link) : {}));
  goTo({ name: AppRoutes.Login, isReset: true });
  hideLaunchScreen();
}

let waiting: ReturnType<typeof setTimeout> | undefined;

/** Follows a link, or keeps it for after the sign-in. Of several at once only the last counts. */
export function routeDeepLink(host: LinkHost, link: LinkTarget | undefined) {
  clearTimeout(waiting);
  waiting = setTimeout(() => {
    route(host, link).catch((error: unknown) => CommonBugFender('Deeplink_route', error));
  }, PAUSE);
}
