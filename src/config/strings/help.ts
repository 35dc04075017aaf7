/**
 * Words the help section: lists of earlier enquiries, the conversation on a ticket, and the form
 * for a new one. The first object holds the labels around tickets and orders, the second the texts
 * on a single issue, including contact details and uploads. Labels such as 'Ordered on - ' end in
 * a separator and a space because a date or time is to follow; without it the two would run
 * together.
 */
export const needHelpScreen = {
  view_previous_tickets: 'View previous tickets',
  click_here: 'Click here ',
  view_previous_enquiries: 'VIEW PREVIOUS ENQUIRIES',
  view_previous_enquiries_small: 'View previous enquiries',
  reopen_ticket: 'REOPEN TICKET',
  whatsapp_with_us: 'WhatsApp with us',
  no_conversation_till_now: 'No conversation till now !',
  ticket_creation_lag_time:
    'It usually takes 10 seconds to submit your ticket, we will update you here once its done.',
  issue_not_related_to_order: 'Issue not related to an order',
  this_ticket_has_been_resolved: 'This ticket has been resolved :',
  please_reply_if_you_need_help: 'Please reply if you still need help',
  customer_response_awaited: 'Customer Response Awaited:',
  kindly_type_your_response: 'Kindly type your response below',
  please_note: 'Please Note: ',
  upload_any_one_image: 'Upload any one supporting image, so that our team can quickly resolve your issue',
  ordered_on: 'Ordered on - ',
  delivered_on: 'Delivered on - ',
  est_delivery_on: 'Est. Delivery on - ',
  sample_collected_on: 'Sample Collected on - ',
  est_pickup_time: 'Est. Pickup Time - ',
  est_report_publish_time: 'Est. Report Publish Time - ',
} as const;

/**
 * The first two texts form a pair chosen by whether the delivery time has been exceeded. Both need
 * {{medicineOrderStatus}}, but only tatBreachedFalse holds {{etd}}: once an order is late, no new
 * delivery time is promised. With the status Packed, both begin 'Your order status is Packed.' A
 * caller that leaves a placeholder unfilled shows the braces to the user. The limit of 5 MB is
 * written out in file_size_info_msg and in file_size_error, so both have to change together, along
 * with whatever check enforces it.
 */
export const needHelpQueryDetails = {
  tatBreachedTrue:
    'Your order status is {{medicineOrderStatus}}. Due to heavy order volumes, we are facing unexpected delays in shipping. We sincerely apologize for the inconvenience. We are working proactively to deliver at the earliest.',
  tatBreachedFalse:
    'Your order status is {{medicineOrderStatus}}. You will receive your order by {{etd}}. We are working proactively to deliver at the earliest.',
  message:
    'Your order is processed. If you still wish to cancel, please reject the delivery at your doorstep.',
  contact_details: 'Contact Details',
  contact_info:
    'All information will be shared through the email id mentioned below. Please make sure its is correct and active:',
  mandatory_email: 'Your email id (Mandatory)',
  valid_email_msg: 'Please enter your valid email address',
  file_size_info_msg: 'Make sure the file size of the image you upload is less than 5MB',
  camera: 'Camera',
  photo_library: 'Photo Library',
  upload_pdf: 'Upload PDF',
  upload_failed: 'UPLOAD FAILED:',
  file_size_error: 'The following files exceed the 5 MB size limit. Please resize and try uploading again:',
  my_issue_not_listed: 'My issue is not listed',
  ticket_already_exists: 'Ticket already exists!',
  ticket_already_exists_redirect_message: 'We are redirecting you to the previous ticket chat',
  C2_HELP_KB: 'C2 Help KB',
  C1_HELP_KB: 'C1 Help KB',
} as const;
