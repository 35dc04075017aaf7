// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BotIcon = icon({}, { source: require('./bot_icon.webp') });
