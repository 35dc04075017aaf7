import { settings } from '@/config/settings';

const titles = [
  'About Us',
  'Contact Us',
  'FAQs',
  'Terms and Conditions',
  'Returns Policy',
  'Privacy Policy',
] as const;

const pages = (site: string, paths: string[]) =>
  titles.map((title, index) => ({
    title,
    url: `${site}/${paths[index]}?isMobile=true&user_from_device=true`,
  }));

export const aboutVeloraList = pages(settings.hosts.site, [
  'AboutUs',
  'contact',
  'faq',
  'terms',
  'returns',
  'privacy',
]);

export const aboutVeloraPharmacyList = pages(settings.hosts.pharmacySite, [
  'about-us',
  'contact-us',
  'faq',
  'terms',
  'returns',
  'privacy-policy',
]);
