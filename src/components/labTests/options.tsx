/*
 * Holds two fixed lists for the lab-test pages, one of choices with icon and title, the other of
 * logos. The elements are built once, when the module loads, and are shared wherever the lists are
 * drawn, so they cannot depend on props or state.
 */
import { colors } from '@/components/ui/colors';
import { ANIABIcon } from '@/components/ui/icons/ANIABIcon';
import { CAPIcon } from '@/components/ui/icons/CAPIcon';
import { CameraIcon } from '@/components/ui/icons/CameraIcon';
import { GalleryIcon } from '@/components/ui/icons/GalleryIcon';
import { NABLIcon } from '@/components/ui/icons/NABLIcon';
import { PrescriptionIcon } from '@/components/ui/icons/PrescriptionIcon';
import { UKASIcon } from '@/components/ui/icons/UKASIcon';
import { diagnosticUploadPrescriptionOptions } from '@/config/strings/labTestPrescriptions';

const optionIcon = { width: 18, height: 18, tintColor: colors.TEAL_BLUE };
/**
 * A box rather than an exact size: with contain, a logo is scaled to fit whole and undistorted, so
 * a square one would be drawn 40 by 40.
 */
const logo = { width: 45, height: 40 };

/** The ways to add a prescription to a lab-test order. */
export const prescriptionOptionArray = [
  { icon: <GalleryIcon style={optionIcon} />, title: diagnosticUploadPrescriptionOptions.fromGallery },
  { icon: <CameraIcon style={optionIcon} />, title: diagnosticUploadPrescriptionOptions.takePhoto },
  {
    icon: <PrescriptionIcon style={optionIcon} />,
    title: diagnosticUploadPrescriptionOptions.fromPrescription,
  },
];

/** Who certified the laboratories. */
export const DIAGNOSTICS_CERTIFICATE_IMAGE_ARRAY = [
  <CAPIcon key="CAP" style={logo} resizeMode="contain" />,
  <NABLIcon key="NABL" style={logo} resizeMode="contain" />,
  <UKASIcon key="UKAS" style={logo} resizeMode="contain" />,
  <ANIABIcon key="ANIAB" style={logo} resizeMode="contain" />,
];
