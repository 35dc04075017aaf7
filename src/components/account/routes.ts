import { AppRoutes } from '@/common/routes';
import { screensOf } from '@/common/screenEntry';

export const names = [
  AppRoutes.Login,
  AppRoutes.OTPVerification,
  AppRoutes.SignUp,
  AppRoutes.MultiSignup,
  AppRoutes.EditProfile,
  AppRoutes.MyAccount,
  AppRoutes.ManageProfile,
  AppRoutes.LinkUHID,
  AppRoutes.ReadMoreLinkUHID,
  AppRoutes.NotificationScreen,
  AppRoutes.NotificationSettings,
  AppRoutes.AddressBook,
  AppRoutes.AddAddressNew,
  AppRoutes.LocationSearch,
  AppRoutes.EditAddress,
  AppRoutes.TxnsandPayments,
  AppRoutes.OrdersAndTxnOptions,
] as const;

export const accountRoutes = screensOf(names, () => import('./screens'));
