import { osName } from '@/platform/os';

/** The system that the application runs on, as the back end's enumerations name it. */
export const { deviceType, storeCode, bookingSource } = (
  {
    android: { deviceType: 'ANDROID', storeCode: 'ANDCUS', bookingSource: 'Velorahub_Android' },
    ios: { deviceType: 'IOS', storeCode: 'IOSCUS', bookingSource: 'Velorahub_Ios' },
  } as const
)[osName];
