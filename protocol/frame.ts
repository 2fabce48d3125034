/** One binary WebSocket message is one frame: a big-endian 32-bit code, then the payload. */
import { fromUtf8, toUtf8 } from './utf8.ts';
import { MalformedError } from './wire.ts';

export interface Frame {
  code: number;
  payload: Uint8Array;
}

const headerLength = 4;

/** Codes above 100000 carry JSON, the others protobuf. */
export const isJsonCode = (code: number): boolean => code > 100000;

export function encodeFrame(code: number, payload: Uint8Array): Uint8Array {
  const frame = new Uint8Array(headerLength + payload.length);
  new DataView(frame.buffer).setUint32(0, code);
  frame.set(payload, headerLength);
  return frame;
}

/** @throws MalformedError */
export function decodeFrame(bytes: Uint8Array): Frame {
  if (bytes.length < headerLength) throw new MalformedError('a frame has no code');
  return {
    code: new DataView(bytes.buffer, bytes.byteOffset).getUint32(0),
    payload: bytes.subarray(headerLength),
  };
}

export function encodeJson(body: unknown): Uint8Array {
  return toUtf8(JSON.stringify(body ?? {}));
}

/** Reads a JSON payload. An empty one and `null` count as an empty record. @throws MalformedError */
export function decodeJson(payload: Uint8Array): unknown {
  try {
    return JSON.parse(fromUtf8(payload) || 'null') ?? {};
  } catch {
    throw new MalformedError('expected JSON');
  }
}
