import { consultation } from '@/config/strings/consultations';
import { ConsultSearchedResults } from '../../doctors/search/ConsultSearchedResults';
import { DefaultSearchComponent } from '../../doctors/search/DefaultSearchComponent';
import { usualSpecialities } from '../loads/model';
import {
  consultHomeReports,
  postPlacePicked,
  postSpecialityClicked,
  postSymptomsTracked,
} from '../search/events';
import type { PageBodyProps } from './TabbedSections';

/** What a search has found. */
export const Results = ({ home: { search }, page }: PageBodyProps) => (
  <ConsultSearchedResults
    reader={page.reader}
    reports={consultHomeReports}
    found={search.found}
    specialitiesTitle={consultation.matchingSpecialities}
    viewAll="View All"
    isOnlineConsultMode={page.isOnlineConsultMode}
    isVideo={page.isOnlineConsultMode}
    locationFlagOnlineConsultation={page.locationFlagOnlineConsultation}
    consultTypeCta={page.params.consultTypeCta}
  />
);

/** What the user may want to search for, before they have typed anything. */
export const Suggestions = ({ home, page: { reader, ...page } }: PageBodyProps) => (
  <DefaultSearchComponent
    topSpecialities={usualSpecialities(home.start.specialities, reader.patient?.gender)}
    isOnlineConsultMode={page.isOnlineConsultMode}
    locationFlagOnlineConsultation={page.locationFlagOnlineConsultation}
    postSymptomTrackEvent={() => postSymptomsTracked(reader)}
    postSpecialityEvent={(...speciality) => postSpecialityClicked(reader, ...speciality)}
    postEventClickSelectLocation={(name, id, _screen, placeName) =>
      postPlacePicked(reader, { name, id }, placeName, page.isOnlineConsultMode)
    }
  />
);
