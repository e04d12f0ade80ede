/*
 * Carries the app's requests to `phone.fetch` and turns each reply into the events that React
 * Native's networking expects. `sendRequest` differs by platform only in how the id and the
 * headers arrive; both ways meet in `send`. A reply becomes a response, two pieces of text and a
 * completion, all under the request's id, while a failed fetch gives just a completion with its
 * message. Forms are answered a second later than other requests, which leaves time to look at a
 * page during an upload.
 */
import { readFileSync } from 'node:fs';

import type { NativePhone } from './NativePhone';

/** Whatever the faked microphone records. */
export const RECORDING = { uri: 'file:///cache/recording.m4a', file: 'src/assets/audio/SelfCriticality/humanity.m4a' };

type Part = { fieldName: string; string?: string; uri?: string; name?: string; type?: string };
type Request = {
  method: string;
  url: string;
  headers: [string, string][];
  data: { string?: string; formData?: Part[] };
};

/** What lies under `XMLHttpRequest`, by which the app speaks with its backend. Each system is asked in its own way. */
export function networking(phone: NativePhone) {
  function formOf(parts: Part[]) {
    const form = new FormData();
    for (const { fieldName, string, uri, name, type } of parts) {
      // No file lies at the recorder's address, so the bytes come from a recording in the
      // repository. An empty string still counts as a text below; a part with any other address
      // and no text is a fault.
      if (uri === RECORDING.uri) form.append(fieldName, new Blob([readFileSync(RECORDING.file)], { type }), name);
      else if (string !== undefined) form.append(fieldName, string);
      else phone.fault(`The part "${fieldName}" is neither a text nor a file of the phone`);
    }
    return form;
  }

  function send(id: number, { method, url, headers, data }: Request) {
    const body = data.formData ? formOf(data.formData) : data.string;
    // 512 of 2048 bytes are the 25% that `voiceMessageIsUploadedAndLeavesNoFile` looks for.
    if (data.formData) phone.clock.after(1, () => phone.emit('didSendNetworkData', [id, 512, 2048]));
    phone.fetch(url, { method, headers: [...headers].map(([name, value]) => [name, value]), body }).then(
      ({ reply, body: answer }) =>
        phone.clock.after(data.formData ? 1000 : 0, () => {
          phone.emit('didReceiveNetworkResponse', [id, reply.status, {}, url]);
          // Whoever listens for progress is given a text in pieces.
          const text = answer.toString();
          // Five characters go as three and two; an empty text goes as two empty pieces.
          const half = Math.ceil(text.length / 2);
          for (const piece of [text.slice(0, half), text.slice(half)]) {
            phone.emit('didReceiveNetworkIncrementalData', [id, piece, piece.length, -1]);
          }
          phone.emit('didCompleteNetworkResponse', [id, null]);
        }),
      (error: Error) => phone.emit('didCompleteNetworkResponse', [id, error.message]),
    );
  }

  let requests = 0;
  const onAndroid = (method: string, url: string, id: number, headers: Request['headers'], data: Request['data']) =>
    send(id, { method, url, headers, data });
  const onIos = (request: Request, tellId: (id: number) => void) => {
    // The id is told before sending, so that the app knows it before any event bears it. Ids count
    // up from 1; Android brings its own.
    tellId((requests += 1));
    // Here the headers come as an object and are turned into the pairs that `send` goes through.
    send(requests, { ...request, headers: Object.entries(request.headers as object) });
  };
  return { sendRequest: phone.platform === 'android' ? onAndroid : onIos };
}
