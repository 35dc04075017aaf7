/*
 * Draws a floating button that appears after a delay and opens the telephone dialler. City and
 * serviceability pick the number, label and delay; a timer hook then holds the button back until
 * it is due. The parent owns the size: the small form and the cross merely call back, while a
 * press on the large form posts an event and dials. It may therefore be made small and large again
 * without the delay starting anew, as long as it stays mounted.
 */
import { useEffect, useState } from 'react';
import { Linking, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { BlueCross } from '@/components/ui/icons/BlueCross';
import { WhiteCall } from '@/components/ui/icons/WhiteCall';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { CALL_TO_ORDER_ACTIONS } from '@/config/tables/callToOrder';
import { DiagnosticCallToOrderClicked } from '@/helpers/analytics/labTests/home';
import { getPageId } from '@/helpers/labTests/callToOrder';
import type { ItemId } from '@/helpers/labTests/types';
import { generateTestID } from '@/helpers/testId';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';

import { callToOrderOf } from './model';

type CallToOrderButtonProps = {
  cityId: string | number;
  /** One of `CALL_TO_ORDER_CTA_PAGE_ID`. */
  pageId?: string;
  /** Only the icon shows. */
  slideCallToOrder: boolean;
  onPressSmallView: () => void;
  onPressCross: () => void;
  /** How far above the bottom of the screen it stands. */
  customMargin?: number;
  cartItems?: readonly unknown[];
  containerStyle?: StyleProp<ViewStyle>;
  sectionName?: string;
  itemId?: ItemId;
  itemName?: string;
};

/** Lets the user order tests by telephone. The screen decides whether it is there. */
export function CallToOrderButton(props: CallToOrderButtonProps) {
  const { cityId, customMargin, cartItems } = props;
  const { isDiagnosticLocationServiceable } = useAppCommonData();
  const patient = useCurrentPatient();
  const { width } = useWindowDimensions();
  // Number and label are looked up at each render, so they follow a change of city or
  // serviceability.
  const { phoneNumber, label, delaySeconds } = callToOrderOf(cityId, isDiagnosticLocationServiceable);
  // Must stay above the early return, as hooks have to run in the same order at each render.
  const isDue = useDelay(delaySeconds);
  if (!isDue || !phoneNumber) return null;

  const call = () => {
    const { sectionName, itemId, itemName } = props;
    DiagnosticCallToOrderClicked({
      page: getPageId(props.pageId),
      action: CALL_TO_ORDER_ACTIONS.CLICK,
      cityId,
      patient,
      // In this event the field tells whether the place is served.
      isMember: Boolean(isDiagnosticLocationServiceable),
      sectionName,
      itemId,
      itemName,
    });
    // The promise rejects where the link cannot be opened, as on a device without telephony; the
    // empty catch keeps that from becoming an unhandled rejection.
    void Linking.openURL(`tel:${phoneNumber}`).catch(() => {});
  };

  // `box-none` lets touches beside the buttons reach the page behind. A `customMargin` of 0 counts
  // as none: the distance is then 60 with items in `cartItems` and 20 without.
  return (
    <View
      pointerEvents="box-none"
      style={[styles.place, { bottom: customMargin || (cartItems?.length ? 60 : 20) }, props.containerStyle]}
    >
      {props.slideCallToOrder ? (
        <Touchable
          {...generateTestID('button-call')}
          accessibilityLabel={label}
          onPress={props.onPressSmallView}
          style={[styles.box, styles.small]}
        >
          <WhiteCall style={styles.icon} />
        </Touchable>
      ) : (
        <>
          <Touchable
            {...generateTestID('button-expandView')}
            accessibilityLabel={label}
            onPress={call}
            style={[styles.box, styles.pill, { maxWidth: width - 100 }]}
          >
            <WhiteCall style={styles.icon} />
            <Text numberOfLines={1} style={styles.label}>
              {label}
            </Text>
          </Touchable>
          <Touchable
            {...generateTestID('button-cross')}
            accessibilityLabel="Make the call button small"
            hitSlop={8}
            onPress={props.onPressCross}
            style={styles.crossButton}
          >
            <BlueCross style={styles.cross} />
          </Touchable>
        </>
      )}
    </View>
  );
}

/** Whether so many seconds have passed since the first drawing. */
function useDelay(seconds: number) {
  // Keeps the first value. If `seconds` later goes from 3 to 5, the running timer is neither
  // restarted nor lengthened.
  const [delay] = useState(seconds);
  // Without a delay the button is there from the first render, not one render later.
  const [isDue, setIsDue] = useState(delay <= 0);
  useEffect(() => {
    if (delay <= 0) return undefined;
    // `setTimeout` takes milliseconds: 3 seconds become 3000.
    const timer = setTimeout(() => setIsDue(true), delay * 1000);
    // Stops a timer still running when the button leaves the screen.
    return () => clearTimeout(timer);
  }, [delay]);
  return isDue;
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, flexDirection: 'row' },
  box: {
    height: 50,
    borderTopRightRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: colors.SHERPA_BLUE,
  },
  small: { alignItems: 'center', justifyContent: 'center', width: 50 },
  pill: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 14, paddingRight: 24 },
  icon: { width: 24, height: 24 },
  label: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, color: colors.WHITE },
  crossButton: { marginLeft: -12, marginTop: -10, alignSelf: 'flex-start' },
  cross: { width: 24, height: 24 },
});
