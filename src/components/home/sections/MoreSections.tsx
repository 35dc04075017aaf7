/*
 * Lists what home shows further down and leaves the drawing to Sections. The order of the array is
 * the order on the page. In the leaner version the first four entries drop out, so the banner
 * carousel comes first there.
 */
import { Services } from '../programmes/Services';
import { Welvio } from '../programmes/Welvio';
import { ActiveAppointments } from './ActiveAppointments';
import { Articles } from './Articles';
import { HomeBannerCarousel } from './HomeBannerCarousel';
import { ConsultShortcuts } from './ConsultShortcuts';
import { Membership } from './Membership';
import { MyDoctors } from './MyDoctors';
import { Referral } from './Referral';
import { Sections } from './Sections';

/**
 * Kept outside the component, so the same array serves every render.
 */
const belowSight = [
  { Section: Membership, isLeftOutOfLeanerVersion: true },
  { Section: ActiveAppointments, isLeftOutOfLeanerVersion: true },
  { Section: MyDoctors, isLeftOutOfLeanerVersion: true },
  { Section: Referral, isLeftOutOfLeanerVersion: true },
  { Section: HomeBannerCarousel },
  { Section: ConsultShortcuts },
  { Section: Services },
  { Section: Welvio },
  { Section: Articles },
];

/** The sections below the first screenful. */
export const MoreSections = () => <Sections sections={belowSight} />;
