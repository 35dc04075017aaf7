/*
 * Puts the listing screen together. useDoctorSearchListing holds the state of the page, and
 * Listing hands its parts to the header, search box, tabs, list, bottom bar and popups, whose
 * callbacks lead back into that state. The parts from afterFirstSight stand inside Suspense and
 * are fetched ahead once the list is no longer loading.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { Suspense, useEffect } from 'react';
import { View } from 'react-native';
import { ahead } from '@/common/ahead';
import { Header } from '@/components/ui/Header';
import { NoInterNetPopup } from '@/components/ui/NoInterNetPopup';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { LocationOnHeader } from '../place/LocationOnHeader';
import { BottomBar } from '../sort/BottomBar';
import { BookingRequest, fetchLater, FilterScene, ListContent, NearbyPopup } from './afterFirstSight';
import { DoctorTabs } from './DoctorTabs';
import { postPlacePicked, postPlacePressed } from './events';
import { HelpRow } from './HelpRow';
import { Waiting } from './Messages';
import type { ListingParams } from './params';
import { SearchBox, SearchButton } from './SearchBox';
import { useDoctorSearchListing } from './useDoctorSearchListing';
import { useSearchBox } from './useSearchBox';

/** The doctors of a speciality, for a video consult or a hospital visit. */
export function DoctorSearchListing() {
  // A route opened without params counts as one with an empty object.
  const { params = {} } = useRoute<RouteProp<{ DoctorSearchListing: ListingParams | undefined }>>();
  // A link may ask for another list while one is open.
  return <Listing key={JSON.stringify(params)} params={params} />;
}

/**
 * Its key is the JSON text of the params, so a new object with the same content keeps the state,
 * while a changed value mounts it afresh.
 */
function Listing({ params }: { params: ListingParams }) {
  const page = useDoctorSearchListing(params);
  const { facts, sorting, doctors, filter, offline } = page;
  const search = useSearchBox(facts, page.search, page.list.foundNobody);
  // Decides which of two places shows Waiting. While the list loads, the fallback is false, so
  // that the message does not appear twice; afterwards the fallback covers the time until
  // ListContent itself is there.
  const isWaiting = page.list.status === 'loading';
  // Runs again whenever a later wait ends, not just after the first.
  useEffect(() => {
    // A failure is no matter: what the user opens later is fetched then.
    if (!isWaiting) void ahead(fetchLater).catch(() => {});
  }, [isWaiting]);

  // The popups have a Suspense of their own, so one that is still being fetched shows a spinner
  // and leaves the list in place.
  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={page.leave}
        titleComponent={
          <LocationOnHeader
            // The list can do without a place: it then shows the doctors of all cities.
            isOnlineConsultMode
            goBack
            postSelectLocation={() => postPlacePressed(facts)}
            postEventClickSelectLocation={(name) => postPlacePicked(facts, name)}
            onLocationChange={sorting.changePlace}
          />
        }
        rightComponent={<SearchButton isOpen={search.isOpen} onPress={search.toggle} />}
      />
      {search.isOpen && <SearchBox {...search} text={page.criteria.searchText} />}
      <HelpRow facts={facts} />
      {page.tabs.areShown && <DoctorTabs {...page.tabs} />}
      {isWaiting && <Waiting />}
      <Suspense fallback={!isWaiting && <Waiting />}>
        <ListContent page={page} />
      </Suspense>
      <BottomBar criteria={page.criteria} sorting={sorting} onFilter={filter.open} />

      <Suspense fallback={<Spinner />}>
        {doctors.requested && <BookingRequest doctor={doctors.requested} onClose={doctors.endRequest} />}
        {filter.isOpen && (
          <FilterScene
            data={page.criteria.choices}
            options={filter.options}
            setData={filter.apply}
            onClickClose={filter.close}
          />
        )}
        {sorting.nearby.question && <NearbyPopup {...sorting.nearby} question={sorting.nearby.question} />}
      </Suspense>
      {offline.isShown && <NoInterNetPopup onClickClose={offline.close} />}
    </View>
  );
}
