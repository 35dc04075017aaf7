// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ExternalMeetingVideoCall = icon(
  { size: 'sm' },
  { source: require('./external_meeting_video_call.webp') },
);
