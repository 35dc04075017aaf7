export { DiagnosticHomepageViewedEvent as postDiagnosticHomepageViewed } from '@/helpers/analytics/landingPages';
