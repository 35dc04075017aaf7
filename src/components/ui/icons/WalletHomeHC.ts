// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WalletHomeHC = icon(
  { style: { width: 20, height: 20, resizeMode: 'contain' } },
  { source: require('./wallet_home_hc.webp') },
);
