// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VeloraWelvioIcon = icon(
  { style: { width: 24, height: 24 } },
  { source: require('./velora_welvio_icon.webp'), resizeMode: 'contain' },
);
