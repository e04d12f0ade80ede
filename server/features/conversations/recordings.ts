import { firstRow } from '../../database';
import { Refusal, type Route, type SignedInCall } from '../../http/calls';
import { readRange } from '../../http/files';

const PATH = '/pelorin/recordings';
const ADDRESS_SECONDS = 60 * 60;

/** What phones and browsers record in, each with the marks of a sound track and of a picture track. */
const containers = [
  { type: 'audio/mp4', start: /^.{4}ftyp/s, sound: /hdlr.{8}soun/s, picture: /hdlr.{8}vide/s },
  { type: 'audio/webm', start: /^.E\xdf\xa3/s, sound: /A_(OPUS|VORBIS)/, picture: /V_(VP[89]|AV1|MPEG)/ },
];

/** The bytes say what they are: the name and type that come with them are only the sender's word. */
export function soundTypeOf(bytes: Buffer): string | undefined {
  const content = bytes.toString('latin1');
  const container = containers.find(({ start }) => start.test(content));
  return container?.sound.test(content) && !container.picture.test(content) ? container.type : undefined;
}

/** A player sends no token, so the address is the permit: for one recording, for an hour, and until sign-out. */
export const recordingAddress = ({ services, origin, session }: SignedInCall, messageId: string): string =>
  `${origin}${PATH}/${messageId}?signature=${services.tokens.sign('recording', messageId, ADDRESS_SECONDS, session)}`;

export const playRecording: Route = {
  method: 'GET',
  path: `${PATH}/:id`,
  open: true,
  answer({ services, request, url, params }) {
    const claims = services.tokens.verify('recording', url.searchParams.get('signature') ?? '');
    const recording =
      claims &&
      claims.sub === params.id &&
      firstRow<{ type: string; bytes: ArrayBuffer }>(
        services.database,
        'SELECT type, bytes FROM recordings WHERE messageId = ? AND EXISTS (SELECT 1 FROM sessions WHERE id = ?)',
        claims.sub,
        claims.sid,
      );
    if (!recording) throw new Refusal(404, 'There is no such recording');

    const bytes = Buffer.from(recording.bytes);
    const range = readRange(request.headers.range, bytes.length);
    if (range === null) return { status: 416, headers: { 'Content-Range': `bytes */${bytes.length}` } };
    const [first, last] = range ?? [0, bytes.length - 1];
    return {
      status: range ? 206 : 200,
      headers: {
        'Content-Type': recording.type,
        'Content-Length': String(last - first + 1),
        'Accept-Ranges': 'bytes',
        ...(range && { 'Content-Range': `bytes ${first}-${last}/${bytes.length}` }),
      },
      body: bytes.subarray(first, last + 1),
    };
  },
};
