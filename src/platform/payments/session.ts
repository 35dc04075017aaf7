import { AppConfig } from '@/config/AppConfig';
import type { HyperEvent } from './answers';
import { HyperServices } from './kit';
import { envelope } from './send';

/** Before each payment screen: `terminateSDK`, `createHyperServiceObject`, `initiateSDK`, in this order. */
export const createHyperServiceObject = () => HyperServices.createHyperServices();
export const terminateSDK = () => HyperServices.terminate();

export function initiateSDK(customerId: string, requestId: string, merchantId: string) {
  const { clientId, jusPayenvironment: environment } = AppConfig.Configuration;
  HyperServices.initiate(
    envelope(requestId, {
      action: 'initiate',
      merchantId,
      clientId,
      customerId,
      environment,
      eligibilityInInitiate: true,
    }),
  );
}

export const isSDKInitialised = () => HyperServices.isInitialised();

/** Whether the kit has taken a press of "back" for itself. */
export const onSDKBackPressed = () => !HyperServices.isNull() && HyperServices.onBackPressed();

/** Every answer of the kit, also to what another screen asked. Returns the function that ends the subscription. */
export const onHyperEvent = (listener: (event: HyperEvent) => void) =>
  HyperServices.addListener('HyperEvent', (text) => listener(JSON.parse(text) as HyperEvent));
