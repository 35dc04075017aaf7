/*
 * Lists what a user can ask for help with, as plain data that trees.ts turns into trees and
 * articles. Units hold issues, and an issue may hold further issues and one article. Groups of
 * order statuses come first, because issues draw on them to say for which orders they are offered.
 * Everything is built once when the module loads and knows no user or order, so an article keeps a
 * marker where the order number goes in later.
 */
import { REFUND_TAKES } from '../core/refunds.ts';

/** One thing that a user may need help with. Texts are HTML. */
export type Issue = {
  /**
   * Articles are found by this key in one Map for all units, so two issues with an article must
   * not share it: the later would replace the earlier. Issues without an article may repeat a key,
   * as the one from notListed does in every unit.
   */
  key: string;
  name: string;
  /** Order statuses for which it is offered; none: whenever no order is chosen. */
  statuses?: string[];
  /**
   * Offers the issue when no order is chosen. It does not exclude statuses: notListed can set
   * both, and its issue then appears in either case.
   */
  withoutOrder?: boolean;
  needsFile?: boolean;
  leadsToReturn?: boolean;
  /** `{order}` in the text becomes the number of the order that the question is about. */
  article?: {
    /**
     * Only the first marker is replaced. Write it without a space before it, because the
     * replacement brings its own: "A refund{order} goes" becomes "A refund for order 25 goes", or
     * "A refund goes" without an order.
     */
    text: string;
    link?: { text: string; app: string };
    /** A form with words of its own for a user whom the text does not help. */
    further?: { title: string; subTitle: string };
    /**
     * Independent of further: the topic about Rx medicines sets both, the one about preparing for
     * a test hides the usual form without offering another, and the one about booking a doctor has
     * words for a form but leaves this unset.
     */
    hidesUsualForm?: boolean;
  };
  /**
   * Statuses are not inherited: in the older tree a parent that lacks a status is not offered for
   * it, even if an issue below it has that status.
   */
  issues?: Issue[];
};

export type Unit = { key: string; name: string; issues: Issue[] };

/**
 * Closes the list of each unit, for whatever the other issues do not cover. Without an argument it
 * has no statuses and shows only when no order is chosen. The key is the same everywhere, so it
 * does not tell which unit the issue came from.
 */
const notListed = (statuses: string[] = []): Issue => ({
  key: 'my_issue_not_listed',
  name: 'My issue is not listed',
  statuses,
  withoutOrder: true,
});

/**
 * The groups do not overlap, so a status belongs to one phase. A status missing from all three
 * brings up nothing in this unit, not even the entry for unlisted issues, because that one takes
 * its statuses from here too. A new order status therefore has to be added to a group.
 */
const medicines = {
  onTheWay: [
    'ORDER_PLACED',
    'ORDER_INITIATED',
    'ORDER_VERIFIED',
    'ORDER_CONFIRMED',
    'ORDER_BILLED',
    'PRESCRIPTION_UPLOADED',
    'PRESCRIPTION_CART_READY',
    'PRESCRIPTION_IN_VERIFICATION',
    'PRESCRIPTION_VERIFIED',
    'CONSULT_PENDING',
    'CONSULT_COMPLETED',
    'PAYMENT_SUCCESS',
    'ON_HOLD',
    'PACKED',
    'READY_TO_SHIP',
    'SHIPPED',
    'OUT_FOR_DELIVERY',
    'DELIVERY_ATTEMPTED',
  ],
  arrived: ['DELIVERED', 'PICKEDUP', 'PURCHASED_IN_STORE'],
  ended: [
    'CANCELLED',
    'CANCEL_REQUEST',
    'PAYMENT_FAILED',
    'RETURN_REQUESTED',
    'RETURN_REQUEST_CREATED',
    'RVP_ASSIGNED',
    'RETURN_REFUND_INITIATED',
    'RETURN_ACCEPTED',
    'RETURN_PICKUP',
    'RETURN_SUCCESSFUL',
  ],
};

const labTests = {
  before: [
    'PAYMENT_PENDING',
    'ORDER_INITIATED',
    'ORDER_PLACED',
    'PICKUP_REQUESTED',
    'PICKUP_CONFIRMED',
    'ORDER_RESCHEDULED',
    'PHLEBO_CHECK_IN',
  ],
  testing: [
    'PHLEBO_COMPLETED',
    'SAMPLE_COLLECTED',
    'SAMPLE_SUBMITTED',
    'SAMPLE_COLLECTED_IN_LAB',
    'SAMPLE_RECEIVED_IN_LAB',
    'SAMPLE_TESTED',
    'PARTIAL_ORDER_COMPLETED',
  ],
  reported: ['REPORT_GENERATED', 'ORDER_COMPLETED'],
  ended: ['ORDER_CANCELLED', 'ORDER_FAILED', 'PAYMENT_FAILED', 'REFUND_INITIATED', 'SAMPLE_REJECTED_IN_LAB'],
};

/**
 * NO_SHOW and CALL_ABANDON stand beside COMPLETED, so the topics about the consultation and a
 * missing prescription are offered for them as well. PAYMENT_FAILED is among the ended ones, which
 * is what offers the refund topic after a failed payment.
 */
const appointments = {
  before: ['PENDING', 'IN_PROGRESS', 'PAYMENT_PENDING', 'REQUESTED', 'CONFIRMED'],
  after: ['COMPLETED', 'NO_SHOW', 'CALL_ABANDON'],
  ended: ['CANCELLED', 'PAYMENT_FAILED'],
};

/**
 * Two issues share this object, each under its own key, so a change shows in both. REFUND_TAKES is
 * filled in as the module loads, whereas {order} has no dollar sign and stays in the text until an
 * article is asked for.
 */
const aboutRefunds: Issue['article'] = {
  text: `<p>A refund{order} goes back the way you paid. Banks usually need <b>${REFUND_TAKES}</b> to show it. Our <a href="/site/refund-policy">refund policy</a> tells more.</p>`,
};

/**
 * Joins the groups of one unit without removing repeats. None arise while the groups stay
 * disjoint; otherwise a status would appear twice in the visibleForStatus of the unlisted issue.
 */
const every = (groups: Record<string, string[]>) => Object.values(groups).flat();

/**
 * The order here is the order in both trees. doctor_appointments and lab_tests must keep their
 * keys, because trees.ts looks these two up and counts on finding them. For example, a medicine
 * order with DELIVERED is offered four issues: returning it, a problem with the items, the refund
 * status and the unlisted issue. PICKEDUP adds a fifth, the return to the store.
 */
export const units: Unit[] = [
  {
    key: 'medicines',
    name: 'Medicines',
    issues: [
      { key: 'order_delayed', name: 'My order is delayed', statuses: medicines.onTheWay },
      { key: 'cancel_the_order', name: 'I want to cancel my order', statuses: medicines.onTheWay },
      {
        key: 'i_would_like_to_return_the_order',
        name: 'I would like to return the order',
        statuses: [...medicines.arrived, 'RETURN_REQUEST_CREATED', 'RETURN_REFUND_INITIATED'],
        leadsToReturn: true,
      },
      {
        key: 'return_to_the_store',
        name: 'How do I return an item to the store?',
        statuses: ['PICKEDUP', 'PURCHASED_IN_STORE'],
        leadsToReturn: true,
        article: {
          text: '<p>Bring it unopened to the store where you got it, with its <b>bill</b>. It cannot be collected at your home.</p>',
        },
      },
      {
        key: 'issue_with_items_received',
        name: 'There is a problem with the items I received',
        statuses: medicines.arrived,
        issues: [
          {
            key: 'damaged_item',
            name: 'An item is damaged or has expired',
            statuses: medicines.arrived,
            needsFile: true,
            article: {
              text: '<p>Please do not use it, and keep it in its packing. A <b>photo</b> of it helps us to replace it sooner.</p>',
            },
          },
          {
            key: 'wrong_item',
            name: 'I received a wrong item',
            statuses: medicines.arrived,
            needsFile: true,
          },
          { key: 'missing_item', name: 'An item is missing', statuses: medicines.arrived },
          notListed(medicines.arrived),
        ],
      },
      {
        key: 'need_to_know_my_refund_status',
        name: 'I need to know my refund status',
        statuses: [...medicines.arrived, ...medicines.ended],
      },
      {
        key: 'how_to_order_with_prescription',
        name: 'How do I order with a prescription?',
        withoutOrder: true,
        article: {
          text: '<p>Open <b>Medicines</b>, choose <b>Upload prescription</b> and add a photo or a PDF. A pharmacist reads it and prepares your cart.</p>',
          link: { text: 'GO TO MEDICINES', app: 'vudovuderovozi://Medicine' },
        },
      },
      {
        key: 'which_medicines_need_prescription',
        name: 'Which medicines need a prescription?',
        withoutOrder: true,
        article: {
          text: '<p>Medicines marked <b>Rx</b> are sold on a valid prescription only. You can add it in the cart before you place the order.</p>',
          further: {
            title: 'I want to ask about a medicine',
            subTitle: 'Name the medicine and what you want to know',
          },
          hidesUsualForm: true,
        },
      },
      notListed(every(medicines)),
    ],
  },
  {
    key: 'lab_tests',
    name: 'Lab Tests',
    issues: [
      {
        key: 'sample_collector_late',
        name: 'Nobody has come to collect my sample',
        statuses: labTests.before,
      },
      {
        key: 'change_collection_time',
        name: 'I want another time for the sample collection',
        statuses: labTests.before,
        article: {
          text: '<p>Open the order under <b>My orders</b> and choose <b>Reschedule</b>. You see the times that are still free.</p>',
          link: { text: 'GO TO TESTS', app: 'vudovuderovozi://Test' },
        },
      },
      { key: 'report_delayed', name: 'My report is delayed', statuses: labTests.testing },
      {
        key: 'report_incorrect',
        name: 'Something in my report is not right',
        statuses: labTests.reported,
        needsFile: true,
      },
      {
        key: 'lab_test_refund',
        name: 'I need to know my refund status',
        statuses: labTests.ended,
        article: aboutRefunds,
      },
      {
        key: 'prepare_for_test',
        name: 'How do I prepare for a test?',
        withoutOrder: true,
        article: {
          text: '<p>The page of each test says whether you must fast and for how long. Water is allowed. Ask your doctor before you leave out a medicine.</p>',
          link: { text: 'GO TO TESTS', app: 'vudovuderovozi://Test' },
          hidesUsualForm: true,
        },
      },
      notListed(every(labTests)),
    ],
  },
  {
    key: 'doctor_appointments',
    name: 'Appointments',
    issues: [
      { key: 'doctor_not_joined', name: 'The doctor has not joined', statuses: appointments.before },
      {
        key: 'change_appointment',
        name: 'I want to reschedule or cancel',
        statuses: appointments.before,
        article: {
          text: '<p>Open the appointment under <b>Appointments</b> and choose <b>Reschedule</b> or <b>Cancel</b>.</p>',
          link: { text: 'GO TO CONSULT', app: 'vudovuderovozi://Consult' },
        },
      },
      {
        key: 'prescription_not_received',
        name: 'I have not received my prescription',
        statuses: appointments.after,
      },
      {
        key: 'consult_quality',
        name: 'I was not satisfied with the consultation',
        statuses: appointments.after,
        issues: [
          { key: 'poor_connection', name: 'The call was interrupted', statuses: appointments.after },
          { key: 'too_short', name: 'I had too little time', statuses: appointments.after },
          notListed(appointments.after),
        ],
      },
      {
        key: 'consult_refund',
        name: 'I need to know my refund status',
        statuses: appointments.ended,
        article: aboutRefunds,
      },
      {
        key: 'how_to_book_a_doctor',
        name: 'How do I book a doctor?',
        withoutOrder: true,
        article: {
          text: '<p>Choose a speciality or search for a doctor, pick a time, and pay. Online consultations take place in this application.</p>',
          link: { text: 'FIND A DOCTOR', app: 'vudovuderovozi://DoctorSearch' },
          further: { title: 'I cannot find a doctor', subTitle: 'Tell us what you need a doctor for' },
        },
      },
      notListed(every(appointments)),
    ],
  },
  {
    key: 'health_records',
    name: 'Account & Health Records',
    issues: [
      {
        key: 'correct_profile',
        name: 'My name, date of birth or gender is wrong',
        withoutOrder: true,
        needsFile: true,
      },
      { key: 'record_missing', name: 'A record of mine is missing', withoutOrder: true },
      notListed(),
    ],
  },
  {
    key: 'orvana_membership',
    name: 'Orvana Membership',
    issues: [
      { key: 'benefit_not_applied', name: 'A benefit was not applied', withoutOrder: true },
      { key: 'membership_payment', name: 'I paid but am not a member yet', withoutOrder: true },
      notListed(),
    ],
  },
  {
    key: 'onevelora_membership',
    name: 'OneVelora Membership',
    issues: [{ key: 'credits_missing', name: 'Health credits are missing', withoutOrder: true }, notListed()],
  },
  {
    key: 'vaccination',
    name: 'Vaccination',
    issues: [
      { key: 'vaccination_booking', name: 'I need help with a booking', withoutOrder: true },
      { key: 'vaccination_certificate', name: 'I need my certificate', withoutOrder: true },
      notListed(),
    ],
  },
  {
    key: 'unsubscribe',
    name: 'Unsubscribe',
    issues: [
      { key: 'stop_messages', name: 'I want no more offers by SMS or e-mail', withoutOrder: true },
      notListed(),
    ],
  },
  {
    key: 'voz',
    name: 'VOZ Health Week',
    issues: [{ key: 'voz_registration', name: 'I could not take part', withoutOrder: true }, notListed()],
  },
];
