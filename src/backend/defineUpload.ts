import { config } from '@/config';

import { outcomeOf, UPLOAD_PATIENCE_MS, type BackendCall } from './defineCall';
import { exchange } from './exchange';
import { API_VERSION, headerNames } from './protocol';

interface UploadRow<Input> {
  path: (input: Input) => string;
  form: (input: Input) => Promise<FormData>;
}

interface Watched {
  onProgress: (percent: number) => void;
}

/** As `defineCall`, for a multipart body. */
export const defineUpload =
  <Input extends Watched>({ path, form }: UploadRow<Input>): BackendCall<Input, null> =>
  async (token, input) => {
    const answer = await exchange({
      method: 'POST',
      address: config.backendHost + path(input),
      // The type of the body is left to the form, which alone knows the line between its parts.
      headers: { [headerNames.token]: token, [headerNames.apiVersion]: API_VERSION },
      body: await form(input),
      patienceMs: UPLOAD_PATIENCE_MS,
      onProgress: input.onProgress,
    });
    return outcomeOf(answer);
  };
