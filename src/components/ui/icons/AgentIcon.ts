// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AgentIcon = icon({}, { source: require('./agent_icon.webp') });
