// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MedicinesHelpIcon = icon({ size: 'sm' }, { source: require('./medicines_help_icon.webp') });
