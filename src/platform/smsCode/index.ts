import { requireOptionalNativeModule } from 'expo';

type NativeSms = {
  getAppSignatures: () => Promise<string[]>;
  startListening: () => Promise<void>;
  stopListening: () => void;
  addListener: (event: 'onSms', listener: (event: { text: string }) => void) => { remove: () => void };
};

// Only Android hands an SMS of ours to the application.
const native = requireOptionalNativeModule<NativeSms>('SmsCode');

/** The hashes by which the phone knows that an SMS is meant for the application. */
export const getAppSignatures = async () => (await native?.getAppSignatures()) ?? [];

/** Listens for one incoming SMS; returns the function that stops listening. */
export function readNextSms(onText: (text: string) => void) {
  const subscription = native?.addListener('onSms', ({ text }) => {
    subscription?.remove();
    onText(text);
  });
  native?.startListening().catch(() => {});
  return () => {
    subscription?.remove();
    native?.stopListening();
  };
}
