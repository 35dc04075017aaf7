// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CallConnectIcon = icon({}, { source: require('./call_connect_icon.webp') });
