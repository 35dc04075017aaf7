/*
 * Picks the picture for a kind of booking and tints it: yellow on an outlined button, white
 * otherwise.
 */
import { HospitalVisit } from '@/components/ui/icons/HospitalVisit';
import { RequestAppointment } from '@/components/ui/icons/RequestAppointment';
import { VideoConsult } from '@/components/ui/icons/VideoConsult';
import { colors } from '@/components/ui/theme';

/**
 * The keys double as the type of the icon prop, so a picture added here is accepted by the
 * component at once.
 */
const icons = { video: VideoConsult, hospital: HospitalVisit, request: RequestAppointment };

type BookingIconProps = { icon: keyof typeof icons; isOutlined?: boolean };

/** What a booking button books, in the colour of the button's words. */
export function BookingIcon({ icon, isOutlined }: BookingIconProps) {
  const Icon = icons[icon];
  return <Icon style={{ width: 18, height: 18, tintColor: isOutlined ? colors.APP_YELLOW : colors.WHITE }} />;
}
