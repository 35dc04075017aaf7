import { AppConfig } from '@/config/AppConfig';
import { CallToOrder } from '@/config/strings/labTests';

/** What the button says and dials in a city. Where no samples are collected it is the same everywhere. */
export function callToOrderOf(cityId: string | number, isServiceable?: boolean) {
  const { ctaDetailsOnCityId, ctaDetailsDefault } =
    AppConfig.Configuration.DIAGNOSTICS_CITY_LEVEL_CALL_TO_ORDER;
  const entry = isServiceable
    ? ctaDetailsOnCityId.find(({ ctaCityId }) => String(ctaCityId) === String(cityId))
    : ctaDetailsDefault;
  return {
    phoneNumber: entry?.ctaPhoneNumber || ctaDetailsDefault.ctaPhoneNumber,
    label: entry?.ctaText || ctaDetailsDefault.ctaText || CallToOrder.callToOrderText,
    delaySeconds: entry?.ctaDelaySeconds || 0,
  };
}
