import { readdirSync } from 'node:fs';

/** The default export of each file in one of the tour's folders, by the file's name. */
export async function loadFolder<T>(folder: string): Promise<Map<string, T>> {
  const address = new URL(`${folder}/`, import.meta.url);
  const found = new Map<string, T>();
  for (const file of readdirSync(address).sort()) {
    if (file.endsWith('.ts'))
      found.set(file.slice(0, -3), (await import(new URL(file, address).href)).default);
  }
  return found;
}
