import { createHash, randomFillSync, randomUUID } from 'node:crypto';
import type { Fake } from '../phone/device';
import { SharedObject } from '../phone/expoObjects';

export default (() => ({
  expoModules: {
    ExpoCrypto: {
      randomUUID: () => randomUUID(),
      getRandomValues: (bytes: Uint8Array) => randomFillSync(bytes),
      digestStringAsync: async (
        algorithm: string,
        text: string,
        { encoding }: { encoding: 'hex' | 'base64' },
      ) => createHash(algorithm.replace('-', '')).update(text).digest(encoding),
    },
    ExpoCryptoAES: {
      EncryptionKey: class extends SharedObject {},
      SealedData: class extends SharedObject {},
    },
  },
})) satisfies Fake;
