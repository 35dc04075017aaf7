// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VaccinationHelpIcon = icon({ size: 'sm' }, { source: require('./vaccination_help_icon.webp') });
