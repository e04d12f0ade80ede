import { readFileSync } from 'node:fs';

import type { NativePhone } from './NativePhone';

/** Whatever the faked microphone records. */
export const RECORDING = { uri: 'file:///cache/recording.m4a', file: 'src/assets/audio/SelfCriticality/humanity.m4a' };

type Part = { fieldName: string; string?: string; uri?: string; name?: string; type?: string };
type Request = { method: string; url: string; headers: [string, string][]; data: { formData?: Part[] } };

/** What lies under `XMLHttpRequest`, which the app uses for uploads alone. Each system is asked in its own way. */
export function networking(phone: NativePhone) {
  function send(id: number, { method, url, headers, data }: Request) {
    const body = new FormData();
    for (const { fieldName, string, uri, name, type } of data.formData ?? []) {
      if (uri === RECORDING.uri) body.append(fieldName, new Blob([readFileSync(RECORDING.file)], { type }), name);
      else if (string !== undefined) body.append(fieldName, string);
      else phone.fault(`The part "${fieldName}" is neither a text nor a file of the phone`);
    }
    phone.clock.after(1, () => phone.emit('didSendNetworkData', [id, 512, 2048]));
    phone.fetch(url, { method, headers: [...headers].map(([name, value]) => [name, value]), body }).then(
      ({ reply, body: answer }) =>
        phone.clock.after(1000, () => {
          phone.emit('didReceiveNetworkResponse', [id, reply.status, {}, url]);
          phone.emit('didReceiveNetworkData', [id, answer.toString()]);
          phone.emit('didCompleteNetworkResponse', [id, null]);
        }),
      (error: Error) => phone.emit('didCompleteNetworkResponse', [id, error.message]),
    );
  }

  let requests = 0;
  const onAndroid = (method: string, url: string, id: number, headers: Request['headers'], data: Request['data']) =>
    send(id, { method, url, headers, data });
  const onIos = (request: Request, tellId: (id: number) => void) => {
    tellId((requests += 1));
    send(requests, { ...request, headers: Object.entries(request.headers as object) });
  };
  return { sendRequest: phone.platform === 'android' ? onAndroid : onIos };
}
