import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import { useLoad } from '@/helpers/useLoad';
import type { JsonRecord } from '@/providers/appCommonValues';
import { useConsultData } from '@/providers/ConsultData';
import { useCurrentPatient } from '@/providers/patients';
import type { ConsultHomeParams, Tab } from '../types';
import { firstTab } from './model';
import { fetchLayout } from './queries';
import { SCREEN } from './screen';
import { usePlaceCheck } from './usePlaceCheck';

export type Layout = Awaited<ReturnType<typeof fetchLayout>>;

type Reports = { viewed: (layout: Layout) => void; notLoading: () => void };

/** The tabs of the page, as the operator has set them up for this user, and the one that shows. */
export function useTabs(params: ConsultHomeParams, reports: Reports) {
  const client = useClient();
  const patient = useCurrentPatient();
  const data = useConsultData();
  const { shouldCallConsultConfigApi: reloadRef, setSelectedConsultTab, setNewConsultHomeTabTitle } = data;
  const isInFront = useIsFocused();
  const checkPlace = usePlaceCheck(Boolean(params.isOnlineConsultMode));
  const identifier = data.isNewConsultHomeABExperiment ? data.consultHomeScreenIdentifier : null;
  const tabs = data.consultTypeTabs as Tab[];
  /** The last layout for events, with the tab that it opened with. */
  const [loaded, setLoaded] = useState<{ identifier?: string | null; tab?: string | null }>({});
  /** Of what the page is opened with, links alone name a tab: an offer that leads to the page itself changes nothing. */
  const link = params.isDeeplink ? params : undefined;
  const asked = useRef<{ link?: ConsultHomeParams; identifier?: string | null }>(undefined);
  const pressed = useRef<Tab>(undefined);
  const selected = tabs.find((tab) => tab.tab_title === data.selectedConsultTab?.tab_title);

  function show(tab: Tab) {
    setSelectedConsultTab(tab);
    setNewConsultHomeTabTitle(tab.tab_title ?? '');
  }

  /** The tab to show in a new layout: the one that the user has pressed meanwhile, else the first. */
  const choose = (among: readonly Tab[]) =>
    among.find(({ tab_type }) => pressed.current && tab_type === pressed.current.tab_type) ??
    firstTab(among, {
      params,
      isFromConsultDoctor: data.isFromConsultDoctor.current,
      isHospitalVisit: data.isHospitalVisit.current,
    });

  function take(layout: Layout) {
    const tab = choose(layout.tabs)!;
    data.setConsultHomeConfigSections(layout.sections as JsonRecord[]);
    data.setConsultTypeTabs(layout.tabs as JsonRecord[]);
    show(tab);
    setLoaded({ identifier: layout.screen_identifier, tab: tab.tab_title });
    reports.viewed(layout);
    if (layout.sections.length === 0 && data.consultHomeScreenIdentifier) reports.notLoading();
    void checkPlace(tab);
  }

  function fail(error: unknown) {
    asked.current = { link };
    handleGraphQlError();
    reports.notLoading();
    postCTConsultAPIError(patient, SCREEN, 'getScreenConfiguration', error);
  }

  const layout = useLoad(
    'fetchHomeScreenConfiguration',
    async () => {
      const answer = await fetchLayout(client, identifier);
      if (!choose(answer.tabs)) throw new Error('The layout has no tabs');
      return answer;
    },
    { isWanted: false, onAnswer: take, onFailure: fail },
  );

  function load() {
    asked.current = { link, identifier };
    // A tab that was asked for shows at once, as it was the last time, until the layout has loaded.
    const known = choose(tabs);
    if (known && known !== selected) show(known);
    layout.retry();
  }
  useAgainOnNews(layout.state === 'failed', load);

  /** The user's own layout may come after the general one: the tab that they have turned to meanwhile stays. */
  const takeOwn = useEffectEvent(() => {
    if (asked.current?.identifier !== identifier) load();
  });
  const arrive = useEffectEvent(() => {
    const isNewLink = link && asked.current?.link !== link;
    if (asked.current && !reloadRef.current && !isNewLink) return;
    pressed.current = undefined;
    load();
  });
  useEffect(() => {
    if (isInFront) arrive();
  }, [isInFront, link]);
  useEffect(() => {
    if (isInFront) takeOwn();
  }, [isInFront, identifier]);

  return {
    tabs,
    selected,
    loaded,
    pressTab(tab: Tab) {
      pressed.current = tab;
      // One without sections of its own leaves those that show.
      show(tab.sections?.length ? tab : { ...tab, sections: data.selectedTabSection });
      void checkPlace(tab, true);
    },
  };
}
