import { calendarRead, showDate, type Instant } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import { safeName } from '@/helpers/files';

type Text = string | null | undefined;

export type RecordFile = { fileName?: Text; file_Url?: Text };

/** What is read of a record whose files are downloaded. */
export type DownloadedRecord = { id?: Text; uhid?: Text; date?: Instant; fileUrl?: Text };

/** A single file is named by the day of its record; what it was called stands at the end. */
export const nameOfFile = (prefix: string, date: Instant, ending: Text) =>
  safeName(
    `${prefix}${showDate(date ? storedDayRead(date) : calendarRead(), 'DD MM YYYY')}_Velorahub${Date.now()}${ending ?? ''}`,
  );

export const nameOfArchive = (prefix: string, uhid: Text) =>
  safeName(`${prefix}${uhid ?? ''}_${Date.now()}.zip`);
