/*
 * Gathers the resolvers of the lab tests, and the route of the visit, into one `Domain` for the
 * server to mount. The operations themselves live in the imported modules; what is decided here is
 * the name and the kind under which each can be reached. Two modules are imported only for what
 * they do on loading: history.ts registers the orders of new members with `beginWith`, and without
 * its import they would start with none. Such an import looks unused but must stay.
 */
import type { Domain } from '../core/domain.ts';
import {
  createRefundForSampleRejected,
  diagnosticExotelCalling,
  getOrderPhleboDetailsBulk,
  saveDiagnosticCSATRating,
  savePhleboFeedback,
  updatePassportDetails,
} from './afterCare.ts';
import { saveDiagnosticBookHCOrderv2 } from './booking.ts';
import {
  cancelDiagnosticOrdersv2,
  rescheduleDiagnosticsOrderv2,
  switchDiagnosticOrderPatientID,
  validateReorderFlow,
} from './changes.ts';
import './history.ts';
import { saveModifyDiagnosticOrder, wrapperProcessDiagnosticHCOrderCOD } from './modification.ts';
import {
  getDiagnosticClosedOrdersList,
  getDiagnosticOpenOrdersList,
  getDiagnosticOrderDetails,
  getDiagnosticOrderDetailsByDisplayID,
  getDiagnosticOrdersListByMobile,
  getDiagnosticOrdersListByParentOrderID,
} from './orderQueries.ts';
import { getPatientLatestPrescriptions } from './prescriptions.ts';
import {
  getDiagnosticItemRecommendations,
  getDiagnosticItemRecommendationsByPastOrders,
  getDiagnosticPackageRecommendations,
  getDiagnosticPackageRecommendationsBulk,
  getRecentlyOrderedItemDetails,
} from './recommendations.ts';
import './reportNews.ts';
import { findDiagnostics, searchDiagnosticItem } from './search.ts';
import {
  findDiagnosticSettings,
  getConfigurableReportTAT,
  getCustomizedSlotsv2,
  getDiagnosticPaymentSettings,
  getDiagnosticServiceability,
  getPhleboCharges,
  getUpcomingSlotInfo,
} from './serviceability.ts';
import { getHCOrderFormattedTrackingHistory, getTATStatusForDiagnosticOrder } from './tracking.ts';
import { visitRoute } from './visit.ts';

/**
 * The keys are the field names that the GraphQL documents ask for, so renaming an imported
 * function must not change its key. `findDiagnostics` answers under two names. A field is found
 * only under its own kind of operation: `getDiagnosticItemRecommendations` is a mutation despite
 * its name, and moving it to `Query` would break the documents that call it.
 */
export const labTests: Domain = {
  name: 'labTests',
  Query: {
    searchDiagnosticItem,
    findDiagnosticsByItemIDsAndCityID: findDiagnostics,
    findDiagnosticsWidgetsPricing: findDiagnostics,
    getDiagnosticPackageRecommendations,
    getDiagnosticPackageRecommendationsBulk,
    getDiagnosticItemRecommendationsByPastOrders,
    getRecentlyOrderedItemDetails,
    getDiagnosticOpenOrdersList,
    getDiagnosticClosedOrdersList,
    getPatientLatestPrescriptions,
    getDiagnosticServiceability,
    findDiagnosticSettings,
    getCustomizedSlotsv2,
    getUpcomingSlotInfo,
    getPhleboCharges,
    getConfigurableReportTAT,
    getDiagnosticPaymentSettings,
    validateReorderFlow,
    getDiagnosticOrdersListByMobile,
    getDiagnosticOrdersListByParentOrderID,
    getDiagnosticOrderDetails,
    getDiagnosticOrderDetailsByDisplayID,
    getHCOrderFormattedTrackingHistory,
    getTATStatusForDiagnosticOrder,
    getOrderPhleboDetailsBulk,
  },
  Mutation: {
    getDiagnosticItemRecommendations,
    saveDiagnosticBookHCOrderv2,
    saveModifyDiagnosticOrder,
    wrapperProcessDiagnosticHCOrderCOD,
    rescheduleDiagnosticsOrderv2,
    cancelDiagnosticOrdersv2,
    switchDiagnosticOrderPatientID,
    diagnosticExotelCalling,
    saveDiagnosticCSATRating,
    savePhleboFeedback,
    updatePassportDetails,
    createRefundForSampleRejected,
  },
  routes: visitRoute,
};
