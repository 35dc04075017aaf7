// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ShareYellowDocIcon = icon({}, { source: require('./share_yellow_doc_icon.webp') });
