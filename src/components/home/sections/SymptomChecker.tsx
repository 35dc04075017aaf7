import { AskVelora } from '@/components/consultations/home/AskVelora';
import { HOME_SOURCE } from '../types';

export const SymptomChecker = () => <AskVelora screenName={HOME_SOURCE} isHideFromConfig />;
