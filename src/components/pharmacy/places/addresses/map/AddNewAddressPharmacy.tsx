/*
 * Draws the map with a panel below it and keeps no state of its own. The hook
 * useAddNewAddressPharmacy turns the params of the route into the pin, the flags and the handlers.
 * Moves of the map go to the hook through `onMoved`, and the pin comes back as a region and a
 * text. The hook also decides when the place can be confirmed and where that leads.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PinnedMap } from '@/components/shared/addresses/map/PinnedMap';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { LocationIcon } from '@/components/ui/icons/LocationIcon';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { addressSelection } from '@/config/strings/location';
import { pharmacyStrings as texts } from '@/config/strings/pharmacyCart';
import type { MapParams } from '../model';
import { useAddNewAddressPharmacy } from './useAddNewAddressPharmacy';

/** Shows on a map where medicines are to be delivered; the user moves it until the place lies under the pin. */
export function AddNewAddressPharmacy() {
  // The screen can be opened without params. The empty object then lets the hook destructure its
  // argument, and the address counts as a new one.
  const { params = {} } = useRoute<RouteProp<{ AddNewAddressPharmacy: MapParams | undefined }>>();
  // Here `isEdit` changes the wording of the title and the confirm button, nothing else.
  const { pin, isEdit, ...picker } = useAddNewAddressPharmacy(params);
  // Added to the 16 of padding under the panel: an inset of 34 gives 50, which keeps the last
  // button clear of the system's own bar.
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={picker.goBack}
        title={isEdit ? texts.setDeliveryLocation : texts.setLocation}
      />
      <PinnedMap
        region={pin.region}
        hasNoMap={pin.hasNoMap}
        onMoved={picker.moved}
        onPressLocate={picker.locate}
      />
      <View style={[styles.panel, { paddingBottom: 16 + bottom }]}>
        <View style={styles.row}>
          <LocationIcon />
          <Text role="heading" aria-level={2} style={styles.heading}>
            {` ${addressSelection.HELP_US_LOCATE_TEXT}`}
          </Text>
        </View>
        <Text role="status" numberOfLines={3} style={styles.text}>
          {picker.isNotFound ? texts.locationNotFound : pin.text}
        </Text>
        <Button
          title={isEdit ? texts.confirmLocation : addressSelection.CONFIRM_LOCATION_AND_PROCEED}
          disabled={!picker.canConfirm}
          onPress={picker.confirm}
        />
        <Text style={styles.question}>{texts.cantFindLocation}</Text>
        <Button title={texts.searchLocation} onPress={picker.search} isOutlined />
      </View>
      <Spinner visible={picker.isBusy} />
    </View>
  );
}

/**
 * The minimum height of the text is two lines (2 × 21 = 42), so the panel does not jump when the
 * text changes between one line and two. A third line still makes it grow.
 */
const styles = StyleSheet.create({
  panel: { gap: 10, padding: 16, backgroundColor: colors.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  heading: { ...fonts.IBMPlexSansSemiBold(15), flex: 1, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), minHeight: 42, lineHeight: 21, color: colors.SHERPA_BLUE },
  question: {
    ...fonts.IBMPlexSansMedium(13),
    marginTop: 4,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
