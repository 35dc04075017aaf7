import type { LinkTarget } from '@/helpers/ports';

/** Opens the screen that a route word of a link means, with what the screen expects. */
export type Openers = Record<string, (link: LinkTarget) => void | Promise<void>>;

export const DEEPLINK = 'deeplink';

export const isFromDeal = ({ movedFrom }: LinkTarget) => movedFrom === 'Deal';

export const readsAsNumber = (text = '') => text.trim() !== '' && !Number.isNaN(Number(text));

/** The words of an identifier, joined by "+" or by blanks. */
export function linkWords(id = '') {
  const words = decodeURIComponent(id).split('+');
  return words.length > 1 ? words : id.split('%20');
}
