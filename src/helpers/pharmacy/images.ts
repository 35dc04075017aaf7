/*
 * Builds picture addresses from catalogue paths, each helper adding its own configured base and
 * some a width for small pictures.
 */
import { AppConfig } from '@/config/AppConfig';

/**
 * Anything starting with "http" returns untouched, without base or suffix; "/a.jpg" becomes base,
 * path and suffix joined as they are, so the slash must come from one of them.
 */
const addressOf = (path: string, base: string, suffix = '') =>
  path.startsWith('http') ? path : base + path + suffix;

const SMALL = '?imwidth=100';
const { Configuration } = AppConfig;

export const productsThumbnailUrl = (path: string, base = Configuration.IMAGES_BASE_URL[0]) =>
  addressOf(path, base, SMALL);

export const couponThumbnailUrl = (path: string, base = Configuration.COUPON_IMAGES_BASE_URL[0]) =>
  addressOf(path, base);

export const specialOffersImagesThumbnailUrl = (
  path: string,
  base = Configuration.SPECIAL_OFFERS_IMAGES_BASE_URL[0],
) => addressOf(path, base, SMALL);

export const getBannerImageUrl = (path: string, base = Configuration.IMAGES_BASE_URL[0]) =>
  addressOf(path, base);
