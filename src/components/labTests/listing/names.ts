import { diagnostics } from '@/config/strings/labTests';

function decoded(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    // A lone percent sign is meant as one.
    return text;
  }
}

/** As titles compare, whether they come from a widget or from an address. */
export const plainName = (name = '') => decoded(name).trim().replaceAll('-', ' ').toLowerCase();

/** As the content service finds a widget. */
export const slugOf = (name: string) => decoded(name).trim().replaceAll(' ', '-').toLowerCase();

/** What an address says of its widget, without the page that the widget belongs to. */
export function titleInLink(name = '') {
  const [first = '', ...others] = decoded(name).split('-');
  return (['home', 'listing'].includes(first) ? others : [first, ...others]).join(' ');
}

const RECOMMENDED = plainName(diagnostics.homepagePastOrderRecommendations);

export const isRecommended = (name?: string) => plainName(name) === RECOMMENDED;
export const isAboutRecommended = (name: string) => plainName(name).includes(RECOMMENDED);
