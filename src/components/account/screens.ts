/*
 * Maps each account route to a function that loads its component. Nothing is imported until a
 * function is called, so each screen's module can be loaded when it is first needed. The route
 * table is imported as a type only, which avoids a cycle at run time, since that module imports
 * this one lazily.
 */
import { AppRoutes } from '@/common/routes';
import type { Screens } from '@/common/screenEntry';
import type { routes } from './routes';

/**
 * Typed by the route table, so that the two can be checked against each other when a route is
 * added or removed.
 */
export const screens: Screens<typeof routes> = {
  // `import()` resolves to the whole module, so each entry picks the component by its export name.
  [AppRoutes.Login]: async () => (await import('./login/Login')).Login,
  [AppRoutes.OTPVerification]: async () => (await import('./otp/OTPVerification')).OTPVerification,
  [AppRoutes.SignUp]: async () => (await import('./profiles/signUp/SignUp')).SignUp,
  [AppRoutes.MultiSignup]: async () => (await import('./profiles/multiSignup/MultiSignup')).MultiSignup,
  [AppRoutes.EditProfile]: async () => (await import('./profiles/editProfile/EditProfile')).EditProfile,
  [AppRoutes.MyAccount]: async () => (await import('./menu/MyAccount')).MyAccount,
  [AppRoutes.ManageProfile]: async () => (await import('./family/ManageProfile')).ManageProfile,
  [AppRoutes.LinkUHID]: async () => (await import('./hospitalIds/link/LinkUHID')).LinkUHID,
  [AppRoutes.ReadMoreLinkUHID]: async () =>
    (await import('./hospitalIds/readMore/ReadMoreLinkUHID')).ReadMoreLinkUHID,
  [AppRoutes.NotificationScreen]: async () =>
    (await import('./notifications/list/NotificationScreen')).NotificationScreen,
  [AppRoutes.NotificationSettings]: async () =>
    (await import('./notifications/settings/NotificationSettings')).NotificationSettings,
  [AppRoutes.AddressBook]: async () => (await import('./addresses/addressBook/AddressBook')).AddressBook,
  [AppRoutes.AddAddressNew]: async () =>
    (await import('./addresses/addAddressNew/AddAddressNew')).AddAddressNew,
  // The only screen here that comes from the shared components, not from the account folder.
  [AppRoutes.LocationSearch]: async () =>
    (await import('@/components/shared/addresses/search/LocationSearch')).LocationSearch,
  [AppRoutes.EditAddress]: async () => (await import('./addresses/editAddress/EditAddress')).EditAddress,
  [AppRoutes.TxnsandPayments]: async () => (await import('./menu/orders/TxnsandPayments')).TxnsandPayments,
  [AppRoutes.OrdersAndTxnOptions]: async () =>
    (await import('./menu/orders/OrdersAndTxnOptions')).OrdersAndTxnOptions,
};
