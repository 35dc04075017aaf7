import { Dimensions } from 'react-native';
import { settings } from '@/config/settings';
import { osName } from '@/platform/os';

const screen = Dimensions.get('screen');

export const isSmallDevice = screen.width < 380;

/** What headers leave free above them. */
export function statusBarHeight() {
  if (osName === 'android') return 0;
  return [812, 896].includes(screen.height) ? 35 : 20;
}

const environmentLabels: Record<string, string | undefined> = {
  DEV: 'DEV',
  QA: 'QA',
  VAPT: 'VAPT',
  UAT: 'UAT',
  PROD: 'PROD',
  PERFORM: 'PRF',
  DEVReplica: 'DEVReplica',
};

/** How testers name the back end of this build; empty for one without a name. */
export const getBuildEnvironment = () => environmentLabels[settings.environment] ?? '';

const launchAddresses: Record<string, string | undefined> = {
  'com.google.android.apps.nbu.paisa.user': 'tez://upi/pay',
  'com.phonepe.app': 'phonepe://pay',
  'net.one97.paytm': 'paytmmp://upi/pay',
  'com.myairtelapp': 'myairtel://upi_welcome_screen',
};

/** Where iOS opens the payment application that Android knows by this name. */
export const getIOSPackageName = (androidPackage: string) => launchAddresses[androidPackage];

const namesInPaymentKit: Record<string, { android: string; ios: string } | undefined> = {
  AMAZONPAY: { android: 'ANDROID_AMAZONPAY_TOKENIZED', ios: 'IOS_AMAZONPAY_TOKENIZED' },
  SIMPL: { android: 'ANDROID_SIMPL', ios: 'IOS_SIMPL' },
  'com.phonepe.app': { android: 'ANDROID_PHONEPE', ios: '' },
};

/** How the payment kit names an installed payment application. */
export const getSDKPresent = (name: string) => namesInPaymentKit[name]?.[osName];
