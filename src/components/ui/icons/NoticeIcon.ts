// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const NoticeIcon = icon(
  { style: { width: 14, height: 14 } },
  { source: require('./notice_icon.webp') },
);
