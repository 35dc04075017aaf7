import type { Page } from 'playwright-core';
import { anotherPhone, signIn, type Journey } from './support.ts';

/**
 * A family has one number on two phones. Whether a call of the doctor rings, was missed, rejected or taken, and on
 * which phone, both say the same, and also that the consultation is over.
 */
const twoPhones: Journey = async (given) => {
  const { page: first, backend } = given;
  const mobile = '9800000147';
  const second = await anotherPhone(first);
  const phones = [first, second];
  const onBoth = <Result>(act: (phone: Page) => Promise<Result>) => Promise.all(phones.map(act));
  const press = (phone: Page, name: string) => phone.getByRole('button', { name, exact: true }).click();

  for (const phone of phones) {
    await phone.context().grantPermissions(['camera', 'microphone']);
    await signIn({ ...given, page: phone }, mobile);
    await phone.getByRole('tab').first().waitFor();
  }
  const { id } = (await backend.post('doctor', { mobile, step: 'now' })) as { id: string };
  const doctor = (step: string, more = {}) =>
    backend.post('doctor', { mobile, appointment: id, step, ...more });
  await doctor('start');

  const accept = (phone: Page) => phone.getByRole('button', { name: 'ACCEPT' });
  const rings = (kind: string) =>
    onBoth(async (phone) => {
      const question = phone.getByRole('dialog', { name: / is calling you$/ });
      await question.getByText(kind, { exact: true }).waitFor();
    });
  const isSilent = () => onBoth((phone) => accept(phone).waitFor({ state: 'detached' }));

  // A journey cannot see when the application has begun to listen, so the first call is repeated.
  const isRinging = async () => (await onBoth((phone) => accept(phone).isVisible())).every(Boolean);
  for (let tries = 0; tries < 10 && !(await isRinging()); tries++) {
    await doctor('videoCall');
    await onBoth((phone) =>
      accept(phone)
        .waitFor({ timeout: 3000 })
        .catch(() => {}),
    );
  }
  await rings('Video call');
  await doctor('endCall', { kind: 'video' });
  await onBoth(async (phone) => {
    await phone.getByRole('dialog', { name: /^You missed a call of / }).waitFor();
    await press(phone, 'OK, GOT IT');
  });
  await isSilent();

  for (const [taker, other] of [phones, phones.toReversed()] as [Page, Page][]) {
    await doctor('audioCall');
    await rings('Audio call');
    await press(taker, 'ACCEPT');
    await taker.getByText('Connecting Call...').waitFor();
    await other.getByText(/^You are in a call with .* on another phone$/).waitFor();
    await isSilent();
    await doctor('endCall', { kind: 'audio', duration: '00 : 05' });
    await taker.getByText('Call has been ended by doctor.').waitFor();
    await onBoth((phone) => phone.getByText(/on another phone$/).waitFor({ state: 'detached' }));
    await taker.getByRole('button', { name: 'End call' }).waitFor({ state: 'detached' });
  }

  // The doctor hangs up when one of them rejects the call.
  await doctor('videoCall');
  await rings('Video call');
  await press(second, 'REJECT');
  await first.getByRole('dialog', { name: /^You missed a call of / }).waitFor();
  await press(first, 'OK, GOT IT');
  await isSilent();

  await doctor('end');
  await onBoth(async (phone) => {
    await phone.getByText('We value your feedback! :)').waitFor();
    await phone.keyboard.press('Escape');
    await press(phone, 'Back');
    await phone
      .getByText(/Your prescription follows$/)
      .first()
      .click();
    await phone.getByText('CONSULT ROOM', { exact: true }).waitFor();
  });
  // What the doctor's coming has announced is old by now.
  await backend.post('push', { mobile, data: { type: 'chat_room', appointmentId: id } });
  await doctor('write', { text: 'Get well soon' });
  await onBoth(async (phone) => {
    await phone.getByText('Get well soon').waitFor();
    if (await phone.getByText(/^JOIN/).count())
      throw new Error('There is a call to join after the consultation.');
  });
  await second.context().close();
};

export default twoPhones;
