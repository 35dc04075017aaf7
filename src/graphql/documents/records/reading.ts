import { graphql } from '@/graphql/graphql';

export const GET_PRESCRIPTIONS_BY_MOBILE_NUMBER = graphql(`
  query getPrescriptionsByMobileNumber(
    $MobileNumber: String!
    $recordId: String!
    $source: String!
    $records: [MedicalRecordType]!
  ) {
    getPrescriptionsByMobileNumber(
      MobileNumber: $MobileNumber
      recordId: $recordId
      source: $source
      records: $records
    ) {
      patientId
      test_report {
        response {
          id
          labTestName
          labTestSource
          packageId
          packageName
          labTestDate
          date
          labTestRefferedBy
          siteDisplayName
          tag
          consultId
          identifier
          additionalNotes
          observation
          labTestResults {
            parameterName
            unit
            result
            range
          }
          fileUrl
          testResultFiles {
            id
            fileName
            mimeType
            file_Url
            downloadUrl
          }
        }
        errorCode
        errorMsg
        errorType
      }
      prescription {
        response {
          id
          prescriptionName
          date
          prescribedBy
          notes
          prescriptionSource
          siteDisplayName
          source
          fileUrl
          prescriptionFiles {
            id
            fileName
            mimeType
            file_Url
          }
          hospital_name
          hospitalId
        }
        errorCode
        errorMsg
        errorType
      }
    }
  }
`);

export const GET_PHR_USER_NOTIFY_EVENTS = graphql(`
  query getUserNotifyEvents($patientId: ID!) {
    getUserNotifyEvents(patientId: $patientId) {
      phr {
        newRecordsCount {
          LabTest
          Allergy
          Bill
          HealthCheck
          Hospitalization
          Insurance
          MedicalCondition
          Medication
          Prescription
          Restriction
        }
      }
    }
  }
`);

export const GET_ALL_CLINICAL_DOCUMENTS = graphql(`
  query getClinicalDocuments($uhid: String!, $mobileNumber: String!) {
    getClinicalDocuments(uhid: $uhid, mobileNumber: $mobileNumber) {
      response {
        id
        documentName
        uhid
        mobileNumber
        uploadedVia
        documentStatus
        fileTypeId
        fileType
        createddate
        lastmodifieddate
        authToken
        source
        parentFolder
        fileInfoList {
          id
          fileStatus
          locationtype
          file_location
          fileName
          mimeType
          content
          byteContent
          file_Url
        }
      }
    }
  }
`);

export const GET_PRESCRIPTIONS = graphql(`
  query getPresciptions($patientId: ID!, $allProfiles: Boolean!) {
    getPresciptions(patientId: $patientId, allProfiles: $allProfiles) {
      consultations {
        mainContent {
          doctorName
          doctorPhotoUrl
          doctorId
          allowBookingRequest
          source
          documentId
          isModificationAllowed
          consultationRecordCategory
          date
          textOnCard
          isPrescriptionExists
          isEnableFollowUp
          isShowOrderTestsAndMeds
          isDocuementsFromVCExists
          isCarePersona
          carePersonaArtifact
          combinedConsultationType
          editDocName
          sequenceId
          prescriptionName
          additionalNotes
          uhid
          userName
        }
        details {
          isDetailedFinding
          symptoms {
            title
            duration
            natureOfCondition
            medicallyRelevantDetails
          }
          additionalNotes
          generalAdvice
          downloadPrescriptionURL {
            fileName
            mimeType
            downloadUrl
          }
          documents {
            patientUploaded
          }
          diagnosis {
            name
          }
          diagnosticPrescription {
            itemname
            testInstruction
            itemId
          }
          medicinePrescription {
            id
            externalId
            medicineConsumptionDuration
            medicineConsumptionDurationInDays
            medicineConsumptionDurationUnit
            medicineDosage
            medicineFormTypes
            medicineFrequency
            medicineInstructions
            medicineName
            medicineTimings
            medicineToBeTaken
            medicineUnit
            routeOfAdministration
            medicineCustomDosage
            medicineCustomDetails
            includeGenericNameInPrescription
            genericName
          }
          referralSpecialtyName
          referralDescription
        }
        saveCartDetails {
          patientId
          appointementID
          date
          doctorName
          forPatient
          medicinesName
          medicines {
            medicineSKU
            quantity
          }
          uploadedUrl
          lumyxPrescriptionFileId
        }
      }
    }
  }
`);

export const GET_PATIENT_PRESCRIPTIONS = graphql(`
  query getPatientPrescriptions($patientId: String!, $limit: Int!) {
    getPatientPrescriptions(patientId: $patientId, limit: $limit) {
      response {
        doctorName
        patientName
        caseSheet {
          notes
          blobName
          consultType
          prescriptionGeneratedDate
          diagnosis {
            name
          }
          diagnosticPrescription {
            itemId
            itemname
          }
          doctorId
          doctorType
          followUp
          followUpAfterInDays
          followUpDate
          followUpConsultType
          id
          medicinePrescription {
            medicineConsumptionDurationInDays
            medicineDosage
            id
            medicineCustomDetails
            medicineConsumptionDurationUnit
            medicineFormTypes
            medicineFrequency
            medicineInstructions
            medicineName
            medicineTimings
            medicineToBeTaken
            medicineUnit
            routeOfAdministration
            __typename
          }
          symptoms {
            symptom
            since
            howOften
            severity
            details
            __typename
          }
          otherInstructions {
            instruction
            __typename
          }
        }
      }
    }
  }
`);

export const GET_PHR_CARE_PERSONA = graphql(`
  query getPHRCarePersona($mobileNumber: String!, $carePersonaid: String!) {
    getPHRCarePersona(mobileNumber: $mobileNumber, carePersonaid: $carePersonaid) {
      file {
        fileName
        mimeType
        content
      }
      fileUrl
      prescription {
        ItemDetails {
          id
          price
          pack
          qty
          mou
          medicineName
        }
        mobileNumber
        dateOfPrescription
        prescribedBy
        CustomerDetails {
          commAddr
          delAddr
          firstName
          lastName
          city
          postCode
          mailId
          age
          cardNo
          patientName
          latitude
          longitude
        }
      }
    }
  }
`);

export const GET_LAB_RESULT_PDF = graphql(`
  query getLabResultpdf($patientId: ID!, $recordId: String!) {
    getLabResultpdf(patientId: $patientId, recordId: $recordId) {
      url
    }
  }
`);

export const GET_INDIVIDUAL_TEST_RESULT_PDF = graphql(`
  query getIndividualTestResultPdf($patientId: ID!, $recordId: String!, $sequence: String!) {
    getIndividualTestResultPdf(patientId: $patientId, recordId: $recordId, sequence: $sequence) {
      url
    }
  }
`);

export const GET_VISUALIZATION_DATA = graphql(`
  query getVisualizationData(
    $uhid: String!
    $serviceName: String!
    $parameterName: String!
    $loincCode: String!
    $parameterUnit: String!
  ) {
    getVisualizationData(
      uhid: $uhid
      serviceName: $serviceName
      parameterName: $parameterName
      loincCode: $loincCode
      parameterUnit: $parameterUnit
    ) {
      errorCode
      errorMsg
      response {
        parameterName
        result
        unit
        range
        resultDate
        brandName
      }
    }
  }
`);

export const GET_INFORMATIVE_CONTENT = graphql(`
  query getInformativeContent($uhid: String!, $params: [TestNameInputs]) {
    getInformativeContent(uhid: $uhid, params: $params) {
      errorMsg
      response {
        testName
        parameterName
        loincCode
        contentCode
      }
    }
  }
`);

export const GET_LUMYX_AUTH_TOKEN = graphql(`
  query getLumyxAuthToken($uhid: String!) {
    getLumyxAuthToken(uhid: $uhid) {
      errorCode
      errorMsg
      errorType
      response
    }
  }
`);

export const DOWNLOAD_DOCUMENT = graphql(`
  query downloadDocuments($downloadDocumentsInput: DownloadDocumentsInput!) {
    downloadDocuments(downloadDocumentsInput: $downloadDocumentsInput) {
      downloadPaths
    }
  }
`);

export const FETCH_BLOB_URL_WITH_LUMYX = graphql(`
  mutation fetchBlobURLWithLUMYXData($patientId: ID!, $fileUrl: String!) {
    fetchBlobURLWithLUMYXData(patientId: $patientId, fileUrl: $fileUrl) {
      blobUrl
    }
  }
`);

export const PHR_COVERT_TO_ZIP = graphql(`
  mutation convertToZip($fileUrls: [String]!, $uhid: String!) {
    convertToZip(fileUrls: $fileUrls, uhid: $uhid) {
      zipUrl
    }
  }
`);

export const GET_MEDICAL_LUMYX_RECORD_V3 = graphql(`
  query getPatientLumyxMedicalRecords_V3(
    $patientId: ID
    $mobileNumber: String!
    $records: [MedicalRecordType]
    $recordId: String!
    $source: String!
    $allProfile: Boolean!
  ) {
    getPatientLumyxMedicalRecords_V3(
      patientId: $patientId
      mobileNumber: $mobileNumber
      records: $records
      recordId: $recordId
      source: $source
      allProfile: $allProfile
    ) {
      labResults {
        response {
          id
          documentId
          documentName
          isClinicalDocument
          userName
          uhid
          labTestName
          labTestSource
          packageId
          packageName
          date
          sortByDate
          labTestRefferedBy
          siteDisplayName
          tag
          consultId
          identifier
          additionalNotes
          billNo
          testSequence
          observation
          labTestResults {
            parameterName
            unit
            result
            range
            outOfRange
            loincCode
            resultDate
          }
          fileUrl
          testResultFiles {
            id
            fileName
            mimeType
            index
            file_Url
            downloadUrl
          }
        }
        errorCode
        errorMsg
        errorType
      }
      prescriptions {
        response {
          id
          userName
          documentId
          uhid
          prescriptionName
          date
          prescribedBy
          notes
          prescriptionSource
          siteDisplayName
          source
          fileUrl
          prescriptionFiles {
            id
            fileName
            mimeType
            index
            file_Url
          }
          hospital_name
          hospitalId
        }
        errorCode
        errorMsg
        errorType
      }
      healthChecks {
        errorCode
        errorMsg
        errorType
        response {
          authToken
          userId
          id
          userName
          uhid
          fileUrl
          fileName
          downloadUrl
          date
          sortByDate
          healthCheckName
          healthCheckDate
          siteDisplayName
          healthCheckSummary
          healthCheckFiles {
            id
            fileName
            mimeType
            content
          }
          source
          healthCheckType
          followupDate
        }
      }
      hospitalizations {
        errorCode
        errorMsg
        errorType
        response {
          authToken
          userId
          id
          userName
          uhid
          fileUrl
          date
          sortByDate
          documentId
          hospitalizationDate
          dateOfHospitalization
          hospitalName
          doctorName
          reasonForAdmission
          siteDisplayName
          diagnosisNotes
          dateOfDischarge
          dischargeSummary
          doctorInstruction
          dateOfNextVisit
          hospitalizationFiles {
            id
            fileName
            mimeType
            index
            file_Url
          }
          source
        }
      }
      medicalBills {
        errorCode
        errorMsg
        errorType
        response {
          id
          userName
          uhid
          bill_no
          hospitalName
          billDate
          sortByDate
          documentId
          source
          siteDisplayName
          notes
          fileUrl
          billDateTime
          billFiles {
            id
            fileName
            mimeType
            index
            file_Url
          }
        }
      }
      medicalInsurances {
        errorCode
        errorMsg
        errorType
        response {
          id
          userName
          uhid
          documentId
          insuranceCompany
          policyNumber
          startDate
          endDate
          startDateTime
          endDateTime
          sortByDate
          source
          siteDisplayName
          fileUrl
          notes
          sumInsured
          insuranceFiles {
            id
            fileName
            mimeType
            index
            file_Url
          }
        }
      }
      medicalConditions {
        errorCode
        errorMsg
        errorType
        response {
          id
          userName
          uhid
          documentId
          medicalConditionName
          doctorTreated
          startDate
          source
          endDate
          sortByDate
          notes
          illnessType
          fileUrl
          siteDisplayName
          startDateTime
          endDateTime
          medicationFiles {
            id
            fileName
            mimeType
            index
            file_Url
          }
        }
      }
      medications {
        errorCode
        errorMsg
        errorType
        response {
          id
          userName
          uhid
          documentId
          medicineName
          medicalCondition
          doctorName
          startDate
          endDate
          startDateTime
          endDateTime
          sortByDate
          morning
          noon
          siteDisplayName
          evening
          notes
          source
        }
      }
      healthRestrictions {
        errorCode
        errorMsg
        errorType
        response {
          id
          userName
          uhid
          documentId
          startDate
          endDate
          startDateTime
          endDateTime
          sortByDate
          restrictionName
          suggestedByDoctor
          nature
          siteDisplayName
          source
          notes
        }
      }
      allergies {
        errorCode
        errorMsg
        errorType
        response {
          id
          userName
          uhid
          documentId
          startDate
          endDate
          sortByDate
          fileUrl
          startDateTime
          endDateTime
          allergyName
          severity
          reactionToAllergy
          doctorTreated
          notes
          siteDisplayName
          source
          attachmentList {
            id
            fileName
            mimeType
            index
            file_Url
          }
        }
      }
      familyHistory {
        errorCode
        errorMsg
        errorType
        response {
          id
          userName
          uhid
          documentId
          diseaseName
          authToken
          source
          fileUrl
          familyMember
          notes
          siteDisplayName
          recordDateTime
          sortByDate
          age
          familyHistoryFiles {
            id
            fileName
            mimeType
            index
            file_Url
          }
        }
      }
      immunizations {
        errorCode
        errorMsg
        errorType
        response {
          id
          userName
          uhid
          documentId
          immunizationName
          dateAdministered
          followUpDate
          registrationId
          dateOfImmunization
          dueDate
          sortByDate
          fileUrl
          doctorName
          manufacturer
          batchno
          vaccineName
          potency
          hospitalName
          vaccine_location
          notes
          source
          reactions {
            type
            from
            to
          }
          immunizationFiles {
            id
            fileName
            mimeType
            content
            byteContent
            dateCreated
          }
        }
      }
    }
  }
`);
