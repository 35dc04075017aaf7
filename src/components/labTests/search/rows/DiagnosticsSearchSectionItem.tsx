/*
 * Draws a compact row for a popular or recent test: its name, a type label in the recent section,
 * and an icon that adds or removes it. Listed tests carry no price, so none is shown. As in the
 * result row, `useCartState` decides what the icon does, and the parent carries out the change. No
 * obstacle is worked out here.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AddIcon } from '@/components/ui/icons/AddIcon';
import { RemoveIconOrange } from '@/components/ui/icons/RemoveIconOrange';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnostics } from '@/config/strings/labTests';
import { DIAGNOSTIC_ITEM_TYPE_TEXT, SEARCH_LIST_SECTION_SOURCE } from '@/config/tables/labTestWords';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import type { ListedTest } from '../types';
import { useCartState } from './useCartState';

/**
 * Shared by the margins of the row and by the width of the name, which must change together.
 */
const EDGE = 20;

type DiagnosticsSearchSectionItemProps = {
  data: ListedTest;
  /** One of `SEARCH_LIST_SECTION_SOURCE`. */
  source: string;
  showSeparator: boolean;
  onPress: () => void;
  onPressAddToCart: () => void;
  onPressRemoveFromCart: () => void;
};

/** A test by its name, with the way into the cart. */
export function DiagnosticsSearchSectionItem({ data, ...props }: DiagnosticsSearchSectionItemProps) {
  const state = useCartState(data.diagnostic_item_id);
  // The recent section mixes tests and packages, so its rows get a label and a narrower name to
  // make room for it.
  const isRecent = props.source === SEARCH_LIST_SECTION_SOURCE.RECENT;
  // The same limit as in `sectionsOf`: more than one inclusion makes a package.
  const isPackage = (data.diagnostic_inclusions?.length ?? 0) > 1;
  // On a width of 360 the space between the edges is 320, of which the name takes about 221 in a
  // recent row and 272 in another.
  const { width } = useWindowDimensions();
  const isOrdered = state === diagnostics.alreadyAdded;
  // An item that is already in the order would get the add handler here, so `isOrdered` has to be
  // tested before this is used as the press.
  const change = state === 'REMOVE' ? props.onPressRemoveFromCart : props.onPressAddToCart;
  return (
    <>
      <View style={styles.row}>
        <Touchable onPress={props.onPress} style={styles.name}>
          <Text
            numberOfLines={2}
            style={[styles.nameText, { width: (isRecent ? 0.69 : 0.85) * (width - 2 * EDGE) }]}
          >
            {data.diagnostic_item_name}
          </Text>
          {isRecent && (
            <Text {...generateTestID('itemType')} style={styles.pill}>
              {isPackage ? DIAGNOSTIC_ITEM_TYPE_TEXT.PACKAGE : DIAGNOSTIC_ITEM_TYPE_TEXT.TEST}
            </Text>
          )}
        </Touchable>
        <Touchable
          testID="cartButton"
          accessibilityLabel={`${state}${ifKnown` ${data.diagnostic_item_name}`}`}
          aria-disabled={isOrdered}
          onPress={isOrdered ? undefined : change}
        >
          {state === 'ADD' ? <AddIcon style={styles.icon} /> : <RemoveIconOrange style={styles.icon} />}
        </Touchable>
      </View>
      {props.showSeparator && <Separator style={styles.line} />}
    </>
  );
}

/**
 * The name has a computed width but may shrink, which leaves space for the label and the icon.
 * Hidden overflow clips the label's background to its rounded corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, marginHorizontal: EDGE },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  nameText: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  pill: {
    ...fonts.IBMPlexSansMedium(10),
    lineHeight: 16,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.LIGHT_BLUE_BG,
    color: colors.SHERPA_BLUE,
  },
  icon: { width: 24, height: 24 },
  line: { width: 'auto', marginHorizontal: EDGE },
});
