/*
 * Renders three of the popups and checks what the patient can see and do in them. The menu and the
 * progress bar are tested with plain props, whereas the questionnaire goes through `showTo` with a
 * mobile number and is driven by events fired at its web view.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { Alert } from 'react-native';
import { showTo } from '../../../../../jest/showScreen';
import { ChatBotPopup } from './ChatBotPopup';
import { ConsultProgressBar } from './ConsultProgressBar';
import { RescheduleCancelPopup } from './RescheduleCancelPopup';

// Each row gives the state, how often a press on the entry gets through, and the notes on show.
// The time contains a no-break space, which a plain space would not match.
test.each([
  ['soon', 0, ['Appointment starts in less than 15 minutes']],
  ['late', 0, ['Please wait till 4:40\u00a0pm for doctor to start consult.']],
  ['open', 1, []],
])('the menu of an appointment that is %s', async (when, presses, notes) => {
  const move = jest.fn();
  await render(
    <RescheduleCancelPopup
      appointmentDateTime={dayjs().hour(16).minute(30).toISOString()}
      isAppointmentStartsInFifteenMin={when === 'soon'}
      isAppointmentExceedsTenMin={when === 'late'}
      onPressRescheduleAppointment={move}
      onPressCancelAppointment={() => {}}
      closeModal={() => {}}
    />,
  );
  await userEvent.press(screen.getByText('Reschedule Appointment'));
  expect(move).toHaveBeenCalledTimes(presses);
  // The pattern fits both notes but neither entry title, so the open menu must yield an empty
  // list.
  expect(screen.queryAllByText(/minutes|wait/).map(({ props }) => props.children as string)).toEqual(notes);
});

test.each([0, 3] as const)('the steps up to %s are ticked', async (position) => {
  await render(<ConsultProgressBar currentPosition={position} />);
  // Positions count from 0, so position 0 already has one tick and position 3 has four.
  expect(screen.getAllByTestId('reachedStep')).toHaveLength(position + 1);
});

test('hears the end of the questions, from our own page alone', async () => {
  const mobile = '9813124001';
  const end = jest.fn();
  const leave = jest.fn();
  await showTo(mobile, () => (
    <ChatBotPopup visiblity appointmentId="one & two" onCloseClicked={end} onLeave={leave} />
  ));
  const page = await screen.findByTestId('webview');
  const address = page.props.source.uri as string;
  const { searchParams } = new URL(address);
  // The id holds spaces and an ampersand, so it comes back whole only if the address was encoded
  // properly.
  expect(searchParams.get('appointmentId')).toBe('one & two');
  expect(searchParams.get('utm_mobile_number')).toBe(`+91${mobile}`);

  const say = (data: string) => fireEvent(page, 'message', { nativeEvent: { data } });
  const arriveAt = (url: string) => fireEvent(page, 'navigationStateChange', { url, loading: false });
  const last = JSON.stringify({ endAssesment: true, msgData: [{ dynamicQuestions: [] }] });
  // These stand for text that does not parse, JSON without an object, and an object without the
  // closing flag.
  for (const other of ['not JSON', 'null', '{"msgData":[1]}']) await say(other);
  await arriveAt('https://elsewhere.example');
  // The same message is sent from another host and then from the page's own address; only the
  // second may count.
  await say(last);
  expect(end).not.toHaveBeenCalled();
  await arriveAt(address);
  await say(last);
  expect(end.mock.calls).toEqual([[[{ dynamicQuestions: [] }]]]);

  const tell = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  await fireEvent(page, 'error');
  expect(tell).toHaveBeenCalledTimes(1);
  expect(leave).toHaveBeenCalledTimes(1);
});
