/*
 * Declares which params each account screen takes, and ties the screens to their loading. One
 * table serves both ends: its type goes into the app-wide `RouteParams`, and its value goes to
 * `screensOf` together with a lazy import.
 */
import { AppRoutes } from '@/common/routes';
import { screensOf, takes, type Declared } from '@/common/screenEntry';
import type { EditAddressParams } from '@/components/shared/addresses/form/model';
import type { AddAddressParams } from '@/components/shared/addresses/map/model';
import type { LocationSearchParams } from '@/components/shared/addresses/search/LocationSearch';
import type { EditProfileParams } from '@/components/shared/people/editProfileParams';
import type { LinkUHIDParams } from './hospitalIds/link/model';
import type { OrdersAndTxnOptionsParams } from './menu/orders/OrdersAndTxnOptions';
import type { MenuParams } from './menu/orders/params';
import type { CodeRequest } from './otp/useOtpVerification';
import type { SignUpParams } from './profiles/signUp/useSignUp';
import type { SignInParams } from './signIn/useSignIn';

/**
 * Where the type includes undefined, the screen must cope with being opened without params.
 * `CodeRequest` stands without it, so opening the code screen calls for params.
 */
export const routes = {
  [AppRoutes.Login]: takes<Partial<SignInParams> | undefined>(),
  [AppRoutes.OTPVerification]: takes<CodeRequest>(),
  [AppRoutes.SignUp]: takes<SignUpParams | undefined>(),
  [AppRoutes.MultiSignup]: takes(),
  [AppRoutes.EditProfile]: takes<EditProfileParams | undefined>(),
  [AppRoutes.MyAccount]: takes(),
  [AppRoutes.ManageProfile]: takes(),
  [AppRoutes.LinkUHID]: takes<LinkUHIDParams | undefined>(),
  [AppRoutes.ReadMoreLinkUHID]: takes(),
  [AppRoutes.NotificationScreen]: takes(),
  [AppRoutes.NotificationSettings]: takes(),
  [AppRoutes.AddressBook]: takes<{ refetch?: boolean } | undefined>(),
  [AppRoutes.AddAddressNew]: takes<AddAddressParams | undefined>(),
  [AppRoutes.LocationSearch]: takes<LocationSearchParams | undefined>(),
  [AppRoutes.EditAddress]: takes<EditAddressParams | undefined>(),
  [AppRoutes.TxnsandPayments]: takes<MenuParams | undefined>(),
  [AppRoutes.OrdersAndTxnOptions]: takes<OrdersAndTxnOptionsParams>(),
};

/**
 * Interfaces of the same name merge, so this adds the account routes to `RouteParams` without an
 * edit to the navigation module.
 */
declare module '@/common/navigation' {
  interface RouteParams extends Declared<typeof routes> {}
}

/**
 * The import sits in a function, so the table of screens is not loaded until that function is
 * called.
 */
export const accountRoutes = screensOf(routes, () => import('./screens'));
