import { nextScreenIsHere } from '@/common/firstScreen';
import { initialAddress, onAddress } from '@/app/links/addresses';
import type { LinkHost } from '@/app/links/linkHost';
import type { LinkRouter } from '@/app/links/linkRouter';
import { ports } from '@/helpers/ports';
import { CommonBugFender } from '@/platform/logging';
import { routeAfterSplash } from './routeAfterSplash';

/**
 * Opens the link or notification that has started the application, or home, and follows every later link. The link
 * router is fetched with the first link, or once the next screen has come.
 */
export async function initDeepLinks(host: Omit<LinkHost, 'openRoute'>, onLaterLink: () => Promise<void>) {
  let router: LinkRouter | undefined;
  const fetchRouter = async () => {
    const { createLinkRouter } = await (await import('./later')).linkRouter();
    return (router ??= createLinkRouter({ ...host, openRoute: routeAfterSplash }));
  };

  ports.fetchLinkRouter = fetchRouter;

  const opening = initialAddress();
  onAddress(
    (later) =>
      void fetchRouter()
        .then(({ followAddress }) => {
          followAddress(later);
          return onLaterLink();
        })
        .catch(drop),
  );
  const address = await opening.catch((error: unknown) => {
    void CommonBugFender('SplashScreen_Linking_URL', error);
    return null;
  });
  if (address) {
    try {
      const { followLaunch } = await fetchRouter();
      if (followLaunch(address)) return;
    } catch (error) {
      drop(error);
    }
  }
  await routeAfterSplash();
  if (!address)
    void nextScreenIsHere
      .then(fetchRouter)
      .then(({ followLaunch }) => followLaunch(null))
      .catch(drop);
}

const drop = (error: unknown) => void CommonBugFender('SplashScreen_Linking_URL_try', error);
