import { createContext, use, useEffect, useRef, type PropsWithChildren, type RefObject } from 'react';
import type { Maybe } from '@/common/maybe';
import { onSignOut } from '@/common/session';
import type { JsonRecord } from './appCommonValues';
import { useSharedState, type SettersOf } from './sharedState';

const nothing = <Type,>(): Type | null => null;
const none = (): JsonRecord[] => [];

type ConsultTab = {
  tab_title?: Maybe<string>;
  tab_type?: Maybe<string>;
  sections?: Maybe<readonly object[]>;
};

const consultValues = {
  // Consult home
  /** The tab that the consult home shows. */
  selectedConsultTab: nothing<ConsultTab>(),
  /** The way to consult that events name: the tab that was pressed last, also where it has no sections to show. */
  newConsultHomeTabTitle: '',
  consultHomeConfigSections: nothing<JsonRecord[]>(),
  consultTypeTabs: none(),
  consultOtherSpecialities: none(),
  newConsultHomeScreenTopSpecialities: none(),
  consultedDoctors: none(),
  pastConsultedDoctors: none(),
  doctorsOfTheHour: none(),
  visualStories: none(),
  nearByHospitals: none(),
  consultOffers: none(),
  consultHomeScreenIdentifier: nothing<string>(),
  isNewConsultHomeABExperiment: true,
  isNewConsultHomeScreen: true,

  // Plans
  isCorporateUser: false,
  /** False until the user's plans are loaded. */
  otherConsultPackages: false as JsonRecord[] | false,
  oneTapPackage: nothing<JsonRecord>(),
  consultPurchasedPackages: none(),
  packages: none(),

  // Doctor search
  searchText: '',
  pastSearches: nothing<JsonRecord[]>(),
  doctorsList: none(),
  searchSpecialities: none(),
  procedures: none(),
  symptoms: none(),
  showAllSearchedDoctorData: false,
  showAllSearchedSymptomsData: false,
  showAllSearchedProcedures: false,
  showAllSearchedSymptoms: false,

  // Appointments
  selectedAppointmentIndex: 0,

  // Symptom assistant
  askVeloraContent: nothing<JsonRecord>(),
  /** The chat that led to the booking under way. */
  askVeloraChatId: '',
};

type ConsultValues = typeof consultValues;

/** Read and written in place: changing them draws nothing again. */
type ConsultFlags = {
  isHospitalVisit: RefObject<boolean>;
  isFromConsultDoctor: RefObject<boolean>;
  /** The consult home loads its configuration again when it is next shown. */
  shouldCallConsultConfigApi: RefObject<boolean>;
  consultBottomBarClicked: RefObject<boolean>;
};

/** What is known of the tab that the consult home shows. */
const aboutTab = (tab: ConsultTab | null) => ({
  selectedConsultTabSectionType: tab?.tab_type ?? '',
  selectedTabSection: tab && ((tab.sections ?? []) as JsonRecord[]),
});

export type ConsultData = ConsultValues &
  SettersOf<ConsultValues> &
  ConsultFlags &
  ReturnType<typeof aboutTab>;

export const ConsultCommonDataContext = createContext<ConsultData | null>(null);

/** Consultation data that the consult screens share while the application runs. */
export function ConsultDataProvider({ children }: PropsWithChildren) {
  const { values, setters } = useSharedState(consultValues, {
    keptAtSignOut: ['isNewConsultHomeABExperiment'],
  });
  const isHospitalVisit = useRef(false);
  const isFromConsultDoctor = useRef(false);
  const shouldCallConsultConfigApi = useRef(true);
  const consultBottomBarClicked = useRef(false);

  useEffect(
    () =>
      onSignOut(() => {
        shouldCallConsultConfigApi.current = true;
      }),
    [],
  );

  const data: ConsultData = {
    ...values,
    ...setters,
    ...aboutTab(values.selectedConsultTab),
    isHospitalVisit,
    isFromConsultDoctor,
    shouldCallConsultConfigApi,
    consultBottomBarClicked,
  };
  return <ConsultCommonDataContext value={data}>{children}</ConsultCommonDataContext>;
}

export function useConsultData() {
  const data = use(ConsultCommonDataContext);
  if (!data) throw new Error('useConsultData needs a ConsultDataProvider above it');
  return data;
}
