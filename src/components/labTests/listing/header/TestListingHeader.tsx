/*
 * Draws the header of the lab-test pages: back button, title and, on request, search and cart.
 * `useHeaderWays` decides where each button leads and supplies the count; this component turns the
 * props into layout.
 */
import { StyleSheet, View } from 'react-native';
import { Badge } from '@/components/ui/Badge';
import { Header } from '@/components/ui/Header';
import { CartIcon } from '@/components/ui/icons/CartIcon';
import { WhiteSearchIcon } from '@/components/ui/icons/WhiteSearchIcon';
import { colors, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { TEST_LISTING_HEADER_SOURCE } from '@/config/tables/labTestWords';
import { generateTestID } from '@/helpers/testId';
import { cartLabel } from '@/providers/carts';
import { useHeaderWays, type TestListingHeaderProps } from './useHeaderWays';

/** The top of the lab-test pages. */
export function TestListingHeader(props: TestListingHeaderProps) {
  // One count feeds both the spoken label and the badge, so they agree. At zero the badge is left
  // out.
  const { count, goBack, search, openCart } = useHeaderWays(props);
  // On the details page the title keeps the header's own alignment; elsewhere `styles.left` moves
  // it to the left.
  const isCentred = props.movedFrom === TEST_LISTING_HEADER_SOURCE.TEST_DETAILS;
  return (
    <Header
      leftIcon="backArrow"
      onPressLeftIcon={goBack}
      title={props.headerText}
      titleTextProps={{ ellipsizeMode: 'tail' }}
      titleTextViewStyle={!isCentred && styles.left}
      container={[styles.bar, props.isCovered && styles.covered]}
      rightComponent={
        props.showRightView && (
          <View style={styles.right}>
            <Touchable {...generateTestID('button-searchIcon')} accessibilityLabel="Search" onPress={search}>
              <WhiteSearchIcon style={styles.search} />
            </Touchable>
            <Touchable
              {...generateTestID('button-cartIcon')}
              accessibilityLabel={cartLabel(count)}
              onPress={openCart}
            >
              <CartIcon />
              {count > 0 && <Badge label={count} testID="count" />}
            </Touchable>
          </View>
        )
      }
    />
  );
}

/**
 * `covered` must follow `bar` in the style list to undo its raised position. It resets both
 * `zIndex` and `elevation`, because on Android elevation also affects what is drawn on top. The
 * large `flexGrow` lets the title take nearly all free width: beside a part growing by 1 it gets
 * 1000 of 1001 shares.
 */
const styles = StyleSheet.create({
  bar: { ...viewStyles.cardViewStyle, zIndex: 1, borderRadius: 0, borderBottomWidth: 0 },
  covered: { zIndex: 0, elevation: 0 },
  // The header shares what is free among its parts.
  left: { flexGrow: 1000, alignItems: 'flex-start' },
  right: { flexDirection: 'row', alignItems: 'center', gap: 13 },
  search: { tintColor: colors.SHERPA_BLUE },
});
