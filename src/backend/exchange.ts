import { keepNoCopy } from '@/platform/keepNoCopy';
import { newKey } from '@/platform/newKey';

interface Question {
  method: 'GET' | 'POST' | 'PUT';
  address: string;
  headers: Record<string, string>;
  body?: string | FormData;
  /** It may take as long as it needs, and is given up only when nothing has moved for so long. */
  patienceMs: number;
  /** How much of the body is on its way. */
  onProgress?: (percent: number) => void;
}

export interface Answer {
  /** 0 when none came. */
  status: number;
  text: string;
  /** A cache on the way had it in store. A gateway may count the seconds of what it has just fetched. */
  isOld?: boolean;
}

/** A cache on the way may keep what one person was answered, and give it to whoever asks at the same address. */
const askedOnce = (address: string) => `${address}${address.includes('?') ? '&' : '?'}once=${newKey()}`;

const underWay = new Set<XMLHttpRequest>();

export const breakOffCalls = (): void => underWay.forEach((request) => request.abort());

/** By `XMLHttpRequest`, as neither a browser's `fetch` nor a phone's tells whether an upload still moves. */
export const exchange = ({ method, address, headers, body, patienceMs, onProgress }: Question): Promise<Answer> =>
  new Promise((resolve) => {
    const request = new XMLHttpRequest();
    let patience: ReturnType<typeof setTimeout> | undefined;
    const waitOn = () => {
      clearTimeout(patience);
      patience = setTimeout(() => request.abort(), patienceMs);
    };
    request.upload.onprogress = ({ loaded, total }) => {
      waitOn();
      if (total > 0) onProgress?.(Math.floor((loaded / total) * 100));
    };
    request.onprogress = waitOn;
    let answer: Answer = { status: 0, text: '' };
    // A phone leaves the status in place when an answer breaks off, and puts the error's name where its text stood.
    request.onload = () => {
      const isOld = Number(/^age: *(\d+)/im.exec(request.getAllResponseHeaders())?.[1]) > 60;
      answer = { status: request.status, text: request.responseText, isOld };
    };
    request.onloadend = () => {
      clearTimeout(patience);
      underWay.delete(request);
      resolve(answer);
    };
    request.open(method, method === 'GET' ? askedOnce(address) : address);
    // A phone would keep cookies past a sign-out, and send them along with the next person's calls.
    request.withCredentials = false;
    const all = { ...headers, ...(method === 'GET' && keepNoCopy) };
    for (const [name, value] of Object.entries(all)) request.setRequestHeader(name, value);
    underWay.add(request);
    request.send(body ?? null);
    waitOn();
  });
