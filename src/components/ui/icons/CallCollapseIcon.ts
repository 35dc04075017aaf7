// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CallCollapseIcon = icon(
  { style: { width: 40, height: 40, borderRadius: 20 } },
  { source: require('./call_collapse_icon.webp'), resizeMode: 'contain' },
);
