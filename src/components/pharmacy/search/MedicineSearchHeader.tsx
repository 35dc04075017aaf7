/*
 * Lays the search bar and an optional component side by side in a shadowed strip. It joins the
 * search object to the bar: edits go to setText, sending to submit and the cross to clear, and the
 * text comes back from the same object.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, viewStyles } from '@/components/ui/theme';
import { MedSearchBar } from './MedSearchBar';
import type { MedicineSearching } from './useMedicineSearch';

type MedicineSearchHeaderProps = { search: MedicineSearching; rightComponent?: ReactNode };

export const MedicineSearchHeader = ({ search, rightComponent }: MedicineSearchHeaderProps) => (
  <View style={styles.bar}>
    <MedSearchBar
      searchText={search.text}
      setSearchText={search.setText}
      onSearchSend={search.submit}
      onPressSearchBarCrossButton={search.clear}
    />
    {rightComponent}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    ...viewStyles.shadowStyle,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
    paddingHorizontal: 10,
    backgroundColor: colors.WHITE,
  },
});
