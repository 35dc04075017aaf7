/**
 * Words the choice of a delivery address or pincode, on the map and in the popup.
 * HELP_US_LOCATE_TEXT speaks of delivery and its _DIAG counterpart of pickup, so the caller has to
 * pick by the kind of order.
 */
export const addressSelection = {
  USE_CURRENT_LOCATION_TEXT: 'Use current location',
  USE_GPS_TEXT: 'Using GPS',
  NO_RESULTS_FOUND: 'No Results Found',
  MARKER_TEXT: 'MOVE MAP TO ADJUST',
  HELP_US_LOCATE_TEXT: 'Identify your delivery location',
  HELP_US_LOCATE_TEXT_DIAG: 'Identify your pickup location',
  CONFIRM_LOCATION_AND_PROCEED: 'CONFIRM LOCATION AND PROCEED',
  unserviceableHeading: 'This location is Unserviceable',
  unserviceableText: ' This area is not servicable by us yet, until then please try different location.',
} as const;

export const accessLocationPopUp = {
  chooseFromAddressText: 'Choose from saved addresses',
  headerMessage: 'Select delivery location',
  currentLocationText: 'Use my current location',
  defaultPincodeText: 'Enter Delivery Pincode',
  testPincodeText: 'Enter pincode here',
  addNewAddressText: 'Add New Address',
} as const;
