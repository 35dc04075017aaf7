/**
 * Builds the list of cancellation reasons that the application shows, from groups of texts. This
 * label doubles as the marker for the reason that needs a typed comment of at least 10 characters.
 */
const other = 'Others (please specify)';

/** Why people cancel: groups and what they pick in them. Some reasons have an answer that may change their mind. */
const groups: Record<string, Record<string, string>> = {
  'Delivery takes too long': {
    'I need the medicines sooner': 'Your order is already being prepared.',
    'I will not be at home': 'You can give the delivery code to whoever receives the order.',
    [other]: '',
  },
  'I ordered by mistake': {
    'Wrong medicine or quantity': '',
    'Wrong address': '',
    'I placed the order twice': '',
    [other]: '',
  },
  'I no longer need the medicines': {
    'My doctor changed the prescription': '',
    'I bought them elsewhere': '',
    [other]: '',
  },
};

/**
 * Ids, codes and sort orders come from positions: the first reason of the second group is CR21.
 * Inserting or moving an entry changes the codes after it, which cancelMedicineOrderOMS looks up.
 * An empty answer switches the nudge off.
 */
export const cancelReasons = Object.entries(groups).map(([bucketName, reasons], group) => ({
  id: String(group + 1),
  bucketName,
  sortOrder: group + 1,
  reasons: Object.entries(reasons).map(([description, nudge], at) => ({
    reasonCode: `CR${group + 1}${at + 1}`,
    description,
    displayMessage: description,
    isUserReason: true,
    sortOrder: at + 1,
    config: {
      userCommentRequired: description === other,
      commentMinLength: description === other ? 10 : 0,
      commentMaxLength: 250,
    },
    nudgeConfig: { enabled: nudge !== '', message: nudge },
  })),
}));
