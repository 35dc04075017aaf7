/*
 * Puts the consultation page together from its header, search bar, body, medibar and notices.
 * useConsultHome supplies the state that they share, and the page object hands the body the
 * params, the reader and a way to report events. A picked place is remembered here because the
 * header learns of it while the body has to act on it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { Header } from '@/components/ui/Header';
import { NoInterNetPopup } from '@/components/ui/NoInterNetPopup';
import { colors } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { goToConsultRoom, navigateToHome } from '@/helpers/navigation';
import { LocationOnHeader } from '../../doctors/place/LocationOnHeader';
import { postPlacePicked } from '../search/events';
import { SearchBar } from '../search/SearchBar';
import { ConsultMedibar } from './ConsultMedibar';
import { postPlacePressed, postSectionAction } from './events';
import { FreeConsultPopup } from './FreeConsultPopup';
import type { Page } from './page';
import { PageBody } from './PageBody';
import { useBookingConfirmation } from './useBookingConfirmation';
import { useConsultHome } from './useConsultHome';

/** Every way to a doctor: by search, by speciality, by hospital or at once. */
export function ConsultHomeScreen() {
  const home = useConsultHome();
  const { params, isInFront, reader, search, tabs, start } = home;
  const { booked, closeBooked } = useBookingConfirmation(params);
  const [hasPickedPlace, setHasPickedPlace] = useState(false);
  const isOnlineConsultMode = Boolean(params.isOnlineConsultMode);

  // locationFlagOnlineConsultation is true outside online mode; in online mode it turns true only
  // once a place has been picked in the header.
  const page: Page = {
    params,
    reader,
    isOnlineConsultMode,
    locationFlagOnlineConsultation: !isOnlineConsultMode || hasPickedPlace,
    // Takes the place on the page first and gives back the function for item and action, so a
    // section need not know the layout that its events belong to.
    report: (place) => (item, action) => postSectionAction(tabs.loaded, place, action, item),
  };

  // The first press of back leaves a running search, and only the next one leaves the page.
  useBackPress(isInFront, () => (search.isIdle ? navigateToHome() : search.clear()));

  // Both notices at the end also need isInFront, so they do not lie over another route; one that
  // was not closed can show again on return.
  return (
    <View style={styles.screen}>
      <Header
        container={styles.header}
        titleTextViewStyle={styles.place}
        leftIcon="logo"
        onPressLeftIcon={() => goToConsultRoom({ name: AppRoutes.HomeScreen })}
        titleComponent={
          <LocationOnHeader
            isOnlineConsultMode={isOnlineConsultMode}
            goBack
            onLocationChange={() => setHasPickedPlace(true)}
            postSelectLocation={() => postPlacePressed(reader)}
            postEventClickSelectLocation={(name) => postPlacePicked(reader, {}, name, isOnlineConsultMode)}
          />
        }
        showCartIcon
        showMyAccount
      />
      <SearchBar search={search} startsFocused={params.autoFocusSearch === true} />
      <PageBody home={home} page={page} />
      <ConsultMedibar isInFront={isInFront} />
      {isInFront && start.isOffline && <NoInterNetPopup onClickClose={start.closeOfflineNotice} />}
      {isInFront && booked && <FreeConsultPopup appointmentData={booked} onCloseClicked={closeBooked} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  header: { borderBottomWidth: 0 },
  // Lets "SELECT LOCATION" fit on a narrow phone.
  place: { paddingHorizontal: 4 },
});
