import type { Patient } from '@/providers/appCommonValues';
import { g } from '@/helpers/safeAccess';

/** Whether the number had profiles before, or was registered by this sign-in. */
export type SignInSource = 'Login' | 'Registration';

/** "Lumyx" is a patient whom the hospital knows and who has not yet said who in the family they are. */
export function userTypeOf({ uhid, relation }: Patient): 'New' | 'Repeat' | 'Lumyx' {
  if (!uhid) return 'New';
  return relation ? 'Repeat' : 'Lumyx';
}

/** A link that was opened before sign-in. */
export type ParkedLink = { routeName: string; id?: string; dealId?: string; [more: string]: unknown };

type Destination =
  | { kind: 'home' }
  | { kind: 'consultations' }
  /** A link that the attribution service gave; its stored record holds the parameters. */
  | { kind: 'deferredLink'; link: ParkedLink }
  /** The link that opened the application. */
  | { kind: 'link'; link: ParkedLink };

type ParkedTexts = {
  deferred: string | null;
  routeName: string | null;
  id: string | null;
  dealId: string | null;
};

function linkIn(text: string): ParkedLink | undefined {
  try {
    const link: unknown = JSON.parse(text);
    return typeof g(link, 'routeName') === 'string' ? (link as ParkedLink) : undefined;
  } catch {
    // A text that cannot be read counts as no link.
    return undefined;
  }
}

const opensHome = (routeName: string | null | undefined) => !routeName || routeName === 'ConsultRoom';

/** Where a signed-in user goes, by what was parked before. */
export function destinationOf({ deferred, routeName, id, dealId }: ParkedTexts): Destination {
  if (deferred) {
    const link = linkIn(deferred);
    if (!link || opensHome(link.routeName)) return { kind: 'home' };
    return link.routeName === 'ChatRoom' ? { kind: 'consultations' } : { kind: 'deferredLink', link };
  }
  if (!routeName || opensHome(routeName)) return { kind: 'home' };
  return { kind: 'link', link: { routeName, id: id ?? undefined, dealId: dealId ?? undefined } };
}
