/*
 * Renders the help article page and follows it from the shown answer to a raised enquiry, then
 * checks which of the further-help cards appear for different issue settings. The first test
 * replaces the link router port to see where the answer's link leads, and reads the ticket back
 * from the back end. The table test passes its own message in place of the answer and varies only
 * the parameters.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { GET_HELPDESK_TICKETS } from '@/graphql/documents/help/tickets';
import { ports } from '@/helpers/ports';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import { signInForTests } from '../../../../jest/signIn';
import { press } from '../testFrame';
import { NeedHelpContentView } from './NeedHelpContentView';
import type { ArticleParams } from './params';

const open = (mobile: string, params: ArticleParams) =>
  showWidget(mobile, NeedHelpContentView, [AppRoutes.HelpChatScreen], undefined, params);

const howToOrder = {
  codeKey: 'how_to_order_with_prescription',
  displayName: 'How do I order with a prescription?',
};

test('an answer leads on, and leaves a way to ask', async () => {
  const mobile = '9800320511';
  const pushTheView = jest.fn();
  // This router takes as route whatever follows the double slash, so a link ending in //Medicine
  // gives the route Medicine with an empty id.
  ports.linkRouter = {
    handleOpenURL: (link) => ({ routeName: link.split('//')[1], id: '' }),
    pushTheView,
  };
  await open(mobile, {
    selectedItem: howToOrder,
    queryIdLevel1: 'medicines',
    queryName1: 'Medicines',
    queryName2: 'Ordering',
  });
  await screen.findByText('Upload prescription');
  await fireEvent.press(screen.getByText('GO TO MEDICINES'));
  expect(pushTheView).toHaveBeenCalledWith({ routeName: 'Medicine', id: '' });
  await toldBy(mobile, 'Help CTA Clicked', {
    'CTA Name': 'GO TO MEDICINES',
    'C2 Help Name': howToOrder.displayName,
    'Navigation Source': 'C2 Help',
  });

  await press('My issue is still not resolved');
  await fireEvent.changeText(screen.getByPlaceholderText('Please provide more details'), 'No cart came');
  await press('RAISE AN ENQUIRY');
  // Level 4 follows from queryName2 being given; without it the conversation would open at level
  // 3.
  expect(await whereItLed()).toEqual([AppRoutes.HelpChatScreen, expect.objectContaining({ level: 4 })]);
  const { client } = await signInForTests(mobile);
  const { data } = await client.query({ query: GET_HELPDESK_TICKETS });
  // The newest ticket is expected first. Its subject is the name of the chosen issue, below the
  // category Ordering.
  expect(data.getHelpdeskTicketsv2!.tickets![0]).toMatchObject({
    type: 'Medicines',
    category: 'Ordering',
    subject: howToOrder.displayName,
  });
});

const config = { canRaiseTicket: true, title: 'Something else?', subTitle: 'Write to us' };
// The general card shows unless checkIssueNotListedConfig is set, and the own card needs a config
// with canRaiseTicket. The first row sets no flag and so expects both; the last has isTatBreached
// false, which removes both whatever the issue says.
test.each<[string, ArticleParams, string[]]>([
  [
    'by its own question',
    { selectedItem: { metadata: { kbs: [{ issueNotListedConfig: config }] } } },
    ['general', 'own'],
  ],
  [
    'by its own question alone',
    {
      selectedItem: {
        metadata: { kbs: [{ checkIssueNotListedConfig: true, issueNotListedConfig: config }] },
      },
    },
    ['own'],
  ],
  ['not at all', { selectedItem: { metadata: { kbs: [{ checkIssueNotListedConfig: true }] } } }, []],
  ['not while the order is in time', { isTatBreached: false }, []],
])('an issue offers further help %s', async (_, params, cards) => {
  const orderDelayedMessage = 'It comes <b style="background-color: yellow">today</b>';
  await open('9700320512', { ...params, orderDelayedMessage });
  // The message brings a yellow background of its own, which the page must drop while keeping the
  // text.
  expect(await screen.findByText('today')).not.toHaveStyle({ backgroundColor: 'yellow' });
  const isShown = (title: string) => screen.queryByRole('button', { name: title }) !== null;
  expect(isShown('My issue is still not resolved')).toBe(cards.includes('general'));
  expect(isShown('Something else?')).toBe(cards.includes('own'));
});
