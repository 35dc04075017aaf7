// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BotIconBlue = icon({ size: 'sm' }, { source: require('./bot_icon_blue.webp') });
