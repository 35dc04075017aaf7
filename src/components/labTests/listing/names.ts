import { diagnostics } from '@/config/strings/labTests';

function decoded(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    // The text holds a plain percent sign, and is not encoded.
    return text;
  }
}

/** A name in the form in which names of widgets and of addresses are compared. */
export const plainName = (name = '') => decoded(name).trim().replaceAll('-', ' ').toLowerCase();

/** A name in the form by which the content service finds a widget. */
export const slugOf = (name: string) => decoded(name).trim().replaceAll(' ', '-').toLowerCase();

/** What an address says of its widget, without the page that the widget belongs to. */
export function titleInLink(name = '') {
  const [first = '', ...others] = decoded(name).split('-');
  return (['home', 'listing'].includes(first) ? others : [first, ...others]).join(' ');
}

const RECOMMENDED = diagnostics.homepagePastOrderRecommendations.toLowerCase();

export const isRecommended = (title?: string) => title?.toLowerCase() === RECOMMENDED;
export const isAboutRecommended = (name: string) => plainName(name).includes(RECOMMENDED);
