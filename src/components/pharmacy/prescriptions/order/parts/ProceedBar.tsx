/*
 * Draws the bar below an order by prescription: a strip with the delivery time and address when
 * there is one to show, then a single button for the next step. The step is worked out on each
 * render from the chosen option and the two store slices, so the title and the handler of the
 * button change together as the cart changes. The bar itself neither navigates nor orders; it
 * calls back to its parent for that.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { Button } from '@/components/ui/Button';
import { WhiteArrowRight } from '@/components/ui/icons/WhiteArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { general } from '@/config/strings/general';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { formatSelectedAddress } from '@/helpers/address';
import { generateTestID } from '@/helpers/testId';
import { useAppCommonData } from '@/providers/AppCommonData';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { useIsUnserved } from '../../../places/useIsUnserved';
import { useShownAddress, type BarProps } from './useShownAddress';

type ProceedBarProps = BarProps & {
  /**
   * Disables the button whatever the next step is, the search included.
   */
  disableButton?: boolean;
  /**
   * This handler and the ones below each belong to one outcome of nextStep. One that is left out
   * still leaves its title on the button, with no action behind it.
   */
  onPressPlaceOrder?: () => void;
  onPressSelectDeliveryAddress?: () => void;
  onPressAddDeliveryAddress?: () => void;
  /** Opens the search for medicines. */
  onPressProceed?: () => void;
};

/** The next step of an order by prescription, and where it goes. Stands below what scrolls. */
export function ProceedBar(props: ProceedBarProps) {
  const { cartAddressId } = useSelector(pharmacyCartSelector);
  const { addresses } = useSelector(pharmacyHomepageSelector);
  const address = useShownAddress(props);
  // Keeps the button clear of the system area at the foot of the screen, while the bar's white
  // background still fills that area.
  const { bottom } = useSafeAreaInsets();

  // The order of the tests is the priority. Searching comes first because it needs no address, so
  // it wins even if the cart has one. With another option, a cart without an address id and two
  // saved addresses gives "select"; with no saved addresses it gives "add".
  function nextStep() {
    if (props.selectedMedicineOption === pharmacyStrings.proceedBarSearch)
      return { title: general.proceed, onPress: props.onPressProceed };
    if (cartAddressId) return { title: pharmacyStrings.placeOrder, onPress: props.onPressPlaceOrder };
    // A list that is not set counts as an empty one.
    if (addresses?.length)
      return { title: general.selectDeliveryAddress, onPress: props.onPressSelectDeliveryAddress };
    return { title: general.addDeliveryAddress, onPress: props.onPressAddDeliveryAddress };
  }

  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      {address && (
        <TatCard
          pincode={address.zipcode}
          deliveryAddress={formatSelectedAddress(address)}
          onPressChangeAddress={props.onPressChangeAddress}
        />
      )}
      <View style={styles.action}>
        <Button {...nextStep()} disabled={props.disableButton} />
      </View>
    </View>
  );
}

type TatCardProps = {
  pincode?: string | null;
  deliveryAddress: string;
  onPressChangeAddress?: () => void;
};

/**
 * A component of its own, so that its hooks run only while the bar has an address to show.
 */
function TatCard({ pincode, deliveryAddress, onPressChangeAddress }: TatCardProps) {
  const { nonCartTatText } = useAppCommonData();
  // For a pin code without delivery the notice takes the place of the delivery time, so that the
  // two never stand together.
  const isUnserved = useIsUnserved(pincode);
  return (
    <View style={styles.strip}>
      <View style={styles.row}>
        <Text style={styles.text}>{isUnserved ? pharmacyStrings.notDeliveredThere : nonCartTatText}</Text>
        <Touchable
          {...generateTestID('button-changeAddress')}
          accessibilityLabel="CHANGE the delivery address"
          onPress={onPressChangeAddress}
          style={styles.change}
        >
          <Text style={styles.link}>{pharmacyStrings.change}</Text>
          <WhiteArrowRight />
        </Touchable>
      </View>
      <Text style={styles.text}>{`Deliver to : ${deliveryAddress}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.WHITE },
  strip: { gap: 4, paddingVertical: 10, paddingHorizontal: 20, backgroundColor: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  text: { ...fonts.IBMPlexSansMedium(13), flexShrink: 1, lineHeight: 18, color: colors.WHITE },
  change: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  link: { ...fonts.IBMPlexSansBold(13), lineHeight: 18, color: colors.WHITE },
  action: { paddingVertical: 12, paddingHorizontal: 20 },
});
