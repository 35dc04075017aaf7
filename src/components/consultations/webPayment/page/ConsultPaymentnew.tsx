/*
 * Shows a web page for the payment and passes its navigation and failures to usePaymentPage, which
 * decides on the status. The page is drawn once there is an address and is removed when the status
 * is failed; the spinner lies beside it while loading.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { Spinner } from '@/components/ui/Spinner';
import { colors, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { useLightStatusBar } from '@/components/ui/useLightStatusBar';
import { isAndroid } from '@/platform/logging';
import { WebPage } from '@/platform/webPage';
import { usePaymentPage } from './usePaymentPage';

/** Shows the page of the payment service until the payment has ended. */
export function ConsultPaymentnew() {
  // The ref in page lets the hook reach the web page, and goBack serves both the header's arrow
  // and the back press.
  const { page, address, status, move, fail, goBack } = usePaymentPage();
  useBackPress(useIsFocused(), goBack);
  useLightStatusBar(colors.SHERPA_BLUE);
  return (
    <View style={viewStyles.container}>
      <Header title="PAYMENT" leftIcon="backArrow" onPressLeftIcon={goBack} />
      <KeyboardRoom enabled={isAndroid()} style={styles.fill}>
        {status !== 'failed' && !!address && (
          <WebPage ref={page} title="Payment" url={address} onNavigate={move} onFailed={fail} />
        )}
        <Spinner visible={status === 'loading'} />
      </KeyboardRoom>
    </View>
  );
}

/**
 * Lets the web page's container take the height below the header.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
