import { graphql } from '@/graphql/graphql';

/** An appointment as the list of all of them tells it. */
const listedAppointment = graphql(`
  fragment ListedAppointment on Appointment @_unmask {
    patientName
    appointmentPayments {
      id
      amountPaid
      paymentRefId
      paymentStatus
      paymentDateTime
      responseCode
      responseMessage
      bankTxnId
      orderId
    }
    id
    hideHealthRecordNudge
    discountedAmount
    patientId
    doctorId
    appointmentDateTime
    appointmentType
    hospitalId
    status
    bookingDate
    rescheduleCount
    isFollowUp
    appointmentState
    displayId
    isConsultStarted
    isSeniorConsultStarted
    isJdQuestionsComplete
    isAutomatedQuestionsComplete
    symptoms
    doctorInfo {
      allowBookingRequest
      awards
      city
      country
      dateOfBirth
      displayName
      doctorType
      delegateNumber
      emailAddress
      experience
      firebaseToken
      firstName
      fullName
      gender
      isActive
      id
      languages
      lastName
      mobileNumber
      onlineConsultationFees
      onlineStatus
      photoUrl
      physicalConsultationFees
      qualification
      registrationNumber
      salutation
      signature
      specialization
      state
      streetLine1
      streetLine2
      streetLine3
      thumbnailUrl
      zip
      consultHours {
        consultMode
        consultType
        endTime
        facility {
          city
          country
          facilityType
          id
          imageUrl
          latitude
          longitude
          name
          state
          streetLine1
          streetLine2
          streetLine3
          zipcode
        }
        id
        isActive
        startTime
        weekDay
        consultDuration
        consultBuffer
      }
      doctorHospital {
        facility {
          city
          country
          facilityType
          id
          imageUrl
          latitude
          longitude
          name
          state
          streetLine1
          streetLine2
          streetLine3
          zipcode
        }
      }
      specialty {
        createdDate
        id
        image
        name
        specialistSingularTerm
        specialistPluralTerm
        userFriendlyNomenclature
        displayOrder
      }
      starTeam {
        isActive
      }
    }
    caseSheet {
      id
      followUpAfterInDays
      version
      doctorType
      sentToPatient
      medicinePrescription {
        id
        medicineName
        medicineUnit
        medicineTimings
        medicineDosage
        medicineCustomDosage
        medicineConsumptionDurationInDays
        medicineConsumptionDurationUnit
      }
      diagnosticPrescription {
        itemname
        testInstruction
      }
      blobName
    }
  }
`);

/**
 * The fragment has to be passed in the array at the end, or the three spreads would name something
 * the document does not define. Only `appointments` also asks for plan, fee and coupon fields, so
 * code that shows an entry of another group cannot count on them. The second `doctorInfo` there
 * does not replace the one in the fragment: GraphQL merges both selections into one object, which
 * then has `skipAutoQuestions` as well. One `offset` and `limit` pair goes with the whole request,
 * not one for each group, and both patient variables are required.
 */
export const GET_PATIENT_ALL_APPOINTMENTS = graphql(
  `
    query getPatientAllAppointments(
      $patientId: String!
      $patientMobile: String!
      $offset: Int!
      $limit: Int!
    ) {
      getPatientAllAppointments(
        patientId: $patientId
        patientMobile: $patientMobile
        offset: $offset
        limit: $limit
      ) {
        totalAppointmentCount
        activeAppointments {
          ...ListedAppointment
        }
        appointments {
          ...ListedAppointment
          planDetails {
            planId
            plansPurchasedWith
            subPlanId
          }
          bookingFee
          consultFee
          amountPaid
          couponApplied
          couponCode
          couponAmount
          actualAmount
          doctorInfo {
            skipAutoQuestions
          }
        }
        followUpAppointments {
          ...ListedAppointment
        }
      }
    }
  `,
  [listedAppointment],
);

/**
 * A light read: doctor and patient come as ids only, so names and photos need another query. From
 * the case sheet it takes just `symptoms`, as objects with `symptom` and `details`, whereas the
 * fragment above selects `symptoms` as a plain value on the appointment itself. A reader written
 * for one shape does not fit the other.
 */
export const GET_APPOINTMENT_HISTORY = graphql(`
  query getAppointmentHistory($appointmentHistoryInput: AppointmentHistoryInput) {
    getAppointmentHistory(appointmentHistoryInput: $appointmentHistoryInput) {
      appointmentsHistory {
        id
        patientId
        doctorId
        appointmentDateTime
        appointmentType
        hospitalId
        status
        bookingDate
        isSeniorConsultStarted
        caseSheet {
          symptoms {
            symptom
            details
          }
        }
      }
    }
  }
`);

/**
 * Takes a single id, yet the answer sits under `appointmentsHistory`, the same key as in the
 * history query. The selections of `appointmentPayments` and `caseSheet` match those of the
 * fragment above but are written out, so a change there has to be repeated here. It adds
 * `patientInfo`, `patientLocation`, `isDelayExpected` and the doctor's `chatDays`, and leaves out
 * `consultHours` and `patientName`, so an entry of the list cannot simply stand in for this one.
 */
export const GET_APPOINTMENT_DATA = graphql(`
  query getAppointmentData($appointmentId: String!) {
    getAppointmentData(appointmentId: $appointmentId) {
      appointmentsHistory {
        appointmentType
        id
        patientId
        isDelayExpected
        patientLocation {
          city
          pincode
        }
        appointmentDateTime
        status
        hospitalId
        doctorId
        isFollowUp
        displayId
        rescheduleCount
        appointmentState
        isJdQuestionsComplete
        isAutomatedQuestionsComplete
        isSeniorConsultStarted
        patientInfo {
          firstName
          lastName
          gender
          relation
          uhid
          id
          dateOfBirth
        }
        doctorInfo {
          id
          salutation
          chatDays
          firstName
          lastName
          displayName
          fullName
          experience
          onlineConsultationFees
          physicalConsultationFees
          specialization
          specialty {
            id
            name
            userFriendlyNomenclature
          }
          qualification
          city
          photoUrl
          thumbnailUrl
          doctorType
          doctorHospital {
            facility {
              id
              name
              streetLine1
              streetLine2
              streetLine3
              city
            }
          }
        }
        appointmentPayments {
          id
          amountPaid
          paymentRefId
          paymentStatus
          paymentDateTime
          responseCode
          responseMessage
          bankTxnId
          orderId
        }
        caseSheet {
          id
          blobName
          sentToPatient
          version
          followUpAfterInDays
          doctorType
          medicinePrescription {
            id
            medicineName
            medicineUnit
            medicineTimings
            medicineDosage
            medicineCustomDosage
            medicineConsumptionDurationInDays
            medicineConsumptionDurationUnit
          }
          diagnosticPrescription {
            itemname
            testInstruction
          }
        }
      }
    }
  }
`);

/**
 * The variable `appointmentId` goes to an argument called `id`. Payment details come as `key`,
 * `value` and `format` entries instead of named amounts, so a reader has to go through them and
 * not look for a fixed field. The short spellings `afterApptmnt` and `beforeApptmnt` are field
 * names the server must know; correcting them here alone would make the query fail.
 */
export const GET_APPOINTMENT_SUMMARY = graphql(`
  query GetAppointmentSummary($appointmentId: String!) {
    getAppointmentSummary(id: $appointmentId) {
      appointmentDetails {
        appointmentDateTime
        appointmentId
        doctorName
        patientName
        status
      }
      appointmentPaymentInfo {
        format
        key
        value
      }
      guidelines {
        header
        otherDetails {
          bulletPoints
          title
        }
        rescheduleAndCancellationGuide {
          afterApptmnt
          beforeApptmnt
          text
          title
        }
      }
      refundInfo {
        text
        title
      }
    }
  }
`);

/**
 * Turns the nesting round: here the appointment and its doctor hang below the case sheet, while
 * the other queries put the case sheet below the appointment. Which type of sheet is asked for
 * depends on the required `caseSheetType` variable; nothing in the query itself fixes it.
 * `patientDetails` stands beside `caseSheetDetails`, not in it. The medicine selection is the
 * widest here, alone in asking for `medicineCustomDetails`, `genericName` and
 * `includeGenericNameInPrescription`, so a prescription shown from another query lacks these.
 */
export const GET_SD_LATEST_COMPLETED_CASESHEET_DETAILS = graphql(`
  query caseSheet($appointmentId: String, $caseSheetType: caseSheetType!) {
    caseSheet(appointmentId: $appointmentId, caseSheetType: $caseSheetType) {
      caseSheetDetails {
        appointment {
          id
          appointmentDateTime
          appointmentState
          appointmentType
          doctorId
          hospitalId
          patientId
          parentId
          status
          displayId
          isFollowUp
          doctorInfo {
            id
            fullName
            gender
            photoUrl
            displayName
          }
        }
        lumyxFileId
        consultType
        diagnosis {
          name
        }
        diagnosticPrescription {
          itemname
          testInstruction
        }
        radiologyPrescription {
          servicename
          testInstruction
        }
        blobName
        doctorId
        followUp
        followUpAfterInDays
        followUpDate
        doctorType
        id
        medicinePrescription {
          id
          externalId
          medicineName
          medicineDosage
          medicineToBeTaken
          medicineInstructions
          medicineTimings
          medicineUnit
          medicineConsumptionDurationInDays
          medicineConsumptionDuration
          medicineFormTypes
          medicineFrequency
          medicineConsumptionDurationUnit
          routeOfAdministration
          medicineCustomDosage
          medicineCustomDetails
          includeGenericNameInPrescription
          genericName
        }
        notes
        otherInstructions {
          instruction
        }
        patientId
        symptoms {
          symptom
          since
          howOften
          severity
        }
        referralSpecialtyName
        referralDescription
        prescriptionGeneratedDate
      }
      patientDetails {
        id
        firstName
        uhid
      }
    }
  }
`);

/**
 * Brings two separate groups in one answer. A consult carries `patientId`, but the selection for
 * `medicineOrders` has none, so orders cannot be sorted by profile from this answer alone. Their
 * dates have different names too: a common timeline has to read `appointmentDateTime` from one and
 * `orderDateTime` from the other. `followUpParentId` and `followUpTo` are asked for only here.
 * Diagnostic tests come with `itemname` alone, without the `testInstruction` that other case-sheet
 * selections include. The single input variable is optional in the query, so its type does not
 * force a caller to give a mobile number.
 */
export const GET_PAST_CONSULTS_PRESCRIPTIONS_BY_MOBILE = graphql(`
  query getLinkedProfilesPastConsultsAndPrescriptionsByMobile(
    $consultsAndOrdersByMobileInput: PatientConsultsAndOrdersByMobileInput
  ) {
    getLinkedProfilesPastConsultsAndPrescriptionsByMobile(
      consultsAndOrdersByMobileInput: $consultsAndOrdersByMobileInput
    ) {
      consults {
        id
        patientId
        doctorId
        appointmentDateTime
        appointmentType
        appointmentState
        hospitalId
        isFollowUp
        followUpParentId
        followUpTo
        displayId
        bookingDate
        caseSheet {
          lumyxFileId
          notes
          blobName
          consultType
          diagnosis {
            name
          }
          diagnosticPrescription {
            itemname
          }
          doctorId
          doctorType
          followUp
          followUpAfterInDays
          followUpDate
          id
          medicinePrescription {
            id
            externalId
            medicineName
            medicineDosage
            medicineToBeTaken
            medicineInstructions
            medicineTimings
            medicineUnit
            medicineConsumptionDurationInDays
            medicineConsumptionDuration
            medicineFormTypes
            medicineFrequency
            medicineConsumptionDurationUnit
            routeOfAdministration
            medicineCustomDosage
          }
          symptoms {
            symptom
            since
            howOften
            severity
          }
        }
        status
        doctorInfo {
          id
          salutation
          firstName
          lastName
          displayName
          fullName
          experience
          city
          onlineConsultationFees
          physicalConsultationFees
          photoUrl
          qualification
          specialty {
            id
            name
            userFriendlyNomenclature
            image
          }
          doctorHospital {
            facility {
              id
              name
            }
          }
        }
      }
      medicineOrders {
        id
        orderDateTime
        quoteDateTime
        deliveryType
        currentStatus
        orderType
        estimatedAmount
        prescriptionImageUrl
        shopId
        lumyxPrescriptionFileId
        medicineOrderLineItems {
          medicineSKU
          medicineName
          price
          quantity
          mrp
          id
        }
      }
    }
  }
`);
