import * as aboutPagesTexts from '@/config/strings/aboutPages';
import * as appointmentsTexts from '@/config/strings/appointments';
import * as bankMembershipTexts from '@/config/strings/bankMembership';
import * as callPermissionsTexts from '@/config/strings/callPermissions';
import * as codesTexts from '@/config/strings/codes';
import * as commonTexts from '@/config/strings/common';
import * as consultPackagesTexts from '@/config/strings/consultPackages';
import * as consultRoomTexts from '@/config/strings/consultRoom';
import * as consultationTexts from '@/config/strings/consultations';
import * as diagnosticsTexts from '@/config/strings/labTests';
import * as diagnosticsCartTexts from '@/config/strings/labTestCart';
import * as diagnosticsOrdersTexts from '@/config/strings/labTestOrders';
import * as diagnosticsPrescriptionTexts from '@/config/strings/labTestPrescriptions';
import * as generalTexts from '@/config/strings/general';
import * as glucoseTexts from '@/config/strings/glucose';
import * as healthRecordsTexts from '@/config/strings/records';
import * as helpTexts from '@/config/strings/help';
import * as homeTexts from '@/config/strings/home';
import * as locationTexts from '@/config/strings/location';
import * as loginTexts from '@/config/strings/login';
import * as membershipTexts from '@/config/strings/membership';
import * as paymentsTexts from '@/config/strings/payments';
import * as pharmacyTexts from '@/config/strings/pharmacy';
import * as pharmacyOrdersTexts from '@/config/strings/pharmacyOrders';
import * as referAndEarnTexts from '@/config/strings/referAndEarn';
import { refAndEarn } from '@/config/strings/referral';
import * as returnsTexts from '@/config/strings/returns';
import * as screenNamesTexts from '@/config/strings/screenNames';
import * as signUpTexts from '@/config/strings/signUp';
import * as symptomCheckerTexts from '@/config/strings/symptomChecker';
import * as vaccinationTexts from '@/config/strings/vaccination';
import * as vouchersTexts from '@/config/strings/vouchers';

/**
 * Every text of the application in one table, group by group. It loads all of them: a screen imports the file
 * of its own feature instead.
 */
export const AppStrings = {
  ...generalTexts.general,
  ...aboutPagesTexts,
  ...appointmentsTexts,
  ...bankMembershipTexts,
  ...callPermissionsTexts,
  ...codesTexts,
  ...commonTexts,
  ...consultPackagesTexts,
  ...consultRoomTexts,
  ...consultationTexts,
  ...diagnosticsTexts,
  ...diagnosticsCartTexts,
  ...diagnosticsOrdersTexts,
  ...diagnosticsPrescriptionTexts,
  ...glucoseTexts,
  ...healthRecordsTexts,
  ...helpTexts,
  ...homeTexts,
  ...locationTexts,
  ...loginTexts,
  ...membershipTexts,
  ...paymentsTexts,
  ...pharmacyTexts,
  ...pharmacyOrdersTexts,
  ...referAndEarnTexts,
  refAndEarn,
  ...returnsTexts,
  ...screenNamesTexts,
  ...signUpTexts,
  ...symptomCheckerTexts,
  ...vaccinationTexts,
  ...vouchersTexts,
};
