import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Linking } from 'react-native';
import { useCurrentPatient } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { settings } from '@/config/settings';
import { general } from '@/config/strings/general';
import { shareLinksIdentifiers } from '@/config/tables/webPages';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { isOwnHost, mayOpenAddress } from '@/helpers/ownHosts';
import { permissionHandler } from '@/helpers/permissions';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import type { PageState, WebPageRef } from '@/platform/webPage';
import type { HomeNavigation } from '@/components/shared/homePages/types';

export type SitePageProps = {
  /** Absent until it is known. */
  address?: string;
  userAgent?: string;
  /** The page listens to the user's cough. */
  needsMicrophone?: boolean;
  /** What a page of our own says. */
  onMessage?: (text: string, close: () => void) => void;
  /** Runs after the user has left. */
  onClosed?: () => void;
};

const UNTIL_ASKED = 500;

const leadsToDoctors = (address: string) =>
  address.includes('redirectTo=doctor') && !address.includes('#details');

/** Opens what a page shares outside the application, where the user is signed in. */
function mayOpen(address: string) {
  const isShared = shareLinksIdentifiers.some((link) => address.includes(link));
  // Only web addresses: others could start any application of the phone.
  if (!isShared || !/^https?:/.test(address)) return mayOpenAddress(address);
  Linking.openURL(address).catch(() => {});
  return false;
}

export function useSitePage({ address, needsMicrophone, onMessage, onClosed }: SitePageProps) {
  const navigation = useNavigation<HomeNavigation>();
  const patient = useCurrentPatient();
  const page = useRef<WebPageRef>(null);
  const shown = useRef<string>(undefined);
  const [canGoBack, setCanGoBack] = useState(false);
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  const isRefused = address !== undefined && !mayOpenAddress(address);

  const askForMicrophone = useEffectEvent(
    () =>
      void permissionHandler(
        'microphone',
        general.enableMicrophoneToRecordCough,
        () => {},
        undefined,
        patient,
      ),
  );
  useEffect(() => {
    if (!needsMicrophone) return undefined;
    const timer = setTimeout(() => askForMicrophone(), UNTIL_ASKED);
    return () => clearTimeout(timer);
  }, [needsMicrophone]);

  useAgainOnNews(status === 'failed', () => setStatus('loading'));

  function close() {
    navigation.goBack();
    onClosed?.();
  }

  function move(state: PageState) {
    shown.current = state.address;
    setCanGoBack(state.canGoBack);
    if (!state.isLoading) setStatus((known) => (known === 'loading' ? 'shown' : known));
    // A page reports each address several times, but a screen must open only once.
    if (!navigation.isFocused()) return;
    if (leadsToDoctors(state.address)) navigation.navigate(AppRoutes.ConsultHomeScreen);
    else if (state.address === `${settings.hosts.site}/`) navigation.goBack();
  }

  // With another screen on top the press is meant for that one.
  useBackPress(useIsFocused(), () => {
    if (canGoBack && status !== 'failed') page.current?.goBack();
    else close();
  });

  return {
    page,
    close,
    move,
    // The page itself stays here, whatever its address carries.
    mayOpen: (next: string) => next === address || mayOpen(next),
    hear: (text: string) => {
      if (isOwnHost(shown.current ?? address)) onMessage?.(text, close);
    },
    isRefused,
    isShown: !!address && !isRefused && status !== 'failed',
    isLoading: !isRefused && status === 'loading',
    fail() {
      setStatus('failed');
      handleGraphQlError();
    },
  };
}
