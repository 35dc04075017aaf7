export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

type Moment = Date | number | string;

const dayAndMonth = (at: Moment) => {
  const date = new Date(at);
  const month = date.toLocaleDateString('en-US', { month: 'short' });
  return `${String(date.getDate()).padStart(2, '0')} ${month}`;
};

/** How days and times are written for people, here as in the application: "05 Jan 2027". */
export const dayText = (at: Moment) => `${dayAndMonth(at)} ${new Date(at).getFullYear()}`;

const clock = (hour: 'numeric' | '2-digit') => (at: Moment) =>
  new Date(at).toLocaleTimeString('en-US', { hour, minute: '2-digit' });
/** "7:30 AM". */
export const timeText = clock('numeric');
/** "07:30 AM", which names a slot of a lab. */
export const slotName = clock('2-digit');

const weekdayText = (at: Moment) => new Date(at).toLocaleDateString('en-US', { weekday: 'short' });

/** Without the year, for moments that are near: "Tue, 05 Jan, 7:30 AM". */
export const soonText = (at: Moment) => `${weekdayText(at)}, ${dayAndMonth(at)}, ${timeText(at)}`;
