import { graphql } from '@/graphql/graphql';

export const SAVE_BLOOD_GLUCOSE_VALUES = graphql(`
  mutation saveBloodGlucose($saveBloodGlucoseInput: SaveBloodGlucoseInput) {
    saveBloodGlucose(saveBloodGlucoseInput: $saveBloodGlucoseInput) {
      id
      message
      status
      rangeType
      deviationType
    }
  }
`);

export const UPDATE_BLOOD_GLUCOSE_READING = graphql(`
  mutation updateBloodGlucoseReading(
    $id: String!
    $patientId: String!
    $isMedicineTaken: Boolean
    $symptoms: [String]
  ) {
    updateBloodGlucoseReading(
      id: $id
      patientId: $patientId
      isMedicineTaken: $isMedicineTaken
      symptoms: $symptoms
    ) {
      message
      status
    }
  }
`);

export const GET_PATIENT_BLOOD_GLUCOSE_HISTORY = graphql(`
  query getPatientBloodGlucoseHistory(
    $patientId: String!
    $mealType: MEAL_TYPE
    $readingType: READING_TYPE!
    $fromDate: Date!
    $toDate: Date!
  ) {
    getPatientBloodGlucoseHistory(
      patientId: $patientId
      mealType: $mealType
      readingType: $readingType
      fromDate: $fromDate
      toDate: $toDate
    ) {
      maxReadingValue
      minReadingValue
      rangeValues {
        minValue
        maxValue
        rangeType
        readingType
      }
      readings {
        id
        patientId
        readingType
        prickDateTimeInUTC
        bloodGlucose
        rangeType
        mealType
        isMedicineTaken
        symptoms
      }
    }
  }
`);

export const GET_ALL_PATIENT_BLOOD_GLUCOSE_HISTORY = graphql(`
  query getAllPatientBloodGlucoseHistory($patientId: String!, $fromDate: Date!, $toDate: Date!) {
    getAllPatientBloodGlucoseHistory(patientId: $patientId, fromDate: $fromDate, toDate: $toDate) {
      maxReadingValue
      minReadingValue
      rangeValues {
        minValue
        maxValue
        rangeType
        readingType
      }
      readings {
        id
        patientId
        readingType
        prickDateTimeInUTC
        bloodGlucose
        rangeType
        mealType
        isMedicineTaken
        symptoms
      }
    }
  }
`);

export const GET_BLOOD_GLUCOSE_READING_COUNT = graphql(`
  query getBloodGlucoseReadingsCount($patientId: String!) {
    getBloodGlucoseReadingsCount(patientId: $patientId) {
      count
      status
    }
  }
`);

export const GET_PATIENT_PROGRAM_RECOMMENDATIONS = graphql(`
  query getPatientProgramRecommendations($patientId: String!) {
    getPatientProgramRecommendations(patientId: $patientId) {
      status
      message
      activeSubscriptions {
        id
        smbgProgramId
        patientId
        status
        renewAfterDate
        scheduleStartDate
        scheduleEndDate
        smbgProgram {
          id
          title
          description
          duration
          isActive
          renewAfterDays
          routineDetails
          schedule {
            date
            day
            readings {
              bloodGlucose
              deviationType
              logStatus
              mealType
              rangeType
              readingType
            }
          }
        }
      }
      programRecommendations {
        id
        description
        duration
        isActive
        title
        renewAfterDays
        routineDetails
        schedule {
          date
          day
          readings {
            bloodGlucose
            deviationType
            logStatus
            mealType
            rangeType
            readingType
          }
        }
      }
    }
  }
`);
