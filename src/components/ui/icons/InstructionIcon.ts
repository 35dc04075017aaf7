// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const InstructionIcon = icon({ size: 'sm' }, { source: require('./instruction_icon.webp') });
