import { config } from '@/config';
import { isRecord } from '@/state/layOver';

import { failure, type BackendCall, type Outcome } from './defineCall';
import { API_VERSION, headerNames } from './protocol';

/** An upload may take as long as it needs, and is given up only when nothing has moved for so long. */
const STANDSTILL_MS = 120_000;

interface UploadRow<Input, Value> {
  path: (input: Input) => string;
  form: (input: Input) => Promise<FormData>;
  take: (reply: Record<string, unknown>) => Value | undefined;
}

interface Watched {
  onProgress: (percent: number) => void;
}

/** Neither the browser's `fetch` nor the phone's tells how far an upload has come. No answer has the status 0. */
const post = (place: string, token: string, form: FormData, onProgress: Watched['onProgress']) =>
  new Promise<XMLHttpRequest>((resolve) => {
    const request = new XMLHttpRequest();
    let patience: ReturnType<typeof setTimeout> | undefined;
    const waitOn = () => {
      clearTimeout(patience);
      patience = setTimeout(() => request.abort(), STANDSTILL_MS);
    };
    request.upload.onprogress = ({ loaded, total }) => {
      waitOn();
      if (total > 0) onProgress(Math.floor((loaded / total) * 100));
    };
    request.onloadend = () => {
      clearTimeout(patience);
      resolve(request);
    };
    request.open('POST', config.backendHost + place);
    // The type of the body is left to the form, which alone knows the line between its parts.
    request.setRequestHeader(headerNames.token, token);
    request.setRequestHeader(headerNames.apiVersion, API_VERSION);
    request.send(form);
    waitOn();
  });

/** As `defineCall`, for a multipart body. */
export const defineUpload =
  <Input extends Watched, Value>({ path, form, take }: UploadRow<Input, Value>): BackendCall<Input, Value> =>
  async (token, input): Promise<Outcome<Value>> => {
    try {
      const { status, responseText } = await post(path(input), token, await form(input), input.onProgress);
      if (status === 0) return failure('offline');
      if (status === 401 || status === 403) return failure('refused');
      if (status === 409) return failure('overtaken');
      const reply: unknown = status >= 200 && status < 300 && JSON.parse(responseText);
      const value = isRecord(reply) ? take(reply) : undefined;
      return value === undefined ? failure('failed') : { ok: true, value };
    } catch {
      return failure('failed');
    }
  };
