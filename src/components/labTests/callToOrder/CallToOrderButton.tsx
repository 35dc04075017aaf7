import { useState } from 'react';
import { Linking, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { useDelay, useIsScrolling } from '@/components/ui/floating';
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
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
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

/** Lets the user order tests by telephone. Small until it is opened: it covers no text. The screen decides whether it is there. */
export function CallToOrderButton(props: CallToOrderButtonProps) {
  const { cityId, customMargin, cartItems } = props;
  const { isDiagnosticLocationServiceable } = useAppCommonData();
  const { isDiagnosticOrvanaSubscription } = useDiagnosticsCart();
  const patient = useCurrentPatient();
  const { width } = useWindowDimensions();
  const { phoneNumber, label, delaySeconds } = callToOrderOf(cityId, isDiagnosticLocationServiceable);
  const isDue = useDelay(delaySeconds);
  const [isOpened, setIsOpened] = useState(false);
  const isScrolling = useIsScrolling();
  if (!isDue || !phoneNumber) return null;

  const call = () => {
    const { sectionName, itemId, itemName } = props;
    DiagnosticCallToOrderClicked({
      page: getPageId(props.pageId),
      action: CALL_TO_ORDER_ACTIONS.CLICK,
      cityId,
      patient,
      isMember: isDiagnosticOrvanaSubscription,
      sectionName,
      itemId,
      itemName,
    });
    void Linking.openURL(`tel:${phoneNumber}`).catch(() => {});
  };

  return (
    <View
      pointerEvents="box-none"
      style={[
        styles.place,
        { bottom: customMargin || (cartItems?.length ? 60 : 20) },
        isScrolling && styles.hidden,
        props.containerStyle,
      ]}
    >
      {props.slideCallToOrder || !isOpened ? (
        <Touchable
          {...generateTestID('button-call')}
          accessibilityLabel={label}
          hitSlop={8}
          onPress={() => {
            setIsOpened(true);
            props.onPressSmallView();
          }}
          style={[styles.box, styles.small]}
        >
          <WhiteCall style={styles.smallIcon} />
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
            <Text {...generateTestID(label)} numberOfLines={1} style={styles.label}>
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

const styles = StyleSheet.create({
  hidden: { opacity: 0, pointerEvents: 'none' },
  place: { position: 'absolute', left: 0, flexDirection: 'row' },
  box: {
    height: 50,
    borderTopRightRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: colors.SHERPA_BLUE,
  },
  // As wide as the margin of the cards below and their own: it covers no word.
  small: { alignItems: 'center', justifyContent: 'center', width: 32, height: 32 },
  smallIcon: { width: 18, height: 18 },
  pill: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 14, paddingRight: 24 },
  icon: { width: 24, height: 24 },
  label: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, color: colors.WHITE },
  crossButton: { marginLeft: -12, marginTop: -10, alignSelf: 'flex-start' },
  cross: { width: 24, height: 24 },
});
