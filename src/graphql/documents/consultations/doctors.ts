/*
 * Typed documents for finding a doctor and a time: profile, lists and filters, specialties,
 * previously consulted doctors, and slots. The usual path goes from a specialty to a filtered
 * list, then to one doctor's details, and finally to the slot queries, with the doctor or
 * specialty id carried from each step to the next. Doctor shapes differ from query to query,
 * because each selects its own fields and no fragment is shared. A component that moves between
 * them therefore has to check which fields its source really supplies.
 */
import { graphql } from '@/graphql/graphql';

/**
 * The widest doctor selection here, meant to fill a whole profile from one request. starTeam
 * repeats a smaller doctor selection for each associated doctor and stops there, since GraphQL
 * needs nested levels spelled out. consultHours gives only a facility id, while names and
 * addresses are selected under doctorHospital, so showing hours with their place means matching
 * the two by id.
 */
export const GET_DOCTOR_DETAILS_BY_ID = graphql(`
  query getDoctorDetailsById($id: String!) {
    getDoctorDetailsById(id: $id) {
      allowBookingRequest
      allowBookingRequestForOnline
      id
      skipAutoQuestions
      isJdAllowed
      doctorBrandImage
      salutation
      firstName
      lastName
      fullName
      displayName
      doctorType
      chatDays
      doctorsOfTheHourStatus
      qualification
      mobileNumber
      experience
      specialization
      languages
      city
      isDelayExpected
      delayTime
      awards
      gender
      profile_deeplink
      photoUrl
      availableModes
      doctorHospital {
        facility {
          city
          name
          id
          latitude
          longitude
          facilityType
          streetLine1
          streetLine2
          streetLine3
          imageUrl
        }
      }
      doctorPricing {
        slashed_price
        available_to
        status
        mrp
        appointment_type
        is_cashback_enabled
        cashback_amount
        bookingFee
        isBookingFeeExempted
      }
      availabilityTitle {
        AVAILABLE_NOW
        CONSULT_NOW
        DOCTOR_OF_HOUR
      }
      specialty {
        id
        name
        userFriendlyNomenclature
      }
      registrationNumber
      onlineConsultationFees
      physicalConsultationFees
      doctorSecretary {
        secretary {
          id
          name
          mobileNumber
          isActive
        }
      }
      starTeam {
        associatedDoctor {
          id
          salutation
          firstName
          lastName
          fullName
          displayName
          experience
          city
          photoUrl
          qualification
          thumbnailUrl
          physicalConsultationFees
          onlineConsultationFees
          specialty {
            id
            name
            image
            userFriendlyNomenclature
          }
          doctorType
          doctorHospital {
            facility {
              id
              name
              streetLine1
              streetLine2
              streetLine3
              city
              facilityType
            }
          }
        }
        isActive
      }
      consultHours {
        consultMode
        endTime
        startTime
        weekDay
        isActive
        id
        actualDay
        consultType
        facility {
          id
        }
      }
      doctorNextAvailSlots {
        onlineSlot
        physicalSlot
      }
      doctorCardActiveCTA {
        ONLINE
        PHYSICAL
        DEFAULT
      }
      tessaroSync
    }
  }
`);

/**
 * doctors has no sub-selection, which GraphQL accepts only for leaf values, so its entries are not
 * typed field by field as they are in GET_PLATINUM_DOCTOR. Specialties and the two doctor counts
 * come back in the same response. The filter is nullable, so the query is valid without it.
 */
export const GET_DOCTOR_LIST = graphql(`
  query getDoctorList($filterInput: FilterDoctorInput) {
    getDoctorList(filterInput: $filterInput) {
      doctors
      specialties {
        id
        name
        specialtydisplayName
        image
        shortDescription
        symptoms
      }
      veloraDoctorCount
      partnerDoctorCount
    }
  }
`);

/**
 * All four filters are nullable and independent as far as GraphQL is concerned, so zone can be
 * sent without zoneType. Unlike the full profile, each doctor here has a flat fee, slot and
 * earliestSlotInMinutes, ready for a card. The pricing, availability and button selections match
 * those in GET_DOCTOR_DETAILS_BY_ID, so code for these parts can be shared.
 */
export const GET_PLATINUM_DOCTOR = graphql(`
  query getPlatinumDoctor($specialtyId: ID, $zoneType: ZoneType, $zone: String, $partnerDoctor: Boolean) {
    getPlatinumDoctor(
      specialtyId: $specialtyId
      zoneType: $zoneType
      zone: $zone
      partnerDoctor: $partnerDoctor
    ) {
      doctors {
        allowBookingRequest
        allowBookingRequestForOnline
        id
        displayName
        doctorType
        consultMode
        earliestSlotInMinutes
        doctorfacility
        fee
        specialistPluralTerm
        languages
        specialtydisplayName
        qualification
        experience
        photoUrl
        profile_deeplink
        slot
        thumbnailUrl
        availabilityTitle {
          AVAILABLE_NOW
          CONSULT_NOW
          DOCTOR_OF_HOUR
        }
        doctorPricing {
          slashed_price
          available_to
          status
          mrp
          appointment_type
          is_cashback_enabled
          cashback_amount
          bookingFee
          isBookingFeeExempted
        }
        doctorCardActiveCTA {
          ONLINE
          PHYSICAL
          DEFAULT
        }
      }
    }
  }
`);

/**
 * Filter choices depend on the specialty, so refetch them when it changes. Most groups are read
 * through name, but city pairs a state with its data, and brands add an image and brandName;
 * generic rendering code must handle those two apart.
 */
export const GET_DOCTORLIST_FILTERS = graphql(`
  query getDoctorListFilters($specialtyId: String!) {
    getDoctorListFilters(specialtyId: $specialtyId) {
      filters {
        city {
          state
          data
        }
        brands {
          name
          image
          brandName
        }
        language {
          name
        }
        experience {
          name
        }
        availability {
          name
        }
        fee {
          name
        }
        gender {
          name
        }
      }
    }
  }
`);

export const GET_DOCTORS_OF_THE_HOUR = graphql(`
  query getDoctorsOfTheHours($doctorsOfTheHourInput: DoctorsOfTheHourInput) {
    getDoctorsOfTheHours(doctorsOfTheHourInput: $doctorsOfTheHourInput) {
      doctorName
      specialtyName
      doctorId
      specialtyId
      experienceText
      thumbnailUrl
    }
  }
`);

export const GET_SECRETARY_DETAILS_BY_DOCTOR_ID = graphql(`
  query getSecretaryDetailsByDoctorId($doctorId: String!) {
    getSecretaryDetailsByDoctorId(doctorId: $doctorId) {
      id
      name
      mobileNumber
      isActive
    }
  }
`);

/**
 * Supplies both singular and plural terms for a specialist, so the interface need not build
 * plurals itself.
 */
export const GET_ALL_SPECIALTIES = graphql(`
  query getAllSpecialties($specialtyStatus: SPECIALTY_STATUS) {
    getAllSpecialties(specialtyStatus: $specialtyStatus) {
      id
      name
      image
      specialistSingularTerm
      specialistPluralTerm
      slugName
      userFriendlyNomenclature
      shortDescription
      symptoms
    }
  }
`);

/**
 * The operation name differs from its root field, so the result is read from
 * getPatientAllAppointments. Entries are appointments, not distinct doctors: a patient with three
 * appointments, two of them with one doctor, can yield that doctor twice. Deduplicate by
 * doctorInfo.id where a unique list is needed.
 */
export const GET_PATIENT_ALL_CONSULTED_DOCTORS = graphql(`
  query getPatientAllConsultedDoctors($patientId: String!) {
    getPatientAllAppointments(patientId: $patientId) {
      appointments {
        doctorInfo {
          id
          displayName
          specialty {
            image
            name
          }
          photoUrl
        }
      }
    }
  }
`);

/**
 * Looks up by mobile number rather than patient id, and pages with offset and limit. With a limit
 * of 10, the second page starts at offset 10. Each doctor is returned directly, with the consult
 * details nested inside, which is the reverse of GET_PATIENT_ALL_CONSULTED_DOCTORS.
 */
export const GET_PATIENT_PAST_CONSULTED_DOCTORS = graphql(`
  query getPatientPastConsultedDoctors($patientMobile: String, $offset: Int, $limit: Int) {
    getPatientPastConsultedDoctors(patientMobile: $patientMobile, offset: $offset, limit: $limit) {
      id
      fullName
      thumbnailUrl
      packages {
        id
        name
      }
      specialty {
        name
      }
      allowBookingRequest
      consultDetails {
        consultDateTime
        displayId
        appointmentId
        hospitalId
        hospitalName
        consultMode
        _Vari
        planDetails {
          planId
          subPlanId
          plansPurchasedWith
        }
      }
    }
  }
`);

/**
 * Narrowed to one plan and sub-plan, and all three ids are required. The root field is
 * getPlanConsultedDoctorsForPatient, longer than the operation name, so results must be read under
 * that key.
 */
export const GET_PAST_CONSULTED_DOCTORS = graphql(`
  query getPlanConsultedDoctors($patientId: String!, $planId: String!, $subPlanId: String!) {
    getPlanConsultedDoctorsForPatient(patientId: $patientId, planId: $planId, subPlanId: $subPlanId) {
      displayName
      doctorType
      id
      isActive
      photoUrl
      onBoardingSpecialtiesOfDoctorInPlan {
        specialityName
        specialtyId
      }
      doctorHospital {
        facility {
          city
        }
      }
      consultDetails {
        consultDateTime
        patientId
        planDetails {
          benefitId
          specialtyName
        }
      }
      specialty {
        name
        id
      }
    }
  }
`);

/**
 * Results sit under availalbeDoctors, spelled exactly so, because a selection has to use the
 * schema's own field name. Names arrive as separate first and last parts, unlike the displayName
 * selected elsewhere.
 */
export const CHOOSE_DOCTOR = graphql(`
  query getAvailableDoctors($ChooseDoctorInput: ChooseDoctorInput!) {
    getAvailableDoctors(ChooseDoctorInput: $ChooseDoctorInput) {
      availalbeDoctors {
        doctorId
        doctorPhoto
        doctorLastName
        doctorFirstName
        availableSlot
        specialityName
        experience
      }
    }
  }
`);

/**
 * availableSlots carries the bookable times, while slotCounts gives a number for each date, enough
 * to mark days in a calendar. Only this slot query selects isDelayExpected.
 */
export const GET_AVAILABLE_SLOTS = graphql(`
  query getDoctorAvailableSlots($DoctorAvailabilityInput: DoctorAvailabilityInput!) {
    getDoctorAvailableSlots(DoctorAvailabilityInput: $DoctorAvailabilityInput) {
      availableSlots
      isDelayExpected
      slotCounts {
        date
        slotCount
      }
    }
  }
`);

/**
 * Uses its own input type, so variables built for GET_AVAILABLE_SLOTS cannot be passed here
 * unchanged. The result lacks isDelayExpected, which shared slot code must allow for.
 */
export const GET_DOCTOR_PHYSICAL_AVAILABLE_SLOTS = graphql(`
  query getDoctorPhysicalAvailableSlots($DoctorPhysicalAvailabilityInput: DoctorPhysicalAvailabilityInput!) {
    getDoctorPhysicalAvailableSlots(DoctorPhysicalAvailabilityInput: $DoctorPhysicalAvailabilityInput) {
      availableSlots
      slotCounts {
        date
        slotCount
      }
    }
  }
`);

/**
 * Each entry names its doctorId, so match entries to doctors by that id and not by position.
 * availableSlot and physicalAvailableSlot are separate values.
 */
export const NEXT_AVAILABLE_SLOT = graphql(`
  query GetDoctorNextAvailableSlot($DoctorNextAvailableSlotInput: DoctorNextAvailableSlotInput!) {
    getDoctorNextAvailableSlot(DoctorNextAvailableSlotInput: $DoctorNextAvailableSlotInput) {
      doctorAvailalbeSlots {
        availableSlot
        doctorId
        physicalAvailableSlot
      }
    }
  }
`);
