import { AppConfig } from '@/config/AppConfig';

/** The back ends that the health programmes know by name. */
const known = ['DEV', 'QA', 'VAPT', 'PROD', 'DEVReplica', 'QA5'];

/** How a health programme calls the back end that this build talks to; empty for one that it does not know. */
export const getEnvironmentName = () => (known.includes(AppConfig.APP_ENV) ? AppConfig.APP_ENV : '');
