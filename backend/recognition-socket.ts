import type { Database } from './database.ts';
import { usePass } from './passes.ts';
import { hears } from './recognition.ts';
import type { SocketRoute } from './sockets.ts';

export const socketPath = '/asr/live';

/** 200 ms of sound. */
const chunk = { bytes: 6400, milliseconds: 200 };

/**
 * Live recognition as tests need it: each chunk of sound brings one more sign of the text. What is left is confirmed a
 * second after the end, as slowly as a good recogniser can be.
 */
export const liveRecognition =
  (database: Database): SocketRoute =>
  (socket, address) => {
    const say = (message: object) => socket.send(JSON.stringify(message));
    // What comes before the ticket has been looked at waits for it.
    const isAdmitted = usePass(database, 'recognition', address.searchParams.get('ticket')).then(
      Boolean,
      () => false,
    );
    void isAdmitted.then((yes) => {
      if (yes) return;
      say({ code: 4003, message: 'The ticket is not valid.' });
      socket.close();
    });
    const sentences = hears().match(/[^。]+。?/g) ?? [];
    let [signs, start, now] = [0, 0, 0];
    const slice = (slice_type: 1 | 2, text: string) =>
      say({ code: 0, result: { slice_type, voice_text_str: text, start_time: start, end_time: now } });
    const confirm = () => {
      slice(2, sentences.shift()!);
      [signs, start] = [0, now];
    };

    socket.on('message', async (data: Buffer, isBinary) => {
      if (!(await isAdmitted)) return;
      if (!isBinary) {
        setTimeout(() => {
          while (sentences.length) confirm();
          say({ code: 0, final: 1 });
        }, 1000);
      } else if (data.length !== chunk.bytes) {
        say({ code: 4003, message: `A chunk has ${chunk.bytes} bytes.` });
      } else {
        now += chunk.milliseconds;
        const sentence = sentences[0] ?? '';
        signs++;
        if (signs >= sentence.length && sentences.length > 1) confirm();
        else slice(1, sentence.slice(0, signs));
      }
    });
  };
