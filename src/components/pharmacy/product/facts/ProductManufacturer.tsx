/*
 * Lists a product's origin, maker, packer and importer in a framed box, in the order of the table,
 * and renders nothing unless at least one of the fields is filled.
 */
import { StyleSheet, View } from 'react-native';
import type { ProductDetails } from '@/common/pharmacyTypes';
import { viewStyles } from '@/components/ui/theme';
import { Fact } from './Fact';

const facts = [
  ['Country of Origin', 'country_of_origin'],
  ['Manufacturer/Marketer Address', 'marketer_address'],
  ['Packer Name', 'packer_name'],
  ['Packer Address', 'packer_address'],
  ['Importer Name', 'importer_name'],
  ['Importer Address', 'importer_address'],
  ['Date of Import', 'import_date'],
  ['Generic Name', 'generic_name'],
] as const;

/** What the law wants to be told of a product. */
export const ProductManufacturer = ({ details }: { details: ProductDetails }) =>
  facts.some(([, field]) => details[field]) && (
    <View style={styles.box}>
      {facts.map(([title, field]) => (
        <Fact key={field} title={title} text={details[field]} />
      ))}
    </View>
  );

/**
 * The shared frame is spread first, so the gap, margin and padding set here win over any it may
 * bring.
 */
const styles = StyleSheet.create({
  box: { ...viewStyles.frame, gap: 10, margin: 16, padding: 12 },
});
