import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { postPharmacyAddNewAddressClick } from '@/components/account/addresses/pharmacyEvents';
import type { SavedAddress } from '@/components/account/addresses/savedAddresses';
import { AccessLocation } from '@/components/pharmacy/place/AccessLocation';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { useAddressChoice } from './useAddressChoice';

type SlotAddressCardProps = {
  addressText: string;
  noAddressFound: boolean;
  /** The address of the earlier order cannot be used. */
  isReorderNoAddress: boolean;
  /** The second sample is taken where the first one was. */
  isResampleFlow: boolean;
  /** The list opens each time this turns on. */
  openAddressPopUp: boolean;
  navigateToAddAddress: () => void;
  navigateToEditAddress: (address: SavedAddress) => void;
  onSelectAddress: () => void;
  onPressOutside: () => void;
};

/** Where the samples are collected, and the way to another address. */
export function SlotAddressCard(props: SlotAddressCardProps) {
  const { addressText, openAddressPopUp, navigateToAddAddress } = props;
  const { showVelAlert, hideVelAlert } = useUIElements();
  const choose = useAddressChoice(navigateToAddAddress);
  const hasAddress = !props.noAddressFound && !props.isReorderNoAddress;

  function add() {
    hideVelAlert();
    postPharmacyAddNewAddressClick('Diagnostics Cart');
    navigateToAddAddress();
  }
  function close() {
    hideVelAlert();
    props.onPressOutside();
  }
  function openList() {
    showVelAlert({
      removeTopIcon: true,
      opacity: 1,
      onPressOutside: close,
      children: (
        <AccessLocation
          source={AppRoutes.Tests}
          hidePincodeCurrentLocation
          onPressSelectAddress={(address) => {
            choose(address);
            props.onSelectAddress();
          }}
          onPressEditAddress={(address) => {
            hideVelAlert();
            props.navigateToEditAddress(address);
          }}
          onPressAddAddress={add}
          onPressCross={close}
        />
      ),
    });
  }

  const openIfAsked = useEffectEvent(() => {
    if (openAddressPopUp) openList();
  });
  useEffect(() => openIfAsked(), [openAddressPopUp]);

  const shown = hasAddress ? addressText : 'No address selected!';
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text {...generateTestID('Address:')} style={styles.label}>
          Address:
        </Text>
        {!props.isResampleFlow && (
          <Touchable {...generateTestID('button-editAddress')} onPress={hasAddress ? openList : add}>
            <Text style={styles.link}>{nameFormater('Edit Address', 'upper')}</Text>
          </Touchable>
        )}
      </View>
      {!!shown && (
        <Text {...generateTestID(shown)} style={styles.text}>
          {shown}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: 'rgba(2, 71, 91, 0.2)', borderRadius: 10, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  link: { ...fonts.IBMPlexSansBold(13), color: colors.APP_YELLOW },
  text: { ...fonts.IBMPlexSansRegular(13), marginTop: 8, lineHeight: 20, color: colors.SHERPA_BLUE },
});
