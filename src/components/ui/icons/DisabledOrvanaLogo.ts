// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DisabledOrvanaLogo = icon(
  { size: 'sm', resizeMode: 'contain' },
  { source: require('./disabled_orvana_logo.webp') },
);
