import { getPlaceInfoByPincode } from '@/api/places';
import { within } from '@/common/within';
import { createFreshLoads } from '@/helpers/freshLoads';
import { twoDecimals } from '@/helpers/money';

const LIMIT = 15_000;
const share = createFreshLoads(60_000);

/** Where a pin code lies, as exactly as the choice of products asks for it. Rejects when nobody could be asked. */
export async function roughPointOf(pincode: string) {
  if (!pincode) return {};
  const ask = () => within(LIMIT, getPlaceInfoByPincode(pincode), 'Looking up the pin code');
  const { lat, lng } = (await share(pincode, ask)).data.results?.[0]?.geometry?.location ?? {};
  return lat && lng ? { lat: twoDecimals(lat), lng: twoDecimals(lng) } : {};
}
