/**
 * Keeps the words and keys of the health-record screens in three constants that screens read and
 * do not change. `as const` narrows each value to its literal and makes assignment a compile
 * error, though it does not freeze the objects at run time.
 */
export const phr = {
  selfVelorahub: 'Velorahubself',
  self: 'self',
  velorahub: 'Velorahub',
  phrDateOfBirth: 'dateOfBirth',
  testReportSrc: 'Test Reports',
  uhid: 'uhid',
  gender: 'gender',
  hospital: 'Hospital',
  deeplink: 'deeplink',
  year_format: 'DD-MM-YYYY',
  care_persona: 'care persona WA',
  digitizedTestReportLink: 'digitizedTestReportLink',
  the_following_features: 'The following feature will be unlocked if you create an account with us.',
  sync_and_track: 'Sync, Share and Track easily\nwith Velora Medical Vault',
} as const;

export const phrDetails = {
  allProfile: 'All Profile',
} as const;

/**
 * The tab counts are strings that start at '0'. Since `as const` makes the list and its entries
 * read-only, code that has real counts must build new entries from these instead of writing into
 * them.
 */
export const health_records_home = {
  description: 'Your health records, all in one place',
  view_consult: 'VIEW CONSULT',
  clickPhotos: 'CLICK MORE PHOTOS',
  order_medicine: 'ORDER MEDICINES',
  order_medicine_msg: 'Your medicines have been added to your cart.',
  order_test: 'BOOK TESTS NOW',
  slot_filling: 'Slots filling fast!',
  order_medicines: 'ORDER MEDICINES NOW',
  book_follow_up: 'BOOK FOLLOW UP',
  add_note_to_notify_users: 'Add a note',
  tabs: [
    { title: 'Consults & Rx', count: '0' },
    { title: 'Tests', count: '0' },
    { title: 'Health Check', count: '0' },
    { title: 'Hospitalization', count: '0' },
  ],
} as const;
