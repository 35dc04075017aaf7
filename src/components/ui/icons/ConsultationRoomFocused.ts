// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ConsultationRoomFocused = icon(
  { size: 'sm', iconName: 'consultationRoomFocusedIcon' },
  { source: require('./tabBarIcons/consultation_room_focused.webp') },
);
