/*
 * Lays out the full list of UPI apps as a wrapping grid, with the row for paying by UPI ID beneath
 * it. The outage note, the grid and the heading above the ID row belong together and vanish when
 * there are no apps, which leaves the ID row alone.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { UPIPaymentsProps } from '../../sections';
import { postPaymentMethodExpandEvent } from '../instrumentEvents';
import { MethodTile } from '../MethodTile';
import { PaymentSection, PaymentTitle } from '../PaymentSection';
import { FailingApps } from './FailingApps';
import { UpiIdRow } from './UpiIdRow';

const IN_A_ROW = 4;

type UPIAppsPopupProps = Pick<UPIPaymentsProps, 'upiApps' | 'onPressUPIApp' | 'onPressUpiCollect'>;

/** Every UPI app of the device. */
export function UPIAppsPopup({ upiApps, onPressUPIApp, onPressUpiCollect }: UPIAppsPopupProps) {
  const { width } = useWindowDimensions();
  // Shares out the spare width as the gap between tiles: at a width of 360 that is 0.32 * 48 =
  // 15.36, so the three gaps of a row take 46.08 of the 48. At 312 or less the gap is 0, never
  // negative. Index 4 starts the second row: it gets no left margin but the top one.
  const marginLeft = Math.max(0, 0.32 * (width - 56 - 256));
  return (
    <>
      {upiApps.length > 0 && (
        <>
          <FailingApps apps={upiApps} style={styles.failing} />
          <PaymentSection style={styles.section}>
            <View style={styles.apps}>
              {upiApps.map((app, index) => (
                <MethodTile
                  key={app.payment_method_code}
                  testID="button-upiApp"
                  method={app}
                  isFramed
                  onPress={() => {
                    // The analytics event is posted first, before the caller reacts to the choice.
                    postPaymentMethodExpandEvent(app.payment_method_name, 'UPI');
                    onPressUPIApp(app, false);
                  }}
                  style={[index % IN_A_ROW > 0 && { marginLeft }, index >= IN_A_ROW && styles.below]}
                />
              ))}
            </View>
          </PaymentSection>
          <PaymentTitle title="VPA ID" style={styles.title} />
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
  failing: { marginBottom: 12, marginHorizontal: 16 },
  // Four to a row also on the narrowest phones.
  apps: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 12, paddingHorizontal: 11 },
  below: { marginTop: 12 },
  title: { marginTop: 20, marginBottom: 8, marginHorizontal: 16 },
});
