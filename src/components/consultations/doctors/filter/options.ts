/*
 * Takes the shape of the filter options from the result type of the query, and offers a built-in
 * set in that shape for the time before an answer is there. The types are loose: a group may be
 * absent or null, and so may a field of an option, which is why chipsOf and citiesWith fall back
 * to empty lists.
 */
import type { GET_DOCTORLIST_FILTERS } from '@/graphql/documents/consultations/doctors';
import type { ResultOf } from '@/graphql/graphql';

type Answer = ResultOf<typeof GET_DOCTORLIST_FILTERS>['getDoctorListFilters'];
type Filters = NonNullable<NonNullable<Answer>['filters']>;
/**
 * Options restored from the device are cast to this type without a check, so readers must expect
 * gaps.
 */
type Loose<Value> = { [Field in keyof Value]?: Value[Field] | null };

/** The offered options of each group, as the back end sends them and the device keeps them. */
export type FilterOptions = {
  /**
   * Null entries in a group's list are ruled out here, while the group itself may still be null.
   */
  [Group in keyof Filters]?: readonly Loose<NonNullable<NonNullable<Filters[Group]>[number]>>[] | null;
};

/**
 * Such options have no brandName, so chipsOf makes their title from the name.
 */
const named = (...names: string[]) => names.map((name) => ({ name }));

/** The options until the back end's own have arrived. */
export const defaultOptions: FilterOptions = {
  city: [
    { state: 'Andhra Pradesh', data: ['Vijayawada', 'Guntur', 'Nellore'] },
    { state: 'Telangana', data: ['Hyderabad', 'Suryapet'] },
    { state: 'Maharastra', data: ['Mumbai'] },
  ],
  brands: [
    { name: 'VELORA', brandName: 'Velora' },
    { name: 'PELLARIS', brandName: 'Pellaris' },
    { name: 'CLINIC', brandName: 'Velora Clinic' },
    { name: 'DENTAL', brandName: 'Velora Dental' },
    { name: 'DIABETES', brandName: 'Velora Diabetes' },
    { name: 'DIALYSIS', brandName: 'Velora Dialysis' },
    { name: 'EYE', brandName: 'Velora Eye' },
    { name: 'FERTILITY', brandName: 'Velora Fertility' },
    { name: 'HOME_CARE', brandName: 'Velora Home Care' },
    { name: 'JUNIOR', brandName: 'Velora Junior' },
    { name: 'PAYROLL', brandName: 'Velora Online' },
    { name: 'SURGERY', brandName: 'Velora Surgery' },
  ],
  experience: named('0-5', '5-10', '11 - 15', '15+'),
  availability: named('Now', 'Today', 'Tomorrow', 'Next 3 Days'),
  fee: named('0-500', '500-1000', '501-1000', '1000+'),
  gender: named('MALE', 'FEMALE'),
  language: named(
    'English',
    'Hindi',
    'Telugu',
    'Punjabi',
    'Bengali',
    'Marathi',
    'Urdu',
    'Gujarati',
    'Tamil',
    'Kannada',
    'Oriya',
    'Persian',
  ),
};
