/*
 * The page shown before a search: the choice of what to search for, two groups of products and two
 * groups of texts. The groups are filled from the search object, apart from the ordered items,
 * which boughtBefore makes from the route parameters. A press on any tile goes to openTile and one
 * on any text to openText. Groups with nothing in them are left out together with their title.
 */
import { StyleSheet } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { productsThumbnailUrl } from '@/helpers/pharmacy/images';
import { boughtBefore, type Tile } from './model';
import { MedSearchSection } from './MedSearchSection';
import { MedSearchSectionBadgeView } from './MedSearchSectionBadgeView';
import { MedSearchSectionProductView } from './MedSearchSectionProductView';
import { SearchScreenToggleButton } from './SearchScreenToggleButton';
import type { MedicineSearching } from './useMedicineSearch';

/** What there is to choose from before the user has typed. */
export function SearchSections({ search }: { search: MedicineSearching }) {
  const { params, past, trending, openTile, openText } = search;
  return (
    <ScrollView bounces={false} keyboardShouldPersistTaps="always" contentContainerStyle={styles.content}>
      <SearchScreenToggleButton {...search.toggle} />
      <Products title="Recently Viewed Products" tiles={past.viewed} onPress={openTile} />
      <Products
        title="Previously Ordered Items"
        tiles={boughtBefore(params.alsoBoughtItems)}
        onPress={openTile}
      />
      <Texts title="Recent Searches" texts={past.texts} onPress={openText} />
      <Texts title="Trending Searches" texts={trending} onPress={openText} />
    </ScrollView>
  );
}

/**
 * The position handed to onPress counts from one within its own group, so the first tile of either
 * group reports 1.
 */
type ProductsProps = { title: string; tiles: Tile[]; onPress: (tile: Tile, position: number) => void };

/**
 * Tiles are keyed by sku, which must therefore be unique within a group. A missing image is passed
 * on as it is, without building an address, and the tile then keeps its icon. The last tile drops
 * its right margin.
 */
const Products = ({ title, tiles, onPress }: ProductsProps) =>
  tiles.length > 0 && (
    <MedSearchSection title={title}>
      {tiles.map((tile, index) => (
        <MedSearchSectionProductView
          key={tile.sku}
          title={tile.name}
          image={tile.image && `${productsThumbnailUrl(tile.image)}?imwidth=60`}
          onPress={() => onPress(tile, index + 1)}
          containerStyle={index === tiles.length - 1 && styles.last}
        />
      ))}
    </MedSearchSection>
  );

type TextsProps = { title: string; texts: string[]; onPress: (text: string) => void };

/**
 * The Set removes repeated texts, since each text is also its key: "a", "b", "a" gives chips for
 * "a" and "b", in the order in which they first appear.
 */
const Texts = ({ title, texts, onPress }: TextsProps) =>
  texts.length > 0 && (
    <MedSearchSection title={title}>
      {[...new Set(texts)].map((text) => (
        <MedSearchSectionBadgeView key={text} value={text} onPress={() => onPress(text)} />
      ))}
    </MedSearchSection>
  );

const styles = StyleSheet.create({
  content: { paddingTop: 16, paddingBottom: 20 },
  last: { marginRight: 0 },
});
