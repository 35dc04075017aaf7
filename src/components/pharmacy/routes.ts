import { AppRoutes } from '@/common/routes';
import { screensOf } from '@/common/screenEntry';

export const names = [
  AppRoutes.Medicine,
  AppRoutes.ViewCouponsList,
  AppRoutes.MedicineListing,
  AppRoutes.MedicineSearchListing,
  AppRoutes.MedicineSearch,
  AppRoutes.MedicineBuyAgain,
  AppRoutes.MedicineCartPrescription,
  AppRoutes.ChennaiNonCartOrderForm,
  AppRoutes.ProductDetailPage,
  AppRoutes.ReturnMedicineOrder,
  AppRoutes.ReturnRefundPreference,
  AppRoutes.ReviewReturnOrder,
  AppRoutes.ReturnMedicineOrderDetails,
  AppRoutes.PharmacyCart,
  AppRoutes.ReviewPharmacyCart,
  AppRoutes.PharmacyCartUploadPrescription,
  AppRoutes.MyOrdersScreen,
  AppRoutes.YourOrdersScene,
  AppRoutes.OrderDetailsScene,
  AppRoutes.AddNewAddressPharmacy,
  AppRoutes.EditAddressPharmacy,
  AppRoutes.LocationSearchPharmacy,
  AppRoutes.UploadPrescriptionMain,
  AppRoutes.UploadPrescriptionList,
  AppRoutes.UploadPrescription,
  AppRoutes.UploadPrescriptionNext,
  AppRoutes.SelectDeliveryAddress,
  AppRoutes.SamplePrescription,
  AppRoutes.PrescriptionOrderSummary,
  AppRoutes.OrderModifiedScreen,
  AppRoutes.ShopByBrand,
  AppRoutes.BrandPages,
] as const;

export const pharmacyRoutes = screensOf(names, () => import('./screens'));
