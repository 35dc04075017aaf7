/*
 * Offers the ways to say where to deliver: the current location, a pin code, a saved address or a
 * new one. The saved addresses come from the store, `addressesInOrder` sorts them, and an
 * `AddressCard` draws each of them. What the user picks goes to the caller through the callbacks;
 * nothing is stored or closed here. The `source` decides between two forms, and goes on to the
 * sorting and to the cards, which compare it with names of their own.
 */
import { useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { LocationOn } from '@/components/ui/icons/LocationOn';
import { MapLocationIcon } from '@/components/ui/icons/MapLocationIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { renderPharmaFetchAddressHeadingShimmer } from '@/components/ui/shimmer/pharmacy';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { accessLocationPopUp as texts } from '@/config/strings/location';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import type { SavedAddress } from '../savedAddresses';
import { AddressCard } from './AddressCard';
import { addressesInOrder } from './model';

type AccessLocationProps = {
  /** Who asks; the route of the lab tests gives the form that they use. */
  source: string;
  /**
   * The id of the cart's address. The sorting heeds it for the source "pharmacy"; the cards do so
   * for "Diagnostics" too.
   */
  selectedCartAddress?: string | null;
  /**
   * Hides both ways together, the current location and the pin code. Left out, it counts as false
   * and both are shown.
   */
  hidePincodeCurrentLocation?: boolean;
  /**
   * While it is true, a shimmer takes the place of the heading and the whole row of cards. The
   * button for a new address goes with the row, except in the form for lab tests, where it stands
   * below and stays.
   */
  isAddressLoading?: boolean;
  onPressSelectAddress: (address: SavedAddress) => void;
  /**
   * Goes on to the cards, which show their edit button only if it is given.
   */
  onPressEditAddress?: (address: SavedAddress) => void;
  onPressAddAddress: () => void;
  /**
   * Optional, but the row is drawn without it as well and then has no handler;
   * `hidePincodeCurrentLocation` is what removes it.
   */
  onPressCurrentLocaiton?: () => void;
  onPressPincode?: () => void;
  /**
   * Called by the close button, which exists only in the form for lab tests and not while the
   * addresses load.
   */
  onPressCross?: () => void;
};

/**
 * Has to return the same reference until the store changes, because `useSyncExternalStore`
 * compares snapshots by identity and would render without end if each call built a new array.
 * Filtering and sorting are therefore done during the render and not here.
 */
const addressesKnown = () => pharmacyHomepageSelector(store.getState()).addresses;

/** Where to deliver: here, to a pin code, or to a saved address. */
export function AccessLocation(props: AccessLocationProps) {
  const { source, selectedCartAddress } = props;
  // Read from the store itself: alerts stand above the screens, outside of the store's provider.
  const addresses = useSyncExternalStore(store.subscribe, addressesKnown, addressesKnown);
  // This form has no title but a close button, has lines above and below the cards, and puts the
  // button for a new address under the row instead of at its end.
  const isForLabTests = source === AppRoutes.Tests;
  // For "pharmacy" with the selected id 7, the addresses 3, 7, 9 become 7, 3, 9: the rest keep
  // their order. Without a selected id, or for another source, the default address leads. Null
  // entries are dropped, and a list that is still missing gives an empty row.
  const shown = addressesInOrder(addresses, source, selectedCartAddress);

  return (
    <View style={styles.page}>
      {isForLabTests ? (
        <View style={styles.gap} />
      ) : (
        <SectionTitleHeader title={texts.headerMessage} style={styles.title} />
      )}
      {!props.hidePincodeCurrentLocation && (
        <>
          <Way icon={<LocationOn style={styles.icon} />} onPress={props.onPressCurrentLocaiton}>
            {texts.currentLocationText}
          </Way>
          <Way icon={<MapLocationIcon style={styles.icon} />} onPress={props.onPressPincode}>
            {isForLabTests ? texts.testPincodeText : texts.defaultPincodeText}
          </Way>
        </>
      )}
      {props.isAddressLoading ? (
        <View style={styles.waiting}>{renderPharmaFetchAddressHeadingShimmer()}</View>
      ) : (
        <>
          <View style={styles.head}>
            <Text style={styles.subtitle}>{texts.chooseFromAddressText}</Text>
            {isForLabTests && (
              <Touchable
                {...generateTestID('button-closeAddresses')}
                accessibilityLabel="Close"
                onPress={props.onPressCross}
              >
                <CrossPopup style={styles.icon} />
              </Touchable>
            )}
          </View>
          {isForLabTests && <Separator />}
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={[styles.cards, isForLabTests && styles.betweenLines]}
          >
            {shown.map((address) => (
              <AddressCard
                key={address.id}
                item={address}
                source={source}
                selectedCartAddress={selectedCartAddress}
                onPressSelectAddress={props.onPressSelectAddress}
                onPressEditAddress={props.onPressEditAddress}
              />
            ))}
            {!isForLabTests && (
              <Touchable
                {...generateTestID('button-addAddress')}
                onPress={props.onPressAddAddress}
                style={[styles.add, !shown.length && styles.alone]}
              >
                <Text style={styles.link}>Add</Text>
                <Text style={styles.link}>new address...</Text>
              </Touchable>
            )}
          </ScrollView>
        </>
      )}
      {isForLabTests && (
        <>
          <Separator />
          <Touchable
            {...generateTestID('button-addAddress')}
            onPress={props.onPressAddAddress}
            style={styles.below}
          >
            <Text style={styles.link}>+ {nameFormater(texts.addNewAddressText, 'upper')}</Text>
          </Touchable>
        </>
      )}
    </View>
  );
}

/**
 * The text serves as the label and as part of the test id, so it has to be a plain string, and a
 * change of wording changes the id as well.
 */
function Way({ icon, onPress, children }: { icon: ReactNode; onPress?: () => void; children: string }) {
  return (
    <Touchable {...generateTestID(`button-${children}`)} onPress={onPress} style={styles.way}>
      {icon}
      <Text style={styles.wayText}>{children}</Text>
    </Touchable>
  );
}

/**
 * `alone` gives the tile for a new address a height of its own when there are no cards, since
 * otherwise it stretches to the height of the cards beside it.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 20 },
  gap: { height: 16 },
  title: { marginBottom: 8 },
  subtitle: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 20,
    marginVertical: 12,
  },
  way: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44, marginHorizontal: 20 },
  wayText: { ...fonts.IBMPlexSansMedium(15), color: colors.SHERPA_BLUE },
  icon: { width: 20, height: 20, resizeMode: 'contain' },
  waiting: { marginVertical: 16 },
  cards: { gap: 12, paddingHorizontal: 20 },
  betweenLines: { paddingVertical: 12 },
  add: {
    width: 130,
    justifyContent: 'center',
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.APP_THUMBNAIL_BORDER,
  },
  alone: { height: 75 },
  below: { margin: 20, marginBottom: 0 },
  link: { ...fonts.IBMPlexSansBold(13), color: colors.APP_YELLOW },
});
