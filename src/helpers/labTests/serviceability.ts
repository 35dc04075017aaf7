import { getLatLongFromAddress } from '@/api/places';
import { diagnosticServiceability } from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import { formatAddressForApi, type Address } from '../address';

/** Where an address lies. One that was saved without its point is looked up. */
async function pointOf(address: Address) {
  const [latitude, longitude] = [Number(address.latitude), Number(address.longitude)];
  if (latitude && longitude) return { latitude, longitude };
  const { data } = await getLatLongFromAddress(formatAddressForApi(address));
  const point = data.results?.[0]?.geometry?.location;
  if (!point) throw new Error('Nobody knows where the address lies');
  return { latitude: point.lat, longitude: point.lng };
}

/** In which city an address lies, and whether samples are collected there. */
export async function askAboutAddress(client: VeloraClient, address: Address) {
  const { latitude, longitude } = await pointOf(address);
  const { data } = await diagnosticServiceability(client, latitude, longitude, 'MOBILE');
  const { status, serviceability } = data.getDiagnosticServiceability ?? {};
  return { status: status ?? Boolean(serviceability), serviceability };
}
