/*
 * Runs the account and help documents against the backend from one table that tells, for each
 * document, which variables to send for a given owner. The member helper signs a number in and
 * collects the ids that the table needs from that number's own data. One test runs the table as
 * the owner and expects answers; the other runs operations with one member's ids through another
 * member's client and expects refusals. Both rely on the numbers having a family, an address and a
 * ticket in the backend's data.
 */
import { documentTable } from '../../../jest/documentTable';
import { signInForTests } from '../../../jest/signIn';
import * as addresses from '@/graphql/documents/account/addresses';
import * as appVersion from '@/graphql/documents/account/appVersion';
import * as devices from '@/graphql/documents/account/devices';
import * as feedback from '@/graphql/documents/account/feedback';
import * as notificationSettings from '@/graphql/documents/account/notificationSettings';
import * as profiles from '@/graphql/documents/account/profiles';
import * as referral from '@/graphql/documents/account/referral';
import * as segments from '@/graphql/documents/account/segments';
import * as conversation from '@/graphql/documents/help/conversation';
import * as tickets from '@/graphql/documents/help/tickets';
import * as topics from '@/graphql/documents/help/topics';

/**
 * Spreading puts the exports of all these modules into one object keyed by export name. A name
 * exported by two of them would keep only the later document.
 */
const documents = {
  ...profiles,
  ...addresses,
  ...appVersion,
  ...devices,
  ...feedback,
  ...notificationSettings,
  ...referral,
  ...segments,
  ...topics,
  ...tickets,
  ...conversation,
};
/**
 * Ties the table below to the documents: a document added to one of the modules does not
 * type-check until it has its variables here.
 */
type Name = keyof typeof documents;

/** Whose data an operation touches. */
type Owner = {
  mobileNumber: string;
  patientId: string;
  childId: string;
  uhid: string;
  childUhid: string;
  addressId: string;
  ticketId: string;
  /**
   * The patient id of another member, used as the referrer; it is empty unless one is passed to
   * member.
   */
  friendId: string;
};

/**
 * Shared by saving and updating, which differ only in the id sent along: the patient's for a new
 * address, the address's own for a change.
 */
const address = { addressLine1: '12, Lake Road', zipcode: '500033' };

/** What the application sends with each document; deletions come last. */
const variables: Record<Name, (owner: Owner) => object> = {
  GET_CURRENT_PATIENTS: () => ({ deviceType: 'ANDROID', deviceToken: '', deviceOS: '', referralCode: '' }),
  GET_PATIENTS_MOBILE: ({ mobileNumber }) => ({ mobileNumber }),
  GET_PATIENTS_MOBILE_WITH_HISTORY: ({ mobileNumber }) => ({ mobileNumber }),
  // The relation is a daughter, so the rule of one profile for the user does not stand in the way.
  // The name and birth date together are enough for a hospital id.
  ADD_NEW_PROFILE: ({ mobileNumber }) => ({
    PatientProfileInput: {
      firstName: 'Nila',
      lastName: 'Rao',
      dateOfBirth: '2020-02-29',
      gender: 'FEMALE',
      relation: 'DAUGHTER',
      emailAddress: '',
      photoUrl: '',
      mobileNumber,
    },
  }),
  // Sends only the email address; fields left out of an edit stay as they are.
  EDIT_PROFILE: ({ childId }) => ({ editProfileInput: { id: childId, emailAddress: 'child@example.com' } }),
  // The device code phone-1 returns in GET_DEVICE_TOKEN_COUNT below, which counts the numbers
  // recorded under it.
  UPDATE_PATIENT: ({ patientId, mobileNumber }) => ({
    patientInput: { id: patientId, mobileNumber, uhid: '', whatsappOptIn: true, deviceCode: 'phone-1' },
  }),
  UPDATE_PATIENT_MEDICAL_PARAMETERS: ({ patientId }) => ({
    patientMedicalParameters: { patientId, height: '165', weight: '60', bloodGroup: 'OPositive' },
  }),
  // Links the child under the member; the entry after it names the same pair and takes the link
  // apart again.
  LINK_UHID: ({ uhid, childUhid }) => ({ primaryUhid: uhid, linkedUhids: [childUhid] }),
  UNLINK_UHID: ({ uhid, childUhid }) => ({ primaryUhid: uhid, unlinkUhids: [childUhid] }),
  GET_PATIENT_ADDRESS_LIST: ({ patientId }) => ({ patientId }),
  SAVE_PATIENT_ADDRESS: ({ patientId }) => ({ PatientAddressInput: { patientId, ...address } }),
  UPDATE_PATIENT_ADDRESS: ({ addressId }) => ({ UpdatePatientAddressInput: { id: addressId, ...address } }),
  SET_DEFAULT_ADDRESS: ({ addressId }) => ({ patientAddressId: addressId }),
  CHECK_DEPRECATED_APP_VERSION: () => ({ isAppVersionDeprecatedInput: { os: 'ANDROID', version: '9.0.0' } }),
  UPDATE_PATIENT_APP_VERSION: ({ patientId }) => ({ patientId, appVersion: '9.0.0', osType: 'ANDROID' }),
  // Stores push-1, the token that DELETE_DEVICE_TOKEN names further down.
  SAVE_DEVICE_TOKEN: ({ patientId }) => ({
    SaveDeviceTokenInput: { deviceType: 'ANDROID', deviceToken: 'push-1', deviceOS: '', patientId },
  }),
  SAVE_VOIP_DEVICE_TOKEN: ({ patientId }) => ({ voipPushTokenInput: { patientId, voipToken: 'voip-1' } }),
  DELETE_DEVICE_TOKEN: ({ patientId }) => ({ deviceToken: 'push-1', patientId }),
  GET_DEVICE_TOKEN_COUNT: () => ({ deviceCode: 'phone-1' }),
  // Asks for the same transaction that the next entry gives feedback on. An empty list is an
  // answer as well, so the reading may come first.
  GET_PATIENT_FEEDBACK: ({ patientId }) => ({ patientId, transactionId: '7001' }),
  ADD_PATIENT_FEEDBACK: ({ patientId }) => ({
    patientFeedbackInput: { patientId, feedbackType: 'PHARMACY', transactionId: '7001', rating: 'GREAT' },
  }),
  GET_NOTIFICATION_SETTINGS: ({ patientId }) => ({ patient: patientId }),
  SAVE_NOTIFICATION_SETTINGS: ({ patientId }) => ({
    notificationSettingsInput: { patient: patientId, paymentNotification: false },
  }),
  UPDATE_WHATSAPP_STATUS: ({ patientId }) => ({ patientId, whatsAppConsult: true, whatsAppMedicine: true }),
  GET_CAMPAIGN_ID_FOR_REFERRER: () => ({}),
  GET_REWARD_ID: () => ({ reward: 'HC' }),
  GET_HC_REFREE_RECORD: ({ patientId }) => ({ id: patientId }),
  // Needs two different members: the caller as referee and the friend as referrer.
  INSERT_REFEREE_DATA_TO_REFERRER: ({ patientId, friendId }) => ({
    referralDataInput: { refereeId: patientId, referrerId: friendId, deviceOS: 'ANDROID' },
  }),
  GET_SEGMENT_FOR_SCREENS: () => ({ screens: ['consult_home'] }),
  GET_USER_PROFILE_TYPE: ({ mobileNumber }) => ({ mobileNumber }),
  GET_HELP_SECTION_QUERIES: () => ({}),
  GET_HELP_TICKET_CATEGORIES: () => ({}),
  GET_DYNAMIC_KB: ({ patientId }) => ({
    orderId: 0,
    orderType: 'PHARMACY',
    categoryCodeKey: 'how_to_book_a_doctor',
    patientId,
  }),
  SEND_HELP_EMAIL: ({ patientId }) => ({ HelpEmailInput: { patientId, category: 'Medicines', reason: 'A' } }),
  CREATE_HELP_TICKET: ({ patientId }) => ({
    createHelpTicketHelpEmailInput: { patientId, category: 'Medicines', reason: 'B' },
  }),
  GET_LATEST_OPEN_TICKET: () => ({ OrderId: 7001 }),
  GET_RECENT_UNRESOLVED_TICKET: () => ({}),
  GET_HELPDESK_TICKETS: () => ({}),
  GET_HELPDESK_TICKET_CONVERSATION: ({ ticketId }) => ({ ticketId }),
  GET_TICKET_FEEDBACK_DATA: ({ ticketId }) => ({ ticketId, ticketStatus: 'Resolved' }),
  UPDATE_FEEDBACK_ON_TICKET: ({ ticketId }) => ({
    UpdateTicketFeedbackInput: { ticketId, feedbackScore: -1, isFeedbackSkipped: false },
  }),
  ADD_COMMENTS_HELPDESK_TICKET: ({ ticketId }) => ({
    AddCommentHelpdeskTicketInputType: { ticketId, comment: 'Thank you' },
  }),
  DELETE_PATIENT_ADDRESS: ({ addressId }) => ({ id: addressId }),
  // The child is also named by the edit and by both link entries, which could not find it once it
  // is gone.
  DELETE_PROFILE: ({ childId }) => ({ patientId: childId }),
};
const { run, unanswered, touching, notRefused } = documentTable(documents, variables);

/** A member with a family, addresses and tickets. */
async function member(mobile: string, friendId = '') {
  // Later queries run through this signed-in client, so the ids gathered are those the backend
  // gives to this number.
  const { client } = await signInForTests(mobile);
  const mobileNumber = `+91${mobile}`;
  const family = await client.query({ query: profiles.GET_PATIENTS_MOBILE, variables: { mobileNumber } });
  const people = family.data.getPatientByMobileNumber?.patients ?? [];
  // Takes the first person as the member and the last as the child. In a family of one, both would
  // be the same person, and deleting the child would be refused.
  const [self, child] = [people.at(0), people.at(-1)];
  const patientId = self?.id ?? '';
  const saved = await client.query({ query: addresses.GET_PATIENT_ADDRESS_LIST, variables: { patientId } });
  const raised = await client.query({ query: tickets.GET_HELPDESK_TICKETS });
  const owner: Owner = {
    mobileNumber,
    patientId,
    childId: child?.id ?? '',
    uhid: self?.uhid ?? '',
    childUhid: child?.uhid ?? '',
    addressId: saved.data.getPatientAddressList?.addressList?.[0]?.id ?? '',
    ticketId: raised.data.getHelpdeskTicketsv2?.tickets?.[0]?.id ?? '',
    friendId,
  };
  return { client, owner };
}

test('every document is answered for a member', async () => {
  // The friend signs in first because the second member's referral needs the friend's patient id.
  const friend = await member('9811000001');
  const { client, owner } = await member('9811000002', friend.owner.patientId);
  // No ticket of that order is open.
  expect(await unanswered(client, owner)).toEqual([expect.stringContaining('GET_LATEST_OPEN_TICKET')]);
});

test('nobody reads or changes what belongs to another number', async () => {
  const asha = await member('9811000003');
  const { client, owner } = await member('9811000004');
  // Reads through her own client, so the comparison shows what she would see herself: her people,
  // addresses and tickets.
  const hers = () =>
    Promise.all(
      (['GET_PATIENTS_MOBILE', 'GET_PATIENT_ADDRESS_LIST', 'GET_HELPDESK_TICKETS'] as const).map((name) =>
        run(asha.client, name, asha.owner),
      ),
    );
  const before = await hers();
  const asked = touching(asha.owner, {} as Owner);
  // Keeps the test from passing on a short or empty list, for which the refusals below would prove
  // little.
  expect(asked.length).toBeGreaterThan(25);
  // The operation removes only a token of the caller's own, and says so.
  expect(await notRefused(client, asha.owner, asked, owner)).toEqual([
    expect.stringMatching(/^DELETE_DEVICE_TOKEN: .*"status":false/),
  ]);
  // A refusal alone is not enough, since an operation could change something before it throws;
  // this compares her data with the state from before.
  expect(await hers()).toEqual(before);
});
