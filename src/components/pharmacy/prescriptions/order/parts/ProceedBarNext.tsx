/*
 * Shows a card of three rows for the address in use: who is billed and where the order goes, how
 * it is paid for, and when it comes. The outer component finds the address and turns missing
 * fields into empty strings; the inner one adds the delivery values and the check of the pin code.
 * Both the delivery time and its absence are decided in the last row. Nothing is changed here: a
 * wish for another address goes to the parent's callback.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { EstimatedIcon } from '@/components/ui/icons/EstimatedIcon';
import { LocationIconUpload } from '@/components/ui/icons/LocationIconUpload';
import { PaymentIcon } from '@/components/ui/icons/PaymentIcon';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { formatSelectedAddress } from '@/helpers/address';
import { generateTestID } from '@/helpers/testId';
import { useAppCommonData } from '@/providers/AppCommonData';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { useIsUnserved } from '../../../places/useIsUnserved';
import { estimatedDelivery, shortAddress } from './model';
import { useShownAddress, type BarProps } from './useShownAddress';

/** Where an order by prescription goes, how it is paid for and when it comes. */
export function ProceedBarNext(props: BarProps) {
  const address = useShownAddress(props);
  // Without an address the whole card is left out, payment and delivery time included. The return
  // stands after the hook, since hooks have to run in the same order on each render.
  if (!address) return null;
  return (
    <TatCard
      name={address.name ?? ''}
      pincode={address.zipcode ?? ''}
      deliveryAddress={formatSelectedAddress(address)}
      onPressChangeAddress={props.onPressChangeAddress}
    />
  );
}

/**
 * The strings are required here because the card trims, splits and measures them without testing
 * for null.
 */
type TatCardProps = {
  name: string;
  pincode: string;
  deliveryAddress: string;
  onPressChangeAddress?: () => void;
};

/**
 * Only the first word of the name is shown. It is trimmed before the split, as a leading blank
 * would otherwise make the first piece empty. The address is shortened to its first 19 characters
 * and the pin code once it is longer than 20.
 */
function TatCard({ name, pincode, deliveryAddress, onPressChangeAddress }: TatCardProps) {
  // This text is not shown in the card: it only decides whether the line "to be confirmed"
  // appears. The double negation below makes it a boolean, so that the string itself never becomes
  // a child of the View.
  const { nonCartTatText } = useAppCommonData();
  // The time that estimatedDelivery puts into words; a value in another form, such as "in 4
  // hours", appears unchanged.
  const { nonCartTatOption } = useSelector(pharmacyCartSelector);
  // Replaces the estimate and its "to be confirmed" line together, so no time is promised for a
  // pin code without delivery.
  const isUnserved = useIsUnserved(pincode);
  return (
    <View style={styles.card}>
      <Row icon={<LocationIconUpload />}>
        <View style={styles.texts}>
          <Text style={styles.text}>
            {`${pharmacyStrings.tatBillTo} `}
            <Text style={styles.bold}>{name.trim().split(' ')[0]}</Text>
          </Text>
          <Text style={styles.text}>{shortAddress(deliveryAddress, pincode)}</Text>
        </View>
        <Touchable
          {...generateTestID('button-changeAddress')}
          accessibilityLabel="CHANGE the delivery address"
          onPress={onPressChangeAddress}
        >
          <Text style={styles.link}>{pharmacyStrings.change}</Text>
        </Touchable>
      </Row>
      <Row icon={<PaymentIcon />}>
        <View style={styles.texts}>
          <Text style={styles.text}>{pharmacyStrings.tatPaymentMethod}</Text>
          <Text style={styles.bold}>{pharmacyStrings.tatCod}</Text>
        </View>
      </Row>
      <Row icon={<EstimatedIcon />} isTinted>
        {isUnserved ? (
          <Text role="alert" style={[styles.texts, styles.text]}>
            {pharmacyStrings.notDeliveredThere}
          </Text>
        ) : (
          <View style={styles.texts}>
            <Text style={styles.text}>
              {`${pharmacyStrings.tatEstimatedDelivery} `}
              <Text style={styles.bold}>{estimatedDelivery(nonCartTatOption)}</Text>
            </Text>
            {!!nonCartTatText && <Text style={styles.text}>{pharmacyStrings.tatToBeConfirmed}</Text>}
          </View>
        )}
      </Row>
    </View>
  );
}

/**
 * Lays an icon beside its content. The children bring `flex: 1` themselves, which pushes a
 * trailing link to the right edge.
 */
const Row = ({ icon, isTinted, children }: { icon: ReactNode; isTinted?: boolean; children: ReactNode }) => (
  <View style={[styles.row, isTinted && styles.tinted]}>
    {icon}
    {children}
  </View>
);

/**
 * The card clips its overflow because the tinted last row would otherwise paint over the rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: pharmaColors.defaultBorderColor,
    backgroundColor: 'white',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8, paddingHorizontal: 12 },
  tinted: { backgroundColor: pharmaColors.lightBlueBackground },
  texts: { flex: 1 },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: pharmaColors.defaultText },
  bold: { ...fonts.IBMPlexSansBold(13), lineHeight: 18, color: pharmaColors.defaultText },
  link: { ...fonts.IBMPlexSansBold(13), lineHeight: 18, color: pharmaColors.defaultButtonColor },
});
