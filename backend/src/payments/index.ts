/*
 * Gathers the payment resolvers and HTTP routes from their modules into one `Domain` object.
 * Queries and mutations are listed under the names of their fields, and `routes` is a function
 * that hands a given app to five registering functions. There is no payment logic here, so a new
 * resolver has to be listed in this object before the domain offers it.
 */
import type { Domain } from '../core/domain.ts';
import { GetAllGroupBannersOfUser } from './banners.ts';
import { brandPictures } from './brandPictures.ts';
import { consultPaymentPage } from './consultPaymentPage.ts';
import { couponRoutes } from './couponRoutes.ts';
import { generateUniqueCustomerId, getCustomer } from './customers.ts';
import { consultOrders, pharmacyOrders } from './history.ts';
import {
  createWallet,
  deleteCardFromLockerV2,
  delinkUserWalletV2,
  getSavedCardList,
  linkUserWallet,
  listUserWallets,
  nativeCardOtpEligibility,
  verifyVPA,
} from './instruments.ts';
import { kitRoutes } from './kitRoutes.ts';
import { getOneVeloraUser, getOneVeloraUserTransactions } from './loyalty.ts';
import { methodListRoute } from './methodList.ts';
import { getPaymentMethodsV3 } from './methods.ts';
import {
  cardPayment,
  mockTransactionStatus,
  netbankingPayment,
  saveJuspayResponseForAudit,
} from './mockPayments.ts';
import { getOffersList } from './offers.ts';
import { getOrderInternal, pharmaPaymentStatusV2 } from './orderRecord.ts';
import {
  cancelPaymentOrder,
  createAndUpdateOrder,
  createOrderInternal,
  getTimeoutByPaymentOrderId,
  initiateDiagonsticHCOrderPaymentv2,
  oneClickPayment,
  updateOrder,
} from './orderUpdates.ts';
import { getPersonalizedOffers } from './personalOffers.ts';
import { voucherDetails } from './vouchers.ts';

/**
 * Shorthand entries take the function's name as the field's name, so renaming a resolver renames
 * the field too. Two fields, `createOrderV2` and `updateOrderDetails`, share `updateOrder`, and a
 * change to it reaches both.
 */
export const payments: Domain = {
  name: 'payments',
  Query: {
    getOrderInternal,
    getPaymentMethodsV3,
    getOffersList,
    getTimeoutByPaymentOrderId,
    pharmaPaymentStatusV2,
    getCustomer,
    getSavedCardList,
    nativeCardOtpEligibility,
    listUserWallets,
    voucherDetails,
    consultOrders,
    pharmacyOrders,
    getOneVeloraUser,
    getOneVeloraUserTransactions,
    GetAllGroupBannersOfUser,
    getPersonalizedOffers,
  },
  Mutation: {
    createOrderInternal,
    createOrderV2: updateOrder,
    updateOrderDetails: updateOrder,
    createAndUpdateOrder,
    cancelPaymentOrder,
    initiateDiagonsticHCOrderPaymentv2,
    oneClickPayment,
    generateUniqueCustomerId,
    saveJuspayResponseForAudit,
    deleteCardFromLockerV2,
    createWallet,
    linkUserWallet,
    delinkUserWalletV2,
    verifyVPA,
    cardPayment,
    netbankingPayment,
    mockTransactionStatus,
  },
  // These calls run when an app is handed in, not on import, and in the order written.
  routes: (app) => {
    couponRoutes(app);
    kitRoutes(app);
    methodListRoute(app);
    consultPaymentPage(app);
    brandPictures(app);
  },
};
