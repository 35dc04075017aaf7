/*
 * Works out which address belongs to an order and prints it under a fitting heading. The choice is
 * made in placeOf, apart from the drawing, and its result is spread into AddressDetails as props.
 * Details that are missing leave no gap or blank line.
 */
import { StyleSheet, View } from 'react-native';
import { storeOf, type Order } from '@/components/shared/orders/medicines/order';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { OrderSummery } from '@/config/strings/pharmacyOrders';

type Place = { title: string; name?: string | null; address?: string; mobileNo?: string | null };

/** Where the order goes, or where it is fetched. */
export function placeOf(order: Order): Place {
  const { deliveryType, medicineOrderAddress: to } = order;
  // An order without a delivery address falls through to the store as well, whatever its delivery
  // type.
  if (to && deliveryType !== 'STORE_PICKUP') {
    return {
      title: OrderSummery.shipping_address_heading,
      name: to.name,
      address: [to.addressLine1, to.addressLine2, to.zipcode, to.city, to.state].filter(Boolean).join(', '),
      mobileNo: to.mobileNumber,
    };
  }
  // The store's fields are renamed here to those of Place, so the drawing need not know which kind
  // it got.
  const { storename, address, phone } = storeOf(order);
  return { title: OrderSummery.store_address_heading, name: storename, address, mobileNo: phone };
}

export const OrderAddressSection = ({ order }: { order: Order }) => <AddressDetails {...placeOf(order)} />;

/**
 * The phone text is built only when there is a number, which avoids 'Phone : undefined'. The !!
 * turns an empty text into false, so no bare string lands in the View.
 */
const AddressDetails = ({ title, name, address, mobileNo }: Place) => (
  <View style={styles.section}>
    <SectionName leftText={title} isInside leftTextStyle={fonts.IBMPlexSansBold(16)} />
    {[name, address, mobileNo && `Phone : ${mobileNo}`].map(
      (line) =>
        !!line && (
          <Text key={line} style={styles.text}>
            {line}
          </Text>
        ),
    )}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 4, marginTop: 16, marginHorizontal: 20 },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 19, color: colors.SHERPA_BLUE },
});
