/*
 * Shows AskVelora with home as its screen name.
 */
import { AskVelora } from '@/components/shared/homePages/doctors/AskVelora';
import { HOME_SOURCE } from '@/components/shared/homePages/types';

export const SymptomChecker = () => <AskVelora screenName={HOME_SOURCE} isHideFromConfig />;
