/** The outside services, as the local back end answers them under /services. */
export { callService, serviceAddress, ServiceError } from './call';
export { report, type Report } from './reports';
