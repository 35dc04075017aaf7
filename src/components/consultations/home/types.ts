import type { Maybe } from '@/common/maybe';
import type { TopSpeciality } from '../doctors/search/model';
import type { CONSULT_DISPLAY_TYPE, CONSULT_HOME_ACTION_TYPE } from '@/config/tables/consultHome';

type Symptom = { title?: Maybe<string>; image?: Maybe<string> };
export type BannerImage = { type?: Maybe<string>; value?: Maybe<string>; image_url?: Maybe<string> };

type Metadata = {
  specialities?: Maybe<TopSpeciality[]>;
  hospitals?: Maybe<{ hospital_id: string }[]>;
  symptoms?: Maybe<Symptom[]>;
  section_description?: Maybe<string>;
  button_title?: Maybe<string>;
  banner_images?: Maybe<BannerImage[]>;
};

/** A part of the page, as the operator has set it up. */
export type Section = {
  section_title?: Maybe<string>;
  section_type?: Maybe<string>;
  display_type?: Maybe<keyof typeof CONSULT_DISPLAY_TYPE | (string & {})>;
  /** -1 shows all, 0 hides the section. */
  max_count?: Maybe<number>;
  metadata?: Maybe<Metadata>;
};

export type Tab = { tab_title?: Maybe<string>; tab_type?: Maybe<string>; sections?: Maybe<Section[]> };

export type Action = (typeof CONSULT_HOME_ACTION_TYPE)[keyof typeof CONSULT_HOME_ACTION_TYPE];

/** The attributes about a tapped item for events; missing when a list was only scrolled. */
export type ItemAttributes = {
  ItemCountWidget?: Maybe<number>;
  ItemRank?: number;
  ItemTitle?: Maybe<string>;
  ItemID?: Maybe<string | number>;
};

export type OnItemClick = (item: ItemAttributes, action: Action) => void;

/** The props of every section with a list of items. */
export type SectionCardProps<Item> = {
  data: readonly Item[];
  maxCount?: Maybe<number>;
  onItemClick?: OnItemClick;
};

/** The parameters of the page. */
export type ConsultHomeParams = {
  searchText?: string;
  autoFocusSearch?: boolean;
  consultTypeCta?: string;
  isOnlineConsultMode?: boolean;
  isDeeplink?: boolean;
  isFromDeeplink?: boolean;
  isVideoConsultTabSelected?: boolean;
  isHospitalTabSelected?: boolean;
  isFreeConsult?: boolean;
  isPhysicalConsultBooked?: boolean;
  /** To be paid at the hospital; for members this may be less than the doctor's fee. */
  toPay?: number;
  appointmentData?: BookedAppointment;
  doctorName?: string;
};

export type BookedAppointment = {
  id: string;
  patientId?: Maybe<string>;
  appointmentDateTime?: Maybe<string>;
  isDelayExpected?: Maybe<boolean>;
  doctorInfo?: Maybe<{
    displayName?: Maybe<string>;
    physicalConsultationFees?: Maybe<number | string>;
    doctorHospital?: Maybe<readonly Maybe<{ facility?: Maybe<{ name?: Maybe<string> }> }>[]>;
  }>;
};
