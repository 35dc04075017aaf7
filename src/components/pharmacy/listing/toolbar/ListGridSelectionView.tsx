/*
 * Draws a switch with two halves, one for the list and one for the grid. It holds no state:
 * `isListView` comes from the parent and settles the icons, the filled half and the `isChosen`
 * flags together, so one half looks chosen at a time. A press only calls the parent's callback,
 * and the switch changes once the parent passes a new `isListView`.
 */
import { StyleSheet, View } from 'react-native';
import { BlackGridViewIcon } from '@/components/ui/icons/BlackGridViewIcon';
import { BlackListViewIcon } from '@/components/ui/icons/BlackListViewIcon';
import { WhiteGridViewIcon } from '@/components/ui/icons/WhiteGridViewIcon';
import { WhiteListViewIcon } from '@/components/ui/icons/WhiteListViewIcon';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type ListGridSelectionViewProps = {
  isListView: boolean;
  onPressListView: () => void;
  onPressGridView: () => void;
};

/** Switches between one and two columns. */
export function ListGridSelectionView(props: ListGridSelectionViewProps) {
  const { isListView } = props;
  // The white icon belongs to the half with the `active` fill, the black one to the bare half, so
  // a change here must go with the style conditions below.
  const ListIcon = isListView ? WhiteListViewIcon : BlackListViewIcon;
  const GridIcon = isListView ? BlackGridViewIcon : WhiteGridViewIcon;
  return (
    <View style={styles.box}>
      <Touchable
        {...generateTestID('button-listView')}
        accessibilityLabel="List"
        isChosen={isListView}
        onPress={props.onPressListView}
        style={[styles.half, isListView && styles.active]}
      >
        <ListIcon style={styles.list} />
      </Touchable>
      <Touchable
        {...generateTestID('button-gridView')}
        accessibilityLabel="Grid"
        isChosen={!isListView}
        onPress={props.onPressGridView}
        style={[styles.half, !isListView && styles.active]}
      >
        <GridIcon style={styles.grid} />
      </Touchable>
    </View>
  );
}

/**
 * The border takes 1 of the 90 on each side, which leaves 44 for each half. The hidden overflow
 * clips the filled half at the rounded corners.
 */
const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    flexDirection: 'row',
    width: 90,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: colors.LIGHT_BLUE,
  },
  half: { flex: 1, height: 32, alignItems: 'center', justifyContent: 'center' },
  active: { backgroundColor: colors.LIGHT_BLUE },
  list: { width: 14, height: 9 },
  grid: { width: 11, height: 11 },
});
