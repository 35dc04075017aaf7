// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const NotifySymbolGreen = icon(
  { size: 'sm_l', iconName: 'notifySymbolGreenIcon' },
  { source: require('./notify_symbol_green.webp') },
);
