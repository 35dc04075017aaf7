// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WorkflowIcon = icon({ size: 'sm' }, { source: require('./workflow_icon.webp') });
