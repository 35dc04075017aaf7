/*
 * Joins the address, the messages and the back key of a web page into one state for its screen.
 * Each page change comes in through move, which ends the loading state, keeps the address up to
 * date and notes whether the page has history. The back key and the filter on messages rely on
 * what move recorded last.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { useAllCurrentPatients } from '@/providers/patients';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { formatUrl, withQuery } from '@/helpers/links';
import { isOwnHost, mayOpenAddress } from '@/helpers/ownHosts';
import { publish } from '@/platform/bus';
import type { PageState, WebPageRef } from '@/platform/webPage';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { tokenMissing, type Reader } from '@/components/shared/plans/webPage/events';
import { markedAddress, type CommonWebViewParams } from '@/components/shared/plans/webPage/model';
import { useMembershipViewed } from '@/components/shared/plans/webPage/useMembershipViewed';
import { usePageAddress } from './usePageAddress';
import { usePageMessages } from './usePageMessages';

/** Pages that answer the back key themselves have this element. One without it is left. */
const pressPageBack = `{
  const own = document.getElementById('webViewRefInput');
  if (own) own.click();
  else (window.ReactNativeWebView ?? parent).postMessage('"back"');
}`;

export function useCommonWebView(params: CommonWebViewParams) {
  const navigation = useNavigation<Navigation>();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const { orvanaPlanValidity: validity } = useSelector(orvanaMembershipSelector);
  const reader: Reader = { patient, family, validity };
  // The symptom checker asks about one person, whoever is selected meanwhile.
  const [url] = useState(() =>
    params.url && params.isAskVelora && patient && isOwnHost(params.url)
      ? withQuery(params.url, { patientId: patient.id })
      : params.url,
  );
  const { address, isTokenMissing, follow } = usePageAddress(url);
  const { hear, isLoadingAppointment } = usePageMessages(params, reader);
  const page = useRef<WebPageRef>(null);
  const [isLoading, setIsLoading] = useState(true);
  const [canGoBack, setCanGoBack] = useState(false);
  // The address the page is really at. It is a ref because only handlers read it, so a change
  // needs no render.
  const shown = useRef<string>(undefined);

  useLandingPageEvent(params.orvanaEventSource, reader);
  // An effect event reads current values without being a dependency, which lets the effect below
  // run on mount only. A token that goes missing later is not reported.
  const reportMissingToken = useEffectEvent(() => {
    if (patient && isTokenMissing)
      tokenMissing(reader, formatUrl(params.url, '', patient.mobileNumber ?? ''));
  });
  useEffect(() => reportMissingToken(), []);

  // With isGoBack but no screen to return to, it falls through to home, so the user is not stuck.
  function leave() {
    if (params.isGoBack && navigation.canGoBack()) navigation.goBack();
    else publish(PubSubTypes.Home);
  }

  function move(state: PageState) {
    shown.current = state.address;
    // Loading is only ever turned off here: later pages load without the spinner.
    if (!state.isLoading) setIsLoading(false);
    // Such an address still counts for the message filter, but the address to open and the history
    // flag keep their former values.
    if (state.address.includes('orvana-membership')) return;
    const marked = markedAddress(state.address);
    // Following the marked address changes the source of the web view: /terms becomes
    // /terms?user_from_device=true.
    if (marked) follow(marked);
    setCanGoBack(state.canGoBack);
  }

  // With another screen on top the press is meant for that one.
  useBackPress(useIsFocused(), () => {
    // Tried in order: the page's own handling, then its history, then leaving. A page still
    // loading is not asked, as its script could not answer and the press would be lost.
    if (params.isAskVelora && !isLoading && page.current?.run(pressPageBack)) return;
    if (canGoBack) page.current?.goBack();
    else leave();
  });

  return {
    page,
    address,
    mayOpen: mayOpenAddress(params.url),
    isLoading: isLoading || isLoadingAppointment,
    leave,
    move,
    openHelp: () => navigation.navigate(AppRoutes.MobileHelp),
    /** Only pages of our own may tell the application what to do. */
    hear: (text: string) => {
      // Judged by where the page is now, not where it began: after a link to another host its
      // messages are dropped. The opening address serves until the first page change.
      if (isOwnHost(shown.current ?? address)) hear(text, address ?? '');
    },
  };
}

/**
 * Reports the view once per patient, and again if another is selected. Without a patient or a
 * source nothing is sent.
 */
function useLandingPageEvent(source: string | undefined, reader: Reader) {
  const { patient } = reader;
  const tell = useMembershipViewed(reader);
  const send = useEffectEvent(() => {
    if (patient && source) void tell(CleverTapEventName.ORVANA_LANDING_PAGE_VIEWED, source);
  });
  useEffect(() => send(), [patient?.id]);
}
