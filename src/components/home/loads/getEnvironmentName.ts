import { AppConfig } from '@/config/AppConfig';

/** The environments of a build that the health programmes know by name. */
const known = ['DEV', 'QA', 'VAPT', 'PROD', 'DEVReplica', 'QA5'];

/** This build's environment as the health programmes name it; empty where they do not know it. */
export const getEnvironmentName = () => (known.includes(AppConfig.APP_ENV) ? AppConfig.APP_ENV : '');
