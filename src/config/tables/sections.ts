/*
 * Holds two blocks of ready content, the reasons to sign in and the links about vaccination.
 * Pictures are addressed on the asset host and links on the site host; both hosts are read from
 * the settings once, when the module loads.
 */
import { settings } from '@/config/settings';

const { assets, site } = settings.hosts;

/** Why to sign in, beside the login form. */
export const loginSection = {
  bannerUrl: `${assets}/images/banners/FirstTransactionOffer.png`,
  mainTitle: 'Why choose Velorahub?',
  data: [
    {
      title: 'Express Medicine Delivery',
      description: '5 lakh happy customers every day',
      iconUrl: `${assets}/images/onboarding_doorstep.png`,
    },
    {
      title: 'Consult with Velora Doctors',
      description: '7000+ doctors available online in 15 min',
      iconUrl: `${assets}/images/onboarding_anytime.png`,
    },
    {
      title: 'Up to 60% off on Medical Checkup',
      description: 'Diagnostic tests starting at 199',
      iconUrl: `${assets}/images/onboarding_healthrecord.png`,
    },
  ],
};

type VaccinationLink = {
  title: string;
  url: string;
  iconPath: string;
  reverse?: boolean;
  /**
   * `vaccinationLink` sets neither this nor the optional fields that follow, so they are undefined
   * in the links here.
   */
  reverseIconPath?: string;
  colorReverse?: boolean;
  /** Calls a doctor instead of opening a page. */
  docOnCall?: boolean;
  action?: string;
};

/**
 * `path` is joined to the host as it stands and so begins with a slash, as in
 * `/blog/covid19-vaccines`. The links share one picture, and `reverse` is false unless passed,
 * which only the first link does.
 */
const vaccinationLink = (title: string, path: string, reverse = false): VaccinationLink => ({
  title,
  url: site + path,
  iconPath: `${assets}/images/vaccineTracker.png`,
  reverse,
});

/** Where questions about vaccination are answered. */
export const vaccinationSection = {
  mainTitle: 'For COVID-19 Vaccination related queries',
  data: [
    vaccinationLink('Vaccine Related Link', '/specialties/vaccine-related-consult', true),
    vaccinationLink('Vaccine Queries', '/specialties/vaccine-related-consult'),
    vaccinationLink('Chat With Us', '/chat/chat-bot-vaccine.html'),
    vaccinationLink('FAQs & Articles', '/blog/covid19-vaccines'),
  ],
};
