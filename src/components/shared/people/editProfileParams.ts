import type { Patient } from '@/providers/appCommonValues';

export type EditProfileParams = {
  isEdit?: boolean;
  /** Corrects the patient of a placed lab-test order by way of a new profile. */
  isModify?: boolean;
  profileData?: Patient;
  mobileNumber?: string;
  screenName?: string;
  onNewProfileAdded?: (record: { added: true; id: string; profileData: Patient }) => void;
  goBackCallback?: (profile: Patient) => void;
  onPressBackButton?: () => void;
  addingFirstMember?: boolean;
  movedFrom?: string;
  skuGenderName?: string;
  isRtpcr?: boolean;
  displayId?: string | number | null;
  source?: string;
  type?: string;
  isForVaccination?: boolean;
  facilityId?: string;
};
