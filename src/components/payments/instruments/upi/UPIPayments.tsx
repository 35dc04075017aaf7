/*
 * Shows the UPI section of the payment page: the first few apps in a horizontal strip, a way to
 * the rest, and the row for paying by UPI ID. The outage note covers only the apps in the strip,
 * so a failing app further down the list is not named here. Choices are passed to the caller,
 * which also reports through isVPAvalid that an ID was refused.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { payment } from '@/config/strings/payments';
import { generateTestID } from '@/helpers/testId';
import type { UPIPaymentsProps } from '../../sections';
import { MethodTile } from '../MethodTile';
import { PaymentSection } from '../PaymentSection';
import { FailingApps } from './FailingApps';
import { UpiIdRow } from './UpiIdRow';

/**
 * Exactly three apps fill the strip without a More Apps button; a fourth brings the button, not a
 * fourth tile.
 */
const SHOWN = 3;

export function UPIPayments({ upiApps, isVPAvalid, ...props }: UPIPaymentsProps) {
  const { width } = useWindowDimensions();
  // A width of 360 gives 0.33 * 48 = 15.84, and 312 or less gives 0. The first tile goes without
  // the gap, while the More Apps button takes it like the later tiles.
  const gap = { marginLeft: Math.max(0, 0.33 * (width - 56 - 256)) };
  // An empty list leaves out the strip, and the ID row then loses its rule, as nothing stands
  // above it.
  const apps = upiApps.slice(0, SHOWN);
  return (
    <PaymentSection
      title="UPI APPS"
      titleId="upiApps"
      note={<FailingApps apps={apps} style={styles.failing} />}
    >
      {apps.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.apps}>
          {apps.map((app, index) => (
            <MethodTile
              key={app.payment_method_code}
              testID="button-upiApp"
              method={app}
              isFramed
              onPress={() => props.onPressUPIApp(app, false)}
              style={index > 0 && gap}
            />
          ))}
          {upiApps.length > SHOWN && (
            <Touchable
              {...generateTestID('button-blackArrow')}
              opacity={0.5}
              onPress={props.onPressMoreApps}
              style={[styles.more, gap]}
            >
              <View style={styles.arrow}>
                <ArrowRight />
              </View>
              <Text {...generateTestID('moreApps')} style={styles.moreText}>
                More Apps
              </Text>
            </Touchable>
          )}
        </ScrollView>
      )}
      <UpiIdRow isRuled={apps.length > 0} onPress={props.onPressUpiCollect} />
      {!isVPAvalid && (
        <Text role="alert" style={styles.refused}>
          {payment.InvalidUPIid}
        </Text>
      )}
    </PaymentSection>
  );
}

const styles = StyleSheet.create({
  failing: { flex: 1 },
  apps: { padding: 12 },
  more: { width: 64, alignItems: 'center', gap: 6 },
  arrow: { height: 48, justifyContent: 'center' },
  moreText: { ...fonts.IBMPlexSansMedium(12), lineHeight: 16, color: colors.SHERPA_BLUE },
  refused: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 18,
    paddingHorizontal: 12,
    paddingBottom: 12,
    color: colors.FAILURE_STATUS_TEXT,
  },
});
