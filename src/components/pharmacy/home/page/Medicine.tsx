/*
 * Puts the page together from hooks that load and components that show. The place lookup feeds the
 * top bar, the error flag of the sections and the shimmer; useServices supplies the actions of the
 * search bar and the tiles; useVisits says when the scrolling part may be drawn and counts its
 * scrolls. The top bar and the search are drawn at once, the sections when isReady turns true, and
 * the attendants after that in a transition. Section data come from the store, beside the state of
 * the loads.
 */
import { useIsFocused } from '@react-navigation/native';
import { startTransition, Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PubSubTypes } from '@/common/pubSubTypes';
import { HomeMenuOptions } from '@/components/shared/homePages/tiles/HomeMenuOptions';
import { ScrollView } from '@/components/ui/ScrollView';
import { SearchBar } from '@/components/ui/SearchBar';
import { MedicinesShimmer } from '@/components/ui/shimmer/pharmacy';
import { colors } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { useLightStatusBar } from '@/components/ui/useLightStatusBar';
import { useConfiguration } from '@/config/useConfiguration';
import { publish } from '@/platform/bus';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { useCartErrorAlert } from '../../cart/useCartErrorAlert';
import { Attendants } from '../afterFirstSight';
import { usePharmacyHomeLoads } from '../loads/usePharmacyHomeLoads';
import { usePharmacyHomePlace } from '../loads/usePharmacyHomePlace';
import { MedicineSections } from '../sections/MedicineSections';
import { TopView } from './TopView';
import { useCartLoads } from './useCartLoads';
import { useServices } from './useServices';
import { useVisits } from './useVisits';
import { WhatsappRedirectionStickyNote } from './WhatsappRedirectionStickyNote';

/**
 * Outside the component, so the tiles get the same array on each render.
 */
const tileIds = [1, 2, 3, 8];

/** Where medicines begin: the search, earlier orders, and what the pharmacy offers. */
export function Medicine() {
  const isFocused = useIsFocused();
  const loads = usePharmacyHomeLoads();
  // What is left in place goes to TopView as props, so a field added to that hook gets there too
  // unless it is taken out here.
  const { isCallingPharmacy, hasLookupFailed, ...place } = usePharmacyHomePlace();
  const services = useServices();
  const { isReady, countScroll } = useVisits();
  const { medicinePageWidgetApiResponse } = useSelector(pharmacyHomepageSelector);
  const { iconVisibility } = useConfiguration().WHATSAPP_TO_ORDER;
  // MedicineSections holds the setter and can hide the floating note; the configuration must allow
  // the note as well.
  const [showWhatsappRedirectionIcon, setShowWhatsappRedirectionIcon] = useState(true);
  // Goes from false to true and not back. If isReady drops later, the attendants stay mounted with
  // their state and are just told of it.
  const [hasStood, setHasStood] = useState(false);
  useCartLoads();
  useCartErrorAlert('medicine_homepage');
  useBackPress(isFocused, () => publish(PubSubTypes.Back));
  useLightStatusBar(colors.DARK_MODERATE_CYAN);
  // Attendants would otherwise be mounted with the same urgency as the sections; in a transition
  // they yield to more pressing work such as a tap or a scroll.
  useEffect(() => {
    if (isReady) startTransition(() => setHasStood(true));
  }, [isReady]);

  // The shimmer follows the scroll view and fills the body absolutely, so it covers the sections
  // without unmounting them: their state and the scroll position survive a lookup. The top bar and
  // the search lie outside the body and stay in reach.
  return (
    <View style={styles.screen}>
      <View style={styles.top}>
        <TopView {...place} />
        <SearchBar
          staticBar
          testID="button-searchInput"
          placeholder="Search medicines, brands & more"
          onPressSearch={() => services.openMedicineSearch(true)}
          containerStyle={styles.search}
        />
      </View>
      <View style={styles.body}>
        {isReady && (
          <ScrollView
            bounces={false}
            testID="medicinePage"
            removeClippedSubviews
            onScroll={countScroll}
            scrollEventThrottle={100}
            contentContainerStyle={styles.page}
          >
            <HomeMenuOptions
              menuViewOptions={tileIds}
              sectionName="medicine"
              deliveryRibbonTagText="2 Hour Delivery"
              onMecidineHomeIconPress={() => services.openMedicineSearch(false)}
              onLabTestIconPress={services.openLabTests}
              onConsultIconPress={services.openConsult}
            />
            <MedicineSections
              {...loads}
              error={loads.error || hasLookupFailed}
              medicinePageData={medicinePageWidgetApiResponse}
              setShowWhatsappRedirectionIcon={setShowWhatsappRedirectionIcon}
            />
          </ScrollView>
        )}
        {isCallingPharmacy && (
          <View style={styles.waiting}>
            <MedicinesShimmer />
          </View>
        )}
      </View>
      {hasStood && (
        <Suspense>
          <Attendants isReady={isReady} />
        </Suspense>
      )}
      {iconVisibility && showWhatsappRedirectionIcon && <WhatsappRedirectionStickyNote />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  top: { backgroundColor: colors.DARK_MODERATE_CYAN },
  search: { paddingHorizontal: 20, paddingBottom: 12 },
  body: { flex: 1 },
  page: { paddingTop: 12 },
  waiting: { ...StyleSheet.absoluteFill, backgroundColor: colors.WHITE },
});
