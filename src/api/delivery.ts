import { AppConfig } from '@/config/AppConfig';
import { callRest, encode } from './rest';

type Text = string | number | null | undefined;

/** Spelled as the service spells it. */
type Serviceability = {
  servicable?: boolean;
  city?: string;
  State?: string;
  /** The hub that serves the pin code. */
  axdcCode?: string;
  vdcType?: string;
  'VDC Type'?: string;
};

export const pinCodeServiceabilityApiVelorahub = (pincode: Text) =>
  callRest<{ response?: Serviceability }>('GET', AppConfig.Configuration.SERVICEABLE_CONFIG, {
    path: `/${encode(pincode)}`,
  });

export const availabilityApi = (pincode: Text, sku: string) =>
  callRest<{ response?: { exist?: boolean }[] }>('GET', AppConfig.Configuration.UATTAT_CONFIG, {
    path: '/availability',
    query: { sku, pincode },
  });

/** When an order without a cart would arrive. */
export const nonCartTatApi = (pincode: Text) =>
  callRest<{ response?: { tat?: string } }>('GET', AppConfig.Configuration.UATTAT_CONFIG, {
    path: '/noncarttat',
    query: { pin: pincode },
  });

type DeliveryTimeRequest = {
  items: { sku: string; qty: number }[];
  pincode: Text;
  lat?: number | null;
  lng?: number | null;
};

export type DeliveryTimes = {
  /** 0 unless the service refused. */
  errorCode?: number;
  /** One entry for all products that arrive together. */
  response?: { tat?: string; items?: { sku?: string; exist?: boolean }[] }[];
};

/** When products would arrive. */
export const razEzazuvazADIr3 = (request: DeliveryTimeRequest) =>
  callRest<DeliveryTimes>('POST', AppConfig.Configuration.UATTAT_CONFIG, {
    path: '/v3/tat',
    body: request,
    timeout: AppConfig.Configuration.TAT_API_TIMEOUT_IN_SEC * 1000,
  });

type DeliveryText = {
  isMedicine?: boolean;
  isTest?: boolean;
  isAllMedicineAtPincode?: string;
  isPartialMedicineAtPincode?: string;
  noPincode?: string;
  discount?: string;
  reportTime?: string;
};

export const getTatStaticContent = () =>
  callRest<{ data?: { response?: DeliveryText[] } }>('GET', AppConfig.Configuration.assetsBaseurl, {
    path: '/tatCtaStaticContent.json',
  });

// The notifications service

/** The service knows the application by a key. Without one a gateway adds it, and has to know who asks. */
function askNotifications<Answer>(
  method: 'GET' | 'POST',
  call: Pick<Parameters<typeof callRest>[2] & object, 'path' | 'query' | 'body'>,
  idToken?: string,
) {
  const { NOTIFICATION_SERVICE_URL, NOTIFICATION_SERVICE_API_KEY: key } = AppConfig.Configuration;
  return callRest<Answer>(method, NOTIFICATION_SERVICE_URL, {
    ...call,
    headers: key ? { 'x-api-key': key } : undefined,
    userToken: !key && idToken ? { header: 'Authorization', token: idToken } : undefined,
  });
}

/** The pharmacy next to a pin code. */
export const getNearByStoreDetailsApi = (pincode: Text) =>
  askNotifications<{ phoneNumber?: string }>('GET', { path: `/webhooks/store/${encode(pincode)}` });

/** Connects the signed-in user with a number by telephone. */
export const callToExotelApi = (
  request: { fromPhone: string; toPhone: string; callerId: string },
  idToken: string,
) => askNotifications('POST', { path: '/webhooks/exotel/call', body: { ...request } }, idToken);

export type NotificationEntry = {
  _id?: string;
  event_time?: string;
  notificatio_details?: {
    id?: string;
    /** JSON text of `title`, `message` and `cta` with its `actionLink`. */
    push_notification_content?: string;
  };
};

/** What was sent to the signed-in user; `phone` is the number with 91 before it. */
export const notifcationsApi = (query: { phone: string; size: number }, idToken: string) =>
  askNotifications<{ data?: NotificationEntry[] }>('GET', { path: '/notificatons', query }, idToken);
