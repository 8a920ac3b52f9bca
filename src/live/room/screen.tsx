/*
 * Runs the entry form of the classroom. The link fills in lesson and code, and a token in it makes
 * this person the teacher. `enter` checks the fields, ends the device test, asks the cloud
 * function for credentials and passes them to `enterLesson`, which shows the room. After a
 * failure, or when the service puts the person out, the form opens again. Failed devices are kept
 * in `failures`, from which `WaysOn` offers a way in without them.
 */
import { render } from 'preact';
import type {} from '@/cloud/cloudbase';
import { byId } from '@/lib/page/by-id';
import { whenBack } from '@/lib/page/when-back';
import { type ClassRoomRequestRecord, classRoom, type Reply, type RoomCredentials } from '../class-room';
import { readInvitation } from './address';
import { deviceTest, whileAsking } from './device-test';
import { DeviceFailure, type Part } from './devices';
import { enterLesson } from './lesson';
import { roomPage } from './page';
import type { RoomEvents } from './trtc';
import { WaysOn } from './ways-on';

type Field = HTMLInputElement;

/** The door of the classroom: who enters which lesson, with a test of microphone and camera before. */
export function showDoor(): void {
  const page = roomPage(drawWaysOn);
  const [booking, code, name] = [byId<Field>('booking'), byId<Field>('code'), byId<Field>('name')];
  const enterButton = byId<HTMLButtonElement>('enter');
  const invitation = readInvitation(location.search);
  const isTeacher = invitation.token !== '';
  const test = deviceTest();

  let failures: DeviceFailure[] = [];
  /** What the last try has done without. */
  let without: Part[] = [];

  booking.value = invitation.booking;
  code.value = invitation.code;
  if (isTeacher) {
    // The token stands in for the code, so one that the link brings along is dropped.
    Object.assign(code, { value: '', disabled: true, placeholder: 'professeur' });
    delete enterButton.dataset['t'];
    enterButton.textContent = 'Ouvrir ma salle';
    byId('hint').dataset['t'] = 'teacherHint';
    byId('nameField').hidden = true;
  }

  function drawWaysOn(): void {
    const props = { failures, without, say: page.say, enterWithout: enter };
    render(<WaysOn {...props} />, byId('waysOn'));
  }

  function clear(): void {
    page.hush();
    failures = [];
    drawWaysOn();
  }

  function explain(found: DeviceFailure[]): void {
    failures = found;
    drawWaysOn();
    page.complain(page.say('testBad'));
  }

  async function tryDevices(): Promise<void> {
    clear();
    without = [];
    const found = await test.run();
    // An empty list counts as found too: both devices failed together though each works alone, and
    // the complaint still shows.
    if (found) explain(found);
  }

  async function admission(): Promise<RoomCredentials> {
    const booking_id = Number(booking.value.trim());
    const request: ClassRoomRequestRecord = isTeacher
      ? { action: 'open', booking_id, offer_token: invitation.token }
      : { action: 'join', booking_id, code: code.value.trim(), name: name.value.trim() };
    const app = await window.KorvaCloud?.init();
    // If the cloud library or its answer is absent, the chain gives undefined and ends in the
    // general message below.
    const answer = await app?.callFunction<Reply<RoomCredentials>>({ name: classRoom, data: request });
    const reply = answer?.result;
    if (reply?.ok) return reply;
    throw new Error(reply?.message || 'Salle indisponible.');
  }

  // Submitting the form tries both devices; the button of `WaysOn` passes those to leave out.
  async function enter(doWithout: Part[] = []): Promise<void> {
    clear();
    if (!booking.value.trim() || (!isTeacher && !code.value.trim()))
      return page.complain(page.say('needArgs'));
    without = doWithout;
    enterButton.disabled = true;
    page.write(enterButton, 'connecting');
    // Frees microphone and camera before the video service wants them. A test still waiting for
    // permission gives its stream back as soon as it comes.
    test.end();
    let isOut = false;
    // Can be called while `enterLesson` is still under way, or long after it has finished.
    const putOut = (reason: RoomEvents['PUT_OUT']['reason']) => {
      isOut = true;
      byId('room').hidden = true;
      byId('entry').hidden = false;
      openDoor();
      page.complain(page.say(reason));
    };
    try {
      const access = await admission();
      // The credentials are fetched before this, so a slow answer from the cloud doesn't bring up
      // the hint about permissions.
      await whileAsking(enterLesson({ page, access, isTeacher, without, putOut }));
    } catch (error) {
      // `putOut` has already opened the door and given the reason, which a later error must not
      // overwrite.
      if (isOut) return;
      openDoor();
      // `enterLesson` stops at the first device that fails, hence a list of one. If the microphone
      // fails, the next try goes without it; if the camera then fails, `WaysOn` adds it to
      // `without` and offers to enter without both.
      if (error instanceof DeviceFailure) explain([error]);
      else page.complain((error as Error)?.message || String(error));
    }
  }

  function openDoor(): void {
    enterButton.disabled = false;
    page.write(enterButton, 'enter');
  }

  byId('test').addEventListener('click', tryDevices);
  byId('entry').addEventListener('submit', (event) => {
    event.preventDefault();
    void enter();
  });
  // A page that the browser brings back has left the room.
  whenBack(() => location.reload());
  page.paint();
}
