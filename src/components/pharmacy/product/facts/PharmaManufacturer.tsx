/*
 * Shows the manufacturer of any product and, for medicines, also the composition and the way of
 * consuming it. The composition is a link which searches for products by that same text. Missing
 * texts are left to `Fact`, which then draws nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { StackNavigation } from '@/common/navigation';
import type { ProductDetails } from '@/common/pharmacyTypes';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { compositionOf, isPharma } from '../model';
import { Fact } from './Fact';

/** Who makes the product and what is in it. */
export function PharmaManufacturer({ details }: { details: ProductDetails }) {
  const navigation = useNavigation<StackNavigation>();
  const isMedicine = isPharma(details);
  const composition = compositionOf(details);
  // `push` adds a new screen even if a search listing is already on the stack, so going back from
  // it returns to this product.
  const findAlike = () =>
    navigation.push(AppRoutes.MedicineSearchListing, {
      searchText: composition,
      movedFrom: 'PDP Composition Hyperlink',
    });

  // The composition needs its own check: the link is a child element, which `Fact` takes for
  // content, so an empty composition would leave the heading above a blank link.
  return (
    <View style={styles.section}>
      <Fact title="Manufacturer:" text={details.manufacturer} />
      {isMedicine && !!composition && (
        <Fact title="Composition:">
          <Touchable
            {...generateTestID('button-composition')}
            role="link"
            onPress={findAlike}
            style={styles.button}
          >
            <Text style={styles.link}>{composition}</Text>
          </Touchable>
        </Fact>
      )}
      {isMedicine && <Fact title="Consume Type:" text={details.consume_type} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10, paddingVertical: 12, paddingHorizontal: 16 },
  button: { alignSelf: 'flex-start' },
  link: {
    ...fonts.IBMPlexSansMedium(14),
    lineHeight: 20,
    textDecorationLine: 'underline',
    color: colors.SKY_BLUE,
  },
});
