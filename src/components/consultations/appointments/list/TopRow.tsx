/*
 * Draws a chip for a chosen patient and a button for the search, or nothing if neither applies.
 * The chip needs a single patient with a name, the button needs rows in the list. A press on the
 * chip goes back to the parent through `onShowAll`; a press on the button goes to `useSearch`,
 * which loads the appointments and then opens the search screen.
 */
import { StyleSheet, View } from 'react-native';
import { Cross } from '@/components/ui/icons/Cross';
import { SearchIcon } from '@/components/ui/icons/SearchIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { nameOf } from '@/helpers/analytics/people';
import { generateTestID } from '@/helpers/testId';
import type { Selection } from './model';
import { useSearch } from './useSearch';

type TopRowProps = {
  selection: Selection;
  hasRows: boolean;
  /** The number of all appointments; 0 until it is known. */
  total: number;
  onShowAll: () => void;
};

/** The row above the list: the patient whose appointments are listed, if it is one, and the button to search. */
export function TopRow({ selection, hasRows, total, onShowAll }: TopRowProps) {
  // Stands before the early return, as hooks have to run in the same order on every render.
  const search = useSearch(selection, total);
  // The search uses `total` as the limit of its request, so a total of 0 would ask for no rows.
  // The button stays disabled until the number is there, and again while a search is loading.
  const isWaiting = search.isBusy || total === 0;
  // 'ALL' gives '', which is falsy, so the whole family gets no chip.
  const name = selection === 'ALL' ? '' : nameOf(selection);
  // A named patient without rows still keeps the chip, as it is the way back to all patients.
  if (!name && !hasRows) return null;
  return (
    <View style={styles.row}>
      {!!name && (
        <Touchable
          {...generateTestID('button-chosenPatient')}
          accessibilityLabel={`${name}, show all patients`}
          onPress={onShowAll}
          style={styles.chip}
        >
          <Text style={styles.name}>{name}</Text>
          <Cross />
        </Touchable>
      )}
      {hasRows && (
        <Touchable
          {...generateTestID('button-searchAppointments')}
          accessibilityLabel="Search appointments"
          aria-busy={isWaiting}
          disabled={isWaiting}
          onPress={search.open}
          style={[styles.search, isWaiting && viewStyles.disabled]}
        >
          <SearchIcon style={styles.icon} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * `marginLeft: 'auto'` holds the search button at the right end, with or without a chip before it.
 * A long name shrinks instead of pushing the button out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 12, marginBottom: 6, marginHorizontal: 20 },
  chip: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    gap: 8,
    paddingVertical: 6,
    paddingHorizontal: 12,
  },
  name: { ...fonts.IBMPlexSansMedium(13), flexShrink: 1, color: colors.SHERPA_BLUE },
  search: { marginLeft: 'auto' },
  icon: { width: 24, height: 24 },
});
