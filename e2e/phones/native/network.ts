import { randomUUID } from 'node:crypto';
import type { Fake } from '../phone/device';

type BlobHandle = { blobId: string; offset: number; size: number; type?: string };
type Body = { string?: string; base64?: string; blob?: BlobHandle; formData?: FormPart[] };
type FormPart = { fieldName: string; string?: string; name?: string; type?: string };
type Call = { method: string; url: string; headers: HeadersInit; data: Body; responseType: string };

const LATENCY = 30;

/** React Native's own `fetch` and `XMLHttpRequest` end here, and are answered by the club. */
export default ((host) => {
  const cookies = host.disk('cookies');
  const blobs = new Map<string, Buffer>();
  const bytesOf = ({ blobId, offset, size }: BlobHandle) =>
    (blobs.get(blobId) ?? Buffer.of()).subarray(offset, offset + size);

  function bodyOf({ string, base64, blob, formData }: Body) {
    if (base64 !== undefined) return new Uint8Array(Buffer.from(base64, 'base64'));
    if (blob) return new Uint8Array(bytesOf(blob));
    if (!formData) return string;
    const form = new FormData();
    for (const { fieldName, string, name = 'file', type } of formData) {
      form.append(fieldName, string ?? new File(['a file'], name, { type }));
    }
    return form;
  }

  function dataOf(bytes: Buffer, responseType: string, type: string | null) {
    if (responseType !== 'blob') return bytes.toString(responseType === 'base64' ? 'base64' : 'utf8');
    const blobId = randomUUID();
    blobs.set(blobId, bytes);
    return { blobId, offset: 0, size: bytes.length, type };
  }

  async function exchange(id: number, { method, url, data, responseType, ...call }: Call) {
    if (!host.isOnline) return host.emit('didCompleteNetworkResponse', [id, 'No connection', false]);
    const headers = new Headers(call.headers);
    if (cookies.size > 0) headers.set('Cookie', [...cookies.values()].join('; '));
    const response = await host.club.answer(new Request(url, { method, headers, body: bodyOf(data) }));
    for (const [cookie = ''] of response.headers.getSetCookie().map((line) => line.split(';'))) {
      cookies.set(cookie.slice(0, cookie.indexOf('=')), cookie);
    }
    const bytes = Buffer.from(await response.arrayBuffer());
    host.emit('didReceiveNetworkResponse', [id, response.status, Object.fromEntries(response.headers), url]);
    host.emit('didReceiveNetworkData', [
      id,
      dataOf(bytes, responseType, response.headers.get('Content-Type')),
    ]);
    host.emit('didCompleteNetworkResponse', [id, null, false]);
  }

  const send = (id: number, call: Call) =>
    host.club.whenNotHeld(call.url, () => host.clock.after(LATENCY, () => exchange(id, call)));

  let lastId = 0;
  const sendRequest = {
    ios: (call: Call, tellId: (id: number) => void) => {
      tellId(++lastId);
      send(lastId, call);
    },
    android: (
      method: string,
      url: string,
      id: number,
      headers: HeadersInit,
      data: Body,
      responseType: string,
    ) => send(id, { method, url, headers, data, responseType }),
  }[host.model.platform];

  return {
    modules: {
      Networking: {
        sendRequest,
        clearCookies: (done: (hadAny: boolean) => void) => {
          cookies.clear();
          done(true);
        },
      },
      BlobModule: {
        createFromParts: (parts: { data: string | BlobHandle }[], id: string) =>
          blobs.set(
            id,
            Buffer.concat(
              parts.map(({ data }) => (typeof data === 'string' ? Buffer.from(data) : bytesOf(data))),
            ),
          ),
      },
      FileReaderModule: {
        readAsText: async (blob: BlobHandle) => bytesOf(blob).toString(),
        readAsDataURL: async (blob: BlobHandle) =>
          `data:${blob.type};base64,${bytesOf(blob).toString('base64')}`,
      },
    },
  };
}) satisfies Fake;
