/*
 * Stacks the past searches, the tab bar and the sections of the selected tab. A press on a tab
 * takes one of two ways: a one-tap tab leads to another screen, while other tabs are reported and
 * then passed to pressTab. A shimmer stands in for the sections until the shared data has them.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { ConsultPackageSummary } from '@/api/contentTypes';
import { renderNewConsultHomeShimmer } from '@/components/ui/shimmer/consultations';
import { useConsultData } from '@/providers/ConsultData';
import type { PastSearch } from '../../doctors/search/model';
import { isOneTap } from '../loads/model';
import { PastHistory } from '../sections/PastHistory';
import type { Section, Tab } from '../types';
import { postTabSelected } from './events';
import { GenericTabBar } from './GenericTabBar';
import { SectionList } from './SectionList';
import type { Page } from './page';
import type { ConsultHome } from './useConsultHome';

export type PageBodyProps = { home: ConsultHome; page: Page };

/** The ways to consult a doctor, with what the selected one offers. */
export function TabbedSections({ home: { tabs, search }, page }: PageBodyProps) {
  const navigation = useNavigation<Navigation>();
  const { pastSearches, selectedTabSection, oneTapPackage, ...data } = useConsultData();
  const sections = data.consultHomeConfigSections as Section[] | null;
  // SectionList has no view for this kind, so the section only switches on the history above the
  // tabs, wherever the operator has placed it.
  const hasHistory = sections?.some(({ display_type }) => display_type === 'PAST_HISTORY');

  function press(tab: Tab) {
    if (isOneTap(tab)) {
      data.setNewConsultHomeTabTitle(tab.tab_title ?? '');
      // Without a package identifier there is no detail page to open, so the list of packages
      // opens instead.
      const planId = (oneTapPackage as ConsultPackageSummary | null)?.PackageIdentifier;
      if (planId) navigation.navigate(AppRoutes.ConsultPackageDetail, { planId, isOneTap: true });
      else navigation.navigate(AppRoutes.ConsultPackageList);
      // Leaves before postTabSelected and pressTab, so a one-tap tab is not reported as selected
      // here.
      return;
    }
    // The event works out the rank from the full list, so `tab` must be one of its elements.
    postTabSelected(tabs.loaded, tab, tabs.tabs);
    tabs.pressTab(tab);
  }

  // An empty array is truthy: a tab without sections gets an empty list, and only a missing value
  // brings the shimmer.
  return (
    <>
      {hasHistory && search.hasPastSearches && (
        <PastHistory
          data={(pastSearches ?? []) as PastSearch[]}
          isOnlineConsultMode={page.isOnlineConsultMode}
          consultTypeCta={page.params.consultTypeCta}
          locationFlagOnlineConsultation={page.locationFlagOnlineConsultation}
        />
      )}
      {tabs.tabs.length > 0 && <GenericTabBar data={tabs.tabs} selected={tabs.selected} onPress={press} />}
      {selectedTabSection ? <SectionList page={page} /> : renderNewConsultHomeShimmer()}
    </>
  );
}
