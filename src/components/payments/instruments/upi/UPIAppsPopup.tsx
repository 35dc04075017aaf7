import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import type { UPIAppsPopupProps } from '../../sections';
import { postPaymentMethodExpandEvent } from '../instrumentEvents';
import { MethodTile } from '../MethodTile';
import { PaymentSection } from '../PaymentSection';
import { FailingApps } from './FailingApps';
import { UpiIdRow } from './UpiIdRow';

const IN_A_ROW = 4;

/** Every UPI app of the device. */
export function UPIAppsPopup({ upiApps, onPressUPIApp, onPressUpiCollect }: UPIAppsPopupProps) {
  const { width } = useWindowDimensions();
  const marginLeft = 0.32 * (width - 56 - 256);
  return (
    <>
      {upiApps.length > 0 && (
        <>
          <PaymentSection style={styles.section}>
            <FailingApps apps={upiApps} />
            <View style={styles.apps}>
              {upiApps.map((app, index) => (
                <MethodTile
                  key={app.payment_method_code}
                  testID="button-upiApp"
                  method={app}
                  isFramed
                  onPress={() => {
                    postPaymentMethodExpandEvent(app.payment_method_name, 'UPI');
                    onPressUPIApp(app, false);
                  }}
                  style={[index % IN_A_ROW > 0 && { marginLeft }, index >= IN_A_ROW && styles.below]}
                />
              ))}
            </View>
          </PaymentSection>
          <Text {...generateTestID('VPA ID')} role="heading" aria-level={2} style={styles.heading}>
            VPA ID
          </Text>
        </>
      )}
      <PaymentSection style={styles.section}>
        <UpiIdRow isRuled={false} onPress={onPressUpiCollect} />
      </PaymentSection>
    </>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 0 },
  // Four to a row also on the narrowest phones.
  apps: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 12, paddingHorizontal: 11 },
  below: { marginTop: 12 },
  heading: {
    ...fonts.IBMPlexSansSemiBold(12),
    lineHeight: 18,
    marginTop: 20,
    marginBottom: 8,
    marginHorizontal: 16,
    color: colors.SHERPA_BLUE,
  },
});
