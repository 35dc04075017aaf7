// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WhatsAppBannerDoctorIcon = icon(
  { size: 'sm' },
  { source: require('./whats_app_banner_doctor_icon.webp') },
);
