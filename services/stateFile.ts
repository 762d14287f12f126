import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** A state is trusted only by the very code that wrote it, so nobody has to remember that its shape changed. */
const currentShape = () =>
  readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
    .filter((name) => /(?<!\.test)\.(ts|csv)$/.test(name))
    .sort()
    .reduce((hash, name) => hash.update(readFileSync(join(__dirname, name))), createHash('sha256'))
    .digest('hex');

export function stateFile<State>(file: string) {
  const shape = currentShape();
  return {
    /** Nothing when the file is missing, damaged or of another shape. */
    read(): State | undefined {
      try {
        const saved = JSON.parse(readFileSync(file, 'utf8')) as { shape: unknown; state: State };
        return saved.shape === shape ? saved.state : undefined;
      } catch {
        return undefined;
      }
    },
    write(state: State) {
      mkdirSync(dirname(file), { recursive: true });
      // A half-written file must never take the place of a whole one.
      writeFileSync(`${file}.new`, JSON.stringify({ shape, state }), { mode: 0o600 });
      renameSync(`${file}.new`, file);
    },
  };
}
