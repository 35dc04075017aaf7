/** The outside services, as the local back end answers them under /services. */
export { callService, post, serviceAddress, ServiceError } from './call';
export { flushReports, report, type Report } from './reports';
