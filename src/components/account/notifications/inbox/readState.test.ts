/*
 * Checks `withReadState` with one answer that mixes good, repeated and unreadable entries.
 */
import { withReadState } from './readState';

/**
 * The inner `id` decides what is a repeat and `_id` finds the read state, so the two can be set
 * apart.
 */
const sent = (id: string, content: unknown, _id = id) => ({
  _id,
  notificatio_details: { id, push_notification_content: JSON.stringify(content) },
});
const to = (actionLink: string) => ({ title: 'T', message: 'M', cta: { actionLink } });

test('keeps what leads somewhere in the application, once, and read where it was read', () => {
  // '3' names a screen without an action, '4' is malformed percent encoding, and '{' and '' are
  // not JSON.
  const answer = [
    sent('1', to('vudovuderovozi://Medicine?utm_source=push')),
    sent('2', to('vudovuderovozi://w://p/open_url_in_browser/Doctor?abc')),
    sent('3', to('vudovuderovozi://OrderDetails?1')),
    sent('1', to('vudovuderovozi://Test'), 'again'),
    sent('4', to('%E0%A4%A')),
    { _id: 'broken', notificatio_details: { id: '5', push_notification_content: '{' } },
    { _id: 'empty', notificatio_details: { id: '6', push_notification_content: '' } },
    sent('7', to('vudovuderovozi%3A%2F%2FConsult')),
  ];
  // '1' was read and stays so; 'gone' was not sent again and drops out.
  const kept = [
    { _id: '1', isActive: false },
    { _id: 'gone', isActive: true },
  ];
  expect(withReadState(answer, kept).map(({ _id, isActive }) => [_id, isActive])).toEqual([
    ['1', false],
    ['2', true],
    ['7', true],
  ]);
});
