import type { Destination } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { dateFormatter } from '@/helpers/dates';

/** Something that waits for the user, like a consultation that begins soon. */
export type Nudge = {
  id?: string | null;
  title?: string | null;
  subtitle_1?: string | null;
  subtitle_2?: string | null;
  buttonTitle?: string | null;
  deeplink?: string | null;
};

/** A moment comes as such, and is written by the clock of the phone. */
const written = (text?: string | null) =>
  /^\d{4}-\d{2}-\d{2}T/.test(text ?? '') ? dateFormatter(text) : (text ?? '');

export const subtitleOf = ({ subtitle_1, subtitle_2 }: Nudge) =>
  [subtitle_1, subtitle_2].map(written).filter(Boolean).join(' · ');

/** A long line is drawn smaller. */
export function sizeForLength(text: string, size: number) {
  if (text.length > 60) return size - 9;
  if (text.length > 50) return size - 6;
  return text.length > 40 ? size - 3 : size;
}

const SCHEME = 'vudovuderovozi://';
export const isOwnLink = (link: string) => link.startsWith(SCHEME);

const appointment = (id: string | undefined, type: string, isChat?: boolean): Destination => ({
  name: AppRoutes.Consult,
  params: {
    [isChat ? 'redirectToChatRoom' : 'redirectToApmntDetail']: true,
    redirectedAptmntId: id,
    redirectAppointmentType: type,
  },
});
const doctor = (doctorId?: string): Destination => ({ name: AppRoutes.DoctorDetails, params: { doctorId } });

const routes: Record<string, ((value?: string) => Destination) | undefined> = {
  chatroomredirect: (id) => appointment(id, 'ONLINE', true),
  appointmentdetail: (id) => appointment(id, 'ONLINE'),
  appointmentdetailphysical: (id) => appointment(id, 'PHYSICAL'),
  rebookonlineconsult: doctor,
  rebookphysicalconsult: doctor,
  doctor,
};

/** The screen that a nudge's link names directly. */
export function routeOf(link: string): Destination | undefined {
  if (!isOwnLink(link)) return undefined;
  const [path = '', value] = link.slice(SCHEME.length).split('?');
  return routes[path]?.(value);
}
