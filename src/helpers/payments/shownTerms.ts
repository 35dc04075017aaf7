import { changedSinceShown } from '@/config/strings/payments';

/**
 * What a page says of something before it is bought, under the names that the user reads. Of a list, such as files,
 * the user is told the length.
 */
export type Terms = Readonly<Record<string, string | readonly string[] | undefined>>;

const isSame = (one: Terms[string], other: Terms[string]) => String(one) === String(other);

const wordsFor = (term: Terms[string]) => (typeof term === 'object' ? String(term.length) : term) || 'none';

/**
 * To be asked before anything is bought, with what the page showed and what the back end says by now: tells the user
 * what is different. Nothing comes where all is as it was.
 */
export function whatChanged(shown: Terms, now: Terms) {
  const changes = Object.keys({ ...shown, ...now })
    .filter((name) => !isSame(shown[name], now[name]))
    .map((name) => `${name}: ${wordsFor(now[name])}`);
  return changes.length ? changedSinceShown(changes) : undefined;
}
