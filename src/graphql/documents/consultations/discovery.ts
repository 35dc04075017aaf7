/*
 * Typed documents for the screens that lead a patient towards a consult: past searches and
 * locations, nearby hospitals, configurable screen sections, and call or lead requests. Saving a
 * search and reading past searches are the two halves of one feature, but neither updates the
 * other's result on the client. Much of the rest is server-driven configuration that tells the
 * interface what to show.
 */
import { graphql } from '@/graphql/graphql';

/**
 * One selection covers every kind of search, with searchType and typeId telling entries apart.
 * Expect fields such as specialty, facility or fee to matter for some kinds and not for others.
 */
export const GET_PATIENT_PAST_SEARCHES = graphql(`
  query getPatientPastSearches($patientId: ID!) {
    getPatientPastSearches(patientId: $patientId) {
      searchType
      typeId
      name
      image
      languages
      specialty
      specialtyId
      symptoms
      allowBookingRequest
      facility {
        city
        name
      }
      fee
    }
  }
`);

/**
 * Returns only saveStatus, so a displayed list of past searches stays as it was until
 * GET_PATIENT_PAST_SEARCHES is run again.
 */
export const SAVE_SEARCH = graphql(`
  mutation saveSearch($saveSearchInput: SaveSearchInput!) {
    saveSearch(saveSearchInput: $saveSearchInput) {
      saveStatus
    }
  }
`);

/**
 * Both identifiers are nullable, so a call with neither is still valid GraphQL. Past and popular
 * places share one shape, which lets one component render either list.
 */
export const PATIENT_PAST_LOCATIONS = graphql(`
  query getPatientPastLocations($patientId: String, $patientMobile: String) {
    getPatientPastLocations(patientId: $patientId, patientMobile: $patientMobile) {
      pastLocations {
        city
        pincode
      }
      popularCities {
        city
        pincode
      }
    }
  }
`);

export const GET_HOSPITAL_BY_LOCATION = graphql(`
  query getHospitalByLocation($hospitalInput: SearchHospitalInput!) {
    getHospitalByLocation(hospitalInput: $hospitalInput) {
      hospitals {
        name
        streetLine1
        streetLine2
        city
        state
        zipCode
        country
        imageUrl
        id
        distance
      }
    }
  }
`);

/**
 * The same section fields are selected twice, directly under screen and again inside tab, because
 * a layout can group its sections under tabs. A field added to one selection has to be added to
 * the other if both are rendered by the same code. metadata has no sub-selection, so it arrives as
 * a leaf value that the caller must interpret.
 */
export const GET_HOME_SCREEN_CONFIGURATION = graphql(`
  query getScreenConfiguration($screenName: String!, $screenIdentifier: String) {
    getScreenConfiguration(screenName: $screenName, screenIdentifier: $screenIdentifier) {
      success
      response {
        config {
          screen {
            sections {
              max_count
              metadata
              section_title
              section_type
              display_type
            }
            tab {
              sections {
                max_count
                metadata
                section_title
                section_type
                display_type
              }
              tab_title
              tab_type
            }
          }
        }
        screen_identifier
        screen_name
        segment_type
        version
      }
    }
  }
`);

export const GET_MEDIBAR_FOR_CONSULTS = graphql(`
  query getMedibarForConsults {
    getMedibarForConsults {
      subtitle_1
      deeplink
      title
      id
      buttonTitle
      subtitle_2
    }
  }
`);

/**
 * Takes no variables and returns separate website and mobile app switches, so each client must
 * read the flags meant for its own platform.
 */
export const GET_CONFIGURATION_FOR_ASK_VELORA_LEAD = graphql(`
  query getConfigurationForAskVeloraLead {
    getConfigurationForAskVeloraLead {
      show_phonenumber_website
      show_phonenumber_mobileapp
      show_quickbook_website
      show_quickbook_mobileapp
      quick_book_CTA
      mobile_number
    }
  }
`);

export const GENEREATE_ASK_VELORA_LEAD = graphql(`
  mutation askVeloraLead($askVeloraLeadInput: AskVeloraLeadInput!) {
    askVeloraLead(askVeloraLeadInput: $askVeloraLeadInput) {
      message
    }
  }
`);

export const INITIATE_DOC_ON_CALL = graphql(`
  query initiateDocOnCall($mobileNumber: String, $callType: docOnCallType) {
    initiateDocOnCall(mobileNumber: $mobileNumber, callType: $callType) {
      success
    }
  }
`);
