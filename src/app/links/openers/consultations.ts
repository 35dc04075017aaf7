/*
 * Turns links about doctors, appointments, chat rooms and consultation packages into parameters
 * for their screens. The openers are looked up by route name, and some unpack several values from
 * the link's single id. They pass movedFrom on to openLinkedRoute, which puts the screen above a
 * deal page or above the tab bar. Where a chat room or a package lacks what it needs, the user
 * stays where they are.
 */
import { AppRoutes } from '@/common/routes';
import type { RoomOpening } from '@/components/consultations/room/core/types';
import { CommonBugFender, setBugFenderLog } from '@/platform/logging';
import { openLinkedRoute, send, stayHere } from '../openLinkedRoute';
import { DEEPLINK, isFromDeal, linkWords, type Openers } from './opener';

/** Opens the list of appointments, which then opens the appointment with the link's id. */
const appointment = (redirection: string, redirectAppointmentType: string) => (id?: string) =>
  openLinkedRoute(AppRoutes.Consult, {
    [redirection]: true,
    redirectedAptmntId: id,
    movedFrom: 'medibar',
    redirectAppointmentType,
  });

/**
 * These differ only in the flag they set and in the type of appointment; booking again uses the
 * same openers as the appointment's details.
 */
const chatOf = appointment('redirectToChatRoom', 'ONLINE');
const onlineAppointment = appointment('redirectToApmntDetail', 'ONLINE');
const clinicAppointment = appointment('redirectToApmntDetail', 'PHYSICAL');

const openChatRoom: Openers[string] = (link) => {
  // There is no room without the appointment, which the link's handler has looked up.
  if (!link.appointment) return stayHere();
  // A call type of "video" goes on as "VIDEO", and a missing one as an empty string. The presence
  // of voipAppointmentId alone decides isVoipCall.
  openLinkedRoute(
    AppRoutes.ChatRoom,
    {
      data: link.appointment as RoomOpening['data'],
      callType: link.voipCallType?.toUpperCase() ?? '',
      isCall: link.isCall,
      isVoipCall: Boolean(link.voipAppointmentId),
    },
    link.movedFrom,
  );
};

export const consultOpeners: Openers = {
  Consult: ({ movedFrom }) => openLinkedRoute(AppRoutes.Consult, { movedFrom: DEEPLINK }, movedFrom),

  Speciality(link) {
    void setBugFenderLog('APPS_FLYER_DEEP_LINK_COMPLETE', link.id);
    // The id packs up to three values by position: "12&online" gives speciality 12, consultation
    // type "online" and an empty doctor type.
    const [specialityId = '', typeOfConsult = '', doctorType = ''] = (link.id ?? '').split('&');
    const { dealId, urlParams, movedFrom } = link;
    openLinkedRoute(
      AppRoutes.DoctorSearchListing,
      {
        specialityId,
        typeOfConsult,
        doctorType,
        isDeeplink: true,
        movedFromDealPage: isFromDeal(link),
        dealId,
        urlParams: Array.isArray(urlParams) ? urlParams : undefined,
      },
      movedFrom,
    );
  },

  FindDoctors({ id, movedFrom }) {
    const [specialityId = '', city, brand] = linkWords(id);
    // A city needs at least one lower-case letter: "pune" is kept, while "500033" becomes
    // undefined.
    openLinkedRoute(
      AppRoutes.DoctorSearchListing,
      // A link may hold a pin code in place of the city.
      { specialityId, city: /[a-z]/.test(city ?? '') ? city : undefined, brand, isDeeplink: true },
      movedFrom,
    );
  },

  Doctor(link) {
    const { id, mediaSource, dealId, movedFrom } = link;
    openLinkedRoute(
      AppRoutes.DoctorDetails,
      {
        doctorId: id,
        fromDeeplink: true,
        mediaSource,
        isDeeplink: true,
        movedFromDealPage: isFromDeal(link),
        dealId,
      },
      movedFrom,
    );
  },

  // Both flags come from the same id, so one that contains both words sets both, and a missing id
  // sets neither.
  DoctorSearch: ({ id = '' }) =>
    send(AppRoutes.ConsultHomeScreen, {
      isDeeplink: true,
      isVideoConsultTabSelected: id.includes('online'),
      isHospitalTabSelected: id.includes('hospital'),
    }),

  // The id's content doesn't matter here: any id that isn't empty turns on the online mode.
  AllSpecialities: ({ id, movedFrom }) =>
    openLinkedRoute(
      AppRoutes.AllSpecialities,
      { isOnlineConsultMode: Boolean(id), isDeeplink: true },
      movedFrom,
    ),

  ChatRoom: openChatRoom,
  DoctorCall: openChatRoom,
  ConsultDetails: ({ id, movedFrom }) =>
    openLinkedRoute(AppRoutes.ConsultDetails, { CaseSheet: id }, movedFrom),
  chatroomredirect: ({ id }) => chatOf(id),
  appointmentdetail: ({ id }) => onlineAppointment(id),
  rebookonlineconsult: ({ id }) => onlineAppointment(id),
  appointmentdetailphysical: ({ id }) => clinicAppointment(id),
  rebookphysicalconsult: ({ id }) => clinicAppointment(id),

  consultpackagelist: ({ movedFrom }) => openLinkedRoute(AppRoutes.ConsultPackageList, undefined, movedFrom),

  consultpackage({ id, movedFrom }) {
    // Only the part before the first "&" names the plan: "onetap5&x" gives "onetap5", whose
    // beginning also marks it as a one-tap plan.
    const planId = id?.split('&')[0];
    if (!planId) return stayHere();
    const isOneTap = planId.startsWith('onetap');
    openLinkedRoute(AppRoutes.ConsultPackageDetail, { planId, isOneTap }, movedFrom);
  },

  consultpackagepurchased({ id, movedFrom }) {
    try {
      // Each word is read as a key and a value, but only the order counts: the first value is the
      // plan and the second the subscription. A word without "=" gives undefined, and the error
      // thrown below takes the same way out as any other failure: it is logged and the user stays.
      const [planId, subscriptionId] = linkWords(id).map((word) => word.split('=')[1]);
      if (!planId || !subscriptionId) throw new Error('The link names no bought package');
      openLinkedRoute(
        AppRoutes.ConsultPackagePostPurchase,
        {
          comingFrom: DEEPLINK,
          planId,
          subPlanId: planId,
          subscriptionId,
          onSubscriptionCancelled: () => {},
        },
        movedFrom,
      );
    } catch (error) {
      void CommonBugFender('Deeplink_ConsultPackagePostPurchase', error);
      stayHere();
    }
  },
};
