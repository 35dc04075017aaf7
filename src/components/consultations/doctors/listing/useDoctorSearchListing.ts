/*
 * Gathers what the doctor listing screen shows and does into one object. The list hook holds the
 * criteria, the loaded doctors and the paging; the shown tab, the rows and the facts for analytics
 * are derived from these at each render. The first load is started through useOpening, and later
 * changes go through load, keep or loadMore. What needs a connection passes through whenOnline,
 * which shows the offline notice where there is none.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { isSearch } from '@/helpers/consultations/searching';
import { getNetStatus } from '@/helpers/netStatus';
import { CommonLogEvent } from '@/platform/logging';
import { navigateToHome } from '@/helpers/navigation';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import type { FilterChoices } from '../filter/model';
import { useFilterOptions } from '../filter/useFilterOptions';
import { useSorting } from '../sort/useSorting';
import { useReader } from '@/components/shared/booking/useReader';
import { postDoctorOfTheHour } from './doctorEvents';
import { postFilterApplied, postFilterOpened, postTabPressed, type Facts } from './events';
import { doctorsOfTab, rowsOf, tabToShow } from './model';
import { askedTabOf, openingModeOf, type ListingParams, type Tab } from './params';
import { useDoctorActions } from './useDoctorActions';
import { useDoctorList } from './useDoctorList';
import { useDoctorOfTheHour } from './useDoctorOfTheHour';
import { useOpening } from './useOpening';

export function useDoctorSearchListing(params: ListingParams) {
  const leave = useLeave(params);
  // This is the tab that was asked for or pressed. The one on screen comes from tabToShow, which
  // also weighs the counts, so the two can differ.
  const [chosenTab, setChosenTab] = useState(() => askedTabOf(params) ?? 'VELORA');
  const [isFiltering, setIsFiltering] = useState(false);
  const [isOffline, setIsOffline] = useState(false);

  /** Does what needs a connection; a user who has none is told so instead. */
  async function whenOnline(act: () => void, otherwise?: () => void) {
    if (await getNetStatus()) return act();
    setIsOffline(true);
    otherwise?.();
  }

  // The connection is checked before a failure is shown: offline, the user gets the notice, and
  // otherwise the error goes to handleGraphQlError.
  const doctorList = useDoctorList(params, () => void whenOnline(handleGraphQlError));
  const { criteria, list, keep, load, postpone, loadMore, hasMore } = doctorList;
  const tab = tabToShow(chosenTab, list.counts);
  const reader = useReader();
  const facts: Facts = { ...reader, params, openingMode: openingModeOf(params), criteria, tab };
  const sorting = useSorting(facts, doctorList);
  // These also know a speciality by the name that a link gives, and need not be asked again for its id.
  const { specialityId = '' } = params;
  const options = useFilterOptions(specialityId);
  const doctorOfTheHour = useDoctorOfTheHour(specialityId, tab, (doctor, zone) =>
    postDoctorOfTheHour(facts, doctor, 'CONSULT_DOH_Viewed', zone),
  );
  const doctors = useDoctorActions(facts);
  useOpening({ params, criteria, sorting, load, selectTab: setChosenTab });

  // The tabs are shown only if this leaves some doctors out: with 12 loaded and 9 of them in the
  // tab they appear, with all 12 in it they don't.
  const ofTab = doctorsOfTab(list.doctors, tab);
  const rows = rowsOf(ofTab, criteria.mode);
  // The doctor of the hour has a card above the others.
  const others = rows.filter(({ doctor }) => doctor.id !== doctorOfTheHour?.id);

  useEffect(() => {
    void getNetStatus().then((isOnline) => setIsOffline(!isOnline));
  }, []);

  // The doctors of a tab may all stand on later pages.
  const isLookingFurther = list.status === 'shown' && others.length === 0 && hasMore(tab);
  // As an effect event this sees the current tab without being a dependency of the effect below.
  const lookFurther = useEffectEvent(() => loadMore(tab));
  useEffect(() => {
    // Asking only from idle keeps a failed page from being requested over and over. When a page
    // brings nobody for this tab and paging is idle again, the effect asks for the next one, until
    // a doctor appears or hasMore says no.
    if (isLookingFurther && list.nextPage === 'idle') lookFurther();
  }, [isLookingFurther, list.nextPage]);

  const hasFailed = list.status === 'failed' || (isLookingFurther && list.nextPage === 'failed');
  // Repeats just what failed: the whole list, or else the next page for this tab.
  useAgainOnNews(hasFailed, () => (list.status === 'failed' ? load() : loadMore(tab)));

  function pressTab(pressed: Tab) {
    postTabPressed(facts, pressed);
    setChosenTab(pressed);
  }

  function openFilters() {
    void CommonLogEvent(AppRoutes.DoctorSearchListing, 'Filter view opened');
    setIsFiltering(true);
    postFilterOpened(facts);
  }

  function applyFilters(choices: FilterChoices) {
    postFilterApplied(facts, choices);
    // The choices are kept before the connection is checked, because load below is called without
    // them. Offline, postpone runs in place of load.
    keep({ choices });
    void whenOnline(() => {
      load();
      void CommonLogEvent(AppRoutes.DoctorSearchListing, `Filter selected data ${JSON.stringify(choices)}`);
    }, postpone);
  }

  // Whether the list is empty is judged by rows, not by others: if the doctor of the hour is the
  // sole row, the list below the card has no entries but isn't called empty.
  return {
    leave,
    facts,
    criteria,
    sorting,
    doctors,
    doctorOfTheHour,
    search: { keep, load },
    tabs: {
      selected: tab,
      counts: list.counts,
      areShown: ofTab.length < list.doctors.length,
      press: pressTab,
    },
    list: {
      // A list that could not be loaded is still waited for, where no former one shows.
      status:
        isLookingFurther || (list.status === 'failed' && !rows.length) ? ('loading' as const) : list.status,
      /** The last search that was answered; what is typed since may still be looked for. */
      foundNobody: isSearch(list.input?.searchText ?? '') && list.doctors.length === 0,
      isEmpty: list.status === 'shown' && rows.length === 0,
      isLoadingMore: list.nextPage === 'loading',
      rows: others,
      loadMore: () => loadMore(tab),
      /** Called from the card that says that no doctor was found. */
      tryOtherMode: () =>
        void whenOnline(() => sorting.changeMode(criteria.mode === 'ONLINE' ? 'PHYSICAL' : 'ONLINE')),
    },
    filter: {
      isOpen: isFiltering,
      options,
      open: openFilters,
      apply: applyFilters,
      close: () => setIsFiltering(false),
    },
    offline: { isShown: isOffline, close: () => setIsOffline(false) },
  };
}

function useLeave({ movedFrom, MoveDoctor }: ListingParams) {
  const navigation = useNavigation<Navigation>();
  function leave() {
    // After registration the stack is replaced by the tab bar, so that going back can't lead into
    // the registration again.
    if (MoveDoctor !== 'MoveDoctor') {
      if (movedFrom === 'registration')
        return navigation.reset({ index: 0, routes: [{ name: AppRoutes.TabBar }] });
      void CommonLogEvent(AppRoutes.DoctorSearchListing, 'Go back clicked');
    }
    // A screen that was opened with nothing beneath it has nowhere to go back to and leads home
    // instead.
    if (navigation.canGoBack()) navigation.goBack();
    else navigateToHome();
  }
  // The back press and the returned function share one way out. Focus is passed along because a
  // screen stays mounted while others lie above it.
  useBackPress(useIsFocused(), leave);
  return leave;
}
