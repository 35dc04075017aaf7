import type { Page } from 'playwright-core';
import { anotherPhone, signIn, type Journey } from './support.ts';

/**
 * A family has one number on two phones. A call of the doctor rings on both until one of them has answered it, and
 * both say that the consultation is over.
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
  const rings = (phone: Page, kind: string) =>
    phone
      .getByRole('dialog', { name: / is calling you$/ })
      .getByText(kind, { exact: true })
      .waitFor();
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
  await doctor('endCall', { kind: 'video' });
  await isSilent();

  await doctor('audioCall');
  await onBoth((phone) => rings(phone, 'Audio call'));
  await press(first, 'ACCEPT');
  await first.getByText('Connecting Call...').waitFor();
  await isSilent();
  await doctor('endCall', { kind: 'audio', duration: '00 : 05' });
  await first.getByText('Call has been ended by doctor.').waitFor();
  await first.getByRole('button', { name: 'End call' }).waitFor({ state: 'detached' });

  // The phone in the consult room does not ring.
  await doctor('videoCall');
  await rings(second, 'Video call');
  await first.getByRole('button', { name: /^JOIN CALL/ }).waitFor();
  if (await accept(first).count()) throw new Error('The phone in the consult room rings.');
  await press(second, 'REJECT');
  // That leads into the consult room, too, which also tells of earlier consultations with this doctor.
  await second
    .getByText(/has joined the consultation/)
    .last()
    .waitFor();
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
