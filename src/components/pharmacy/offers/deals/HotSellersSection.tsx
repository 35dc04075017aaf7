import { StyleSheet, View } from 'react-native';
import type { CatalogueProduct } from '@/common/pharmacyTypes';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { DealList } from './DealList';

/** What others buy at the pharmacy. */
export const HotSellersSection = ({ products }: { products: readonly CatalogueProduct[] }) => (
  <View style={styles.section}>
    <SectionHeader leftText="TRENDING DEALS" />
    <DealList products={products} />
  </View>
);

const styles = StyleSheet.create({ section: { marginTop: 20 } });
