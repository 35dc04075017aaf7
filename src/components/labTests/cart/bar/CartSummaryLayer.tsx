/*
 * Lays a dimmed layer over the page, from the top of the bar upwards, with the cart's summary at
 * its foot. The closing touchable fills the layer and is drawn first, so the summary lies over it
 * and keeps its own taps.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Touchable } from '@/components/ui/Touchable';
import { AppConfig } from '@/config/AppConfig';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { useAppCommonData } from '@/providers/AppCommonData';
import { CartPageSummary } from '../summary/CartPageSummary';

type CartSummaryLayerProps = {
  items: readonly DiagnosticsCartItem[];
  isMember: boolean;
  cityId: number;
  /** The height of the bar below, on which the summary stands. */
  bottom: number;
  addToCartSource: string;
  /**
   * Comes in through the spread of the bar's props. As it is optional, renaming it on one side
   * alone would lose it without a type error.
   */
  cartSummaryMovedSource?: string;
  onSuggested: (count: number) => void;
  /**
   * Called both by a tap on the dimmed page and by the summary's own control for showing less.
   */
  onClose: () => void;
};

/** The open summary of the cart over its dimmed page. */
export function CartSummaryLayer(props: CartSummaryLayerProps) {
  const { bottom, onClose } = props;
  // The summary's limits follow the window: at a height of 840 it is at least 300 and at most 480
  // high.
  const { height } = useWindowDimensions();
  const navigation = useNavigation<Navigation>();
  const { diagnosticLocation } = useAppCommonData();
  return (
    <View style={[styles.layer, { bottom, height }]}>
      <Touchable
        testID="button-closeSummary"
        accessibilityLabel="Close the summary"
        opacity={1}
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
      <CartPageSummary
        containerStyle={{ width: '100%', minHeight: height / 2.8, maxHeight: height / 1.75 }}
        cartItems={props.items}
        isOrvanaSubscribed={props.isMember}
        locationDetails={diagnosticLocation ?? AppConfig.Configuration.DIAGNOSTIC_DEFAULT_LOCATION}
        cityId={props.cityId}
        source={props.cartSummaryMovedSource}
        recommendationCount={props.onSuggested}
        _onPressShowLess={onClose}
        _navigateToTDP={({ id }) =>
          navigation.navigate(AppRoutes.TestDetails, {
            itemId: id,
            comingFrom: AppRoutes.Tests,
            source: props.addToCartSource,
            section: 'Home page item card',
          })
        }
      />
    </View>
  );
}

/**
 * `bottom` and `height` are added on rendering. The layer is as high as the window but starts
 * above the bar, so its top runs out of sight; `flex-end` keeps the summary at the visible end.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    left: 0,
    right: 0,
    justifyContent: 'flex-end',
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
});
