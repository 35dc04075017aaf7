import { getPlaceInfoByPincode } from '@/api/places';
import { inTime } from '@/common/inTime';
import { createFreshLoads } from '@/helpers/freshLoads';
import { twoDecimals } from '@/helpers/money';

const share = createFreshLoads(60_000);

/** Where a pin code lies, as exactly as the choice of products asks for it. Rejects when nobody could be asked. */
export async function roughPointOf(pincode: string) {
  if (!pincode) return {};
  const ask = () => inTime(getPlaceInfoByPincode(pincode), 'Looking up the pin code');
  const { lat, lng } = (await share(pincode, ask)).data.results?.[0]?.geometry?.location ?? {};
  return lat && lng ? { lat: twoDecimals(lat), lng: twoDecimals(lng) } : {};
}
