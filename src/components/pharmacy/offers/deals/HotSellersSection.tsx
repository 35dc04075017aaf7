import { View } from 'react-native';
import type { CatalogueProduct } from '@/common/pharmacyTypes';
import { SectionHeaderComponent } from '@/components/ui/SectionHeaderComponent';
import { DealList } from './DealList';

/** What others buy at the pharmacy. */
export const HotSellersSection = ({ products }: { products: readonly CatalogueProduct[] }) => (
  <View>
    <SectionHeaderComponent sectionTitle="TRENDING DEALS" />
    <DealList products={products} />
  </View>
);
