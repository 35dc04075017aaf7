/*
 * Covers the screen with the location chooser and passes the user's choice on to the home state.
 * Saved addresses come from the store, and the usual one among them is marked as selected. The
 * picker is closed before a choice is handed over.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { colors } from '@/components/ui/theme';
import { TopLayer } from '@/components/ui/TopLayer';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { DiagnosticLocation } from '../place/picker/DiagnosticLocation';
import { usualAddress } from './model';
import type { HomeState } from './useHomeState';
import { useWindowEdges } from '@/components/ui/windowEdges';

type PlacePickerProps = Pick<HomeState, 'choice' | 'closePicker'>;

/** Lets the user choose another location, over the whole screen. */
export function PlacePicker({ choice, closePicker }: PlacePickerProps) {
  const insets = useWindowEdges();
  const { addresses } = useSelector(pharmacyHomepageSelector);
  // The list may be missing or contain nulls; the chooser and usualAddress get a plain list.
  const saved = (addresses ?? []).filter((address) => address !== null);
  // Also serves the system's back button, through onRequestClose.
  const leave = () => closePicker(false);
  return (
    <TopLayer aria-label="Choose a place" animationType="slide" onRequestClose={leave}>
      <View style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <DiagnosticLocation
          addressList={saved}
          selectedAddressId={usualAddress(saved)?.id ?? ''}
          onPressSelectAddress={(address) => {
            // True is passed when an address or a searched place was picked, unlike the false of
            // leave.
            closePicker(true);
            choice.chooseAddress(address);
          }}
          onPressSearchLocation={(place) => {
            closePicker(true);
            choice.choosePlace(place);
          }}
          goBack={(place) => {
            // Going back may still bring a place along. It is then chosen, although the picker was
            // closed with false.
            leave();
            if (place) choice.choosePlace(place);
          }}
        />
      </View>
    </TopLayer>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.WHITE } });
