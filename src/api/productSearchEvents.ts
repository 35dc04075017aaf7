import { applicationName } from 'expo-application';
import { Dimensions } from 'react-native';
import { AppConfig } from '@/config/AppConfig';
import { CommonBugFender } from '@/platform/logging';
import { getUuidV4 } from '@/common/uuid';
import { appVersion, isTablet, uniqueId } from '@/platform/device';
import { osName } from '@/platform/os';
import { send } from '@/platform/http';

/** What the product-search service learns from: results that were shown, products viewed and bought. */
type TagalysEvent = {
  event_type: 'product_list' | 'product_action';
  details: Record<string, unknown>;
};

const VISIT_MINUTES = 30;
const MINUTE = 60_000;

const { width, height } = Dimensions.get('screen');
let presetHead: object | null = null;
let visit = { id: '', startedAt: 0 };

function visitId() {
  const minutes = Math.floor((Date.now() - visit.startedAt) / MINUTE);
  if (!visit.id || minutes > VISIT_MINUTES)
    visit = { id: getUuidV4().replaceAll('-', ''), startedAt: Date.now() };
  return visit.id;
}

/** What every event says of the user and the device. */
export async function getTagalysConfig(userId?: string): Promise<object> {
  if (presetHead) return presetHead;
  const { TAGALYS_CLIENT_CODE, TAGALYS_API_KEY } = AppConfig.Configuration;
  return {
    identification: {
      client_code: TAGALYS_CLIENT_CODE,
      api_key: TAGALYS_API_KEY,
      store_id: '1',
      user: { device_id: await uniqueId(), visit_id: visitId(), user_id: userId },
    },
    device_info: {
      device_type: isTablet ? 'tablet' : 'mobile',
      os: { name: osName },
      browser: { name: applicationName ?? 'Velorahub', version: appVersion },
      screen_resolution: { width, height },
    },
  };
}

/** Sends `head` with every event in place of the user's own data; null ends that. */
export function setTagalysConfig(head: object | null) {
  presetHead = head;
}

/** Rejects when the event is lost; nothing is sent again. */
export const trackTagalysEvent = async (event: TagalysEvent, userId?: string) =>
  send({
    method: 'POST',
    url: AppConfig.Configuration.TRACK_EVENT[0],
    data: { ...(await getTagalysConfig(userId)), ...event },
  });

export async function addToCartTagalysEvent(details: Record<string, unknown>, userId?: string) {
  try {
    await trackTagalysEvent(
      { event_type: 'product_action', details: { ...details, action: 'add_to_cart' } },
      userId,
    );
  } catch (error) {
    void CommonBugFender('Tagalys_trackTagalysEvent', error);
  }
}
