import { lazy } from 'react';
import { AppRoutes } from '@/common/routes';
import type { ScreenEntry } from '@/common/screenEntry';

export const accountRoutes: ScreenEntry[] = [
  {
    name: AppRoutes.Login,
    component: lazy(() => import('./login/Login').then((module) => ({ default: module.Login }))),
  },
  {
    name: AppRoutes.OTPVerification,
    component: lazy(() =>
      import('./otp/OTPVerification').then((module) => ({ default: module.OTPVerification })),
    ),
  },
  {
    name: AppRoutes.SignUp,
    component: lazy(() => import('./profiles/signUp/SignUp').then((module) => ({ default: module.SignUp }))),
  },
  {
    name: AppRoutes.MultiSignup,
    component: lazy(() =>
      import('./profiles/multiSignup/MultiSignup').then((module) => ({ default: module.MultiSignup })),
    ),
  },
  {
    name: AppRoutes.EditProfile,
    component: lazy(() =>
      import('./profiles/editProfile/EditProfile').then((module) => ({ default: module.EditProfile })),
    ),
  },
  {
    name: AppRoutes.MyAccount,
    component: lazy(() => import('./menu/MyAccount').then((module) => ({ default: module.MyAccount }))),
  },
  {
    name: AppRoutes.ManageProfile,
    component: lazy(() =>
      import('./family/ManageProfile').then((module) => ({ default: module.ManageProfile })),
    ),
  },
  {
    name: AppRoutes.LinkUHID,
    component: lazy(() =>
      import('./hospitalIds/link/LinkUHID').then((module) => ({ default: module.LinkUHID })),
    ),
  },
  {
    name: AppRoutes.ReadMoreLinkUHID,
    component: lazy(() =>
      import('./hospitalIds/readMore/ReadMoreLinkUHID').then((module) => ({
        default: module.ReadMoreLinkUHID,
      })),
    ),
  },
  {
    name: AppRoutes.NotificationScreen,
    component: lazy(() =>
      import('./notifications/list/NotificationScreen').then((module) => ({
        default: module.NotificationScreen,
      })),
    ),
  },
  {
    name: AppRoutes.NotificationSettings,
    component: lazy(() =>
      import('./notifications/settings/NotificationSettings').then((module) => ({
        default: module.NotificationSettings,
      })),
    ),
  },
  {
    name: AppRoutes.AddressBook,
    component: lazy(() =>
      import('./addresses/addressBook/AddressBook').then((module) => ({ default: module.AddressBook })),
    ),
  },
  {
    name: AppRoutes.AddAddressNew,
    component: lazy(() =>
      import('./addresses/addAddressNew/AddAddressNew').then((module) => ({ default: module.AddAddressNew })),
    ),
  },
  {
    name: AppRoutes.LocationSearch,
    component: lazy(() =>
      import('./addresses/locationSearch/LocationSearch').then((module) => ({
        default: module.LocationSearch,
      })),
    ),
  },
  {
    name: AppRoutes.EditAddress,
    component: lazy(() =>
      import('./addresses/editAddress/EditAddress').then((module) => ({ default: module.EditAddress })),
    ),
  },
];
