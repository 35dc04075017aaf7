/*
 * Builds what the app shows about consultation packages, as a list and in detail, and a few short
 * health stories with their pages. The answers are made on request from the demo packages and the
 * texts below, and no state is kept. The functions that give addresses of pictures or stories take
 * the origin of the back end for them.
 */
import { consultPackages, type ConsultPackage, type ConsultPlan } from '../../demo/consultPackages.ts';
import { rupees } from '../core/money.ts';
import { pictureAddress } from '../core/pictures.ts';

const banner = ({ icon, name, plans }: ConsultPackage, origin: string) => {
  // Every package needs at least one plan, because the minimum of an empty list is Infinity. With
  // plans at 499 and 899 the banner names 499.
  const lowest = Math.min(...plans.map((plan) => plan.price));
  return pictureAddress(origin, 'banner', icon, `${name}|From ${rupees(lowest)}`);
};

/**
 * `!!` turns a flag that is not set into false, so the app gets a plain boolean. `oneTap` belongs
 * to the package and is repeated in each of its plans. Keys such as `SpecailtyIcons` are part of
 * the answer, so a changed spelling would change what the app receives.
 */
export const packagesOnSale = (origin: string) =>
  consultPackages.map((one) => ({
    PackageIdentifier: one.id,
    PackageName: one.name,
    PackageDescription: `<p>${one.about}</p>`,
    PackageBestSeller: !!one.bestseller,
    PackMobileBanner: banner(one, origin),
    PackageSpecialityBanner: banner(one, origin),
    SpecailtyIcons: one.specialityIcons.map((icon) => ({ MobileIcon: pictureAddress(origin, 'tile', icon) })),
    PackagePlanDetails: one.plans.map((plan) => ({
      PackagePlanType: plan.type,
      PackagePlanFinalPrice: plan.price,
      PackagePlanIsOneTap: !!one.oneTap,
    })),
  }));

const planOf = (plan: ConsultPlan, origin: string) => {
  // The plural depends on the number: 1 gives "1 consultation", 3 gives "3 consultations". The
  // months below work the same way.
  const times = `${plan.consultations} consultation${plan.consultations > 1 ? 's' : ''}`;
  const months = `${plan.months} month${plan.months > 1 ? 's' : ''}`;
  const benefits = [
    {
      IconImage: pictureAddress(origin, 'tile', 'video-camera'),
      Title: times,
      Description: '<p>By video, with the next doctor who is free.</p>',
    },
    {
      IconImage: pictureAddress(origin, 'tile', 'calendar-check'),
      Title: `Valid for ${months}`,
      Description: '<p>From the day of the payment.</p>',
    },
  ];
  // `PlanPrice` and `PlanFinalPrice` both carry the selling price, and the list price goes into
  // `PlanActualPrice`. A plain plan gets an empty list of benefits, not a missing one.
  return {
    PlanName: plan.name,
    PlanType: plan.type,
    PlanPrice: plan.price,
    PlanActualPrice: plan.listPrice,
    PlanFinalPrice: plan.price,
    PlanCMSIdentifier: plan.id,
    PlanPreSelected: !!plan.preselected,
    PlanIsCorporate: false,
    planBenefitData: plan.isPlain ? [] : benefits,
  };
};

/** Holds nothing about a package that is not sold. */
export function packageDetails(id: string, origin: string) {
  const found = consultPackages.find((one) => one.id === id);
  // The answer is an object without keys, not null, so a caller has to look for `Packagedata` to
  // know whether the package exists.
  if (!found) return {};
  // `oneTap` decides the first answer: such a package leads to the next general physician, while
  // the others also allow a doctor consulted with the package before.
  return {
    Packagedata: {
      PackageMobileBanner: banner(found, origin),
      PackageLongDescription: `<p>${found.about}</p>`,
      PackageFaq: [
        {
          FaqQuestion: 'Which doctor will I speak to?',
          FaqAnswer: found.oneTap
            ? '<p>The next general physician who is free.</p>'
            : '<p>The next doctor who is free, or one whom you have consulted with the package before.</p>',
        },
        {
          FaqQuestion: 'What happens to consultations that I do not use?',
          FaqAnswer: '<p>They end with the package.</p>',
        },
      ],
      PackageTermConditions: '<p>The package is for the persons named in it and cannot be passed on.</p>',
      PackageCMSIdentifier: found.id,
    },
    Plandata: found.plans.map((plan) => planOf(plan, origin)),
  };
}

/**
 * The id is both the key for the lookup and the end of the page's address, so it must be unique
 * and fit into a URL. Each entry of `text` becomes a paragraph.
 */
const stories = [
  {
    id: 'blood-pressure-food',
    title: 'Eating well with high blood pressure',
    icon: 'carrot',
    text: [
      'Less salt is the change that helps most. Taste before you add any, and leave out pickles, papad and ready-made snacks.',
      'Eat vegetables, fruit, pulses and curd every day. Take your medicines as your doctor told you, also when you feel well.',
    ],
  },
  {
    id: 'sleep',
    title: 'Sleep well tonight',
    icon: 'moon-stars',
    text: [
      'Go to bed and get up at the same time every day, weekends included. Keep the bedroom dark and cool.',
      'Put the phone away an hour before, and drink no tea or coffee in the evening. See a doctor if you sleep badly for weeks.',
    ],
  },
  {
    id: 'movement',
    title: 'Ten minutes of movement',
    icon: 'person-simple-run',
    text: [
      'A brisk walk of ten minutes after each meal lowers blood sugar and does your heart good.',
      'Begin slowly. Stop and call a doctor when your chest hurts or you get no air.',
    ],
  },
];

/**
 * Gives only the cards. The link ends in the id that `storyPage` looks up, so "sleep" leads to
 * `/content/stories/sleep` below the origin.
 */
export const visualStories = (origin: string) =>
  stories.map(({ id, title, icon }) => ({
    title,
    visualStoryImageUrl: pictureAddress(origin, 'story', icon, title),
    visualStoryTargetUrl: `${origin}/content/stories/${id}`,
  }));

/**
 * An unknown id gives null, which leaves the reply to the caller. Titles and paragraphs go into
 * the markup as they stand, so the texts above must be written as valid HTML. The closing tags of
 * body and html are left out, which HTML allows.
 */
export function storyPage(id: string) {
  const story = stories.find((one) => one.id === id);
  return story
    ? `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>${story.title}</title>
<body style="font:18px/1.5 sans-serif;margin:24px;color:#01475b"><h1>${story.title}</h1>${story.text.map((text) => `<p>${text}</p>`).join('')}`
    : null;
}
