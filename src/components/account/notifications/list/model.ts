import { calendarRead, isTodaysDate, getFormattedDaySubscript } from '@/helpers/dates';

/** A message as the notifications service delivered it; only `isActive` is the application's own. */
export type NotificationEntry = {
  _id?: string;
  /** Spelt as the service spells it. */
  notificatio_details?: { id?: string; push_notification_content?: string } | null;
  event_time?: string;
  /** Not read yet. */
  isActive?: boolean;
};

export type NotificationRow = {
  title: string;
  message: string;
  time: string;
  action: string;
  /** The screen that the link names. */
  type: string;
  link: string;
};

const actions = new Map([
  ['Consult', 'CONSULT'],
  ['Medicine', 'MEDICINE'],
  ['Test', 'TESTS'],
  ['Speciality', 'SPECIALITY'],
  ['Doctor', 'DOCTOR DETAILS'],
  ['DoctorSearch', 'DOCTOR SEARCH'],
  ['ConsultHomeScreen', 'DOCTOR SEARCH'],
  ['MedicineSearch', 'MEDICINE SEARCH'],
  ['MedicineDetail', 'MEDICINE DETAILS'],
]);

const APP_SCHEME = 'vudovuderovozi://';
const IN_BROWSER = 'w://p/open_url_in_browser/';

/** An entry as a row of the list; undefined for one that leads nowhere or cannot be read. */
export function rowOf({ notificatio_details, event_time }: NotificationEntry): NotificationRow | undefined {
  try {
    const { title, message, cta } = JSON.parse(notificatio_details?.push_notification_content ?? '') as {
      title?: string;
      message?: string;
      cta: { actionLink: string };
    };
    const decoded = decodeURIComponent(cta.actionLink);
    const type = decoded.replace(APP_SCHEME, '').replace(IN_BROWSER, '').split('?')[0]!;
    const action = actions.get(type);
    if (!action) return undefined;
    return {
      title: title ?? '',
      message: message ?? '',
      time: timeText(event_time),
      action: `GO TO ${action}`,
      type,
      link: linkOf(cta.actionLink, decoded),
    };
  } catch {
    return undefined;
  }
}

/** The link without the service's prefix, and decoded where its scheme was encoded: the router reads neither. */
const linkOf = (link: string, decoded: string) =>
  (link.includes('://') ? link : decoded).replace(IN_BROWSER, '');

/** Empty where the entry does not tell when it was sent. */
export function timeText(instant?: string) {
  const sent = calendarRead(instant || null);
  if (!sent.isValid()) return '';
  const day = sent.date();
  return isTodaysDate(instant)
    ? sent.format('[Today,] h:mm A')
    : `${day}${getFormattedDaySubscript(day)}${sent.format(' MMMM \nhh:mm A')}`;
}

/** The rows of the list, each with the entry's index and whether it was read. */
export const rowsOf = (entries: readonly NotificationEntry[]) =>
  entries.flatMap((entry, at) => {
    const row = rowOf(entry);
    return row ? [{ ...row, at, isUnread: entry.isActive === true }] : [];
  });

export const unreadIn = (entries: readonly NotificationEntry[]) =>
  entries.filter(({ isActive }) => isActive === true).length;

export const withRead = (entries: readonly NotificationEntry[], at: number) =>
  entries.map((entry, index) => (index === at ? { ...entry, isActive: false } : entry));
