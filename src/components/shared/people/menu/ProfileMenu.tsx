/*
 * Renders MaterialMenu with the look of the family menu: half the window wide, rows of one height
 * and an orange last entry. What the caller passes goes through to the menu, and the order of the
 * props decides who wins where both set the same one.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { MaterialMenu } from '@/components/ui/MaterialMenu';
import type { MaterialMenuOption } from '@/components/ui/menuRow';
import { colors, fonts } from '@/components/ui/theme';

/**
 * The left-out props are the ones this menu fixes itself, so the compiler stops a caller from
 * setting them.
 */
type ProfileMenuProps = Omit<
  ComponentProps<typeof MaterialMenu<MaterialMenuOption>>,
  'itemContainer' | 'itemTextStyle' | 'lastContainerStyle' | 'lastTextStyle' | 'bottomPadding'
>;

/**
 * Shared by the row style and the scroll limit so that both change together: 4.5 × 44.8 gives a
 * list at most 201.6 high.
 */
const ROW = 44.8;

/** The family in a menu, which ends with the entry that adds somebody. */
export function ProfileMenu({ menuContainerStyle, ...menu }: ProfileMenuProps) {
  const { width } = useWindowDimensions();
  return (
    <MaterialMenu
      // Of a larger family half a row shows that there are more.
      scrollViewContainerStyle={{ maxHeight: 4.5 * ROW }}
      {...menu}
      menuContainerStyle={[{ width: width / 2 }, menuContainerStyle]}
      itemContainer={styles.row}
      itemTextStyle={styles.name}
      selectedTextStyle={styles.selected}
      lastContainerStyle={styles.lastRow}
      lastTextStyle={styles.add}
      bottomPadding={styles.end}
    />
  );
}

const styles = StyleSheet.create({
  row: { height: ROW },
  name: { ...fonts.IBMPlexSansMedium(16) },
  selected: { color: colors.APP_GREEN },
  lastRow: { borderBottomWidth: 0 },
  add: { ...fonts.IBMPlexSansSemiBold(14), color: colors.BUTTON_ORANGE, textTransform: 'uppercase' },
  end: { height: 0 },
});
