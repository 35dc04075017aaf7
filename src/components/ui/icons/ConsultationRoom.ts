// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ConsultationRoom = icon(
  { size: 'sm' },
  { source: require('./tabBarIcons/consultation_room.webp') },
);
