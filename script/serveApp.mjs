import { existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';

const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.wasm': 'application/wasm',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
};
const compressible = /\.(html|js|css|json|svg|ttf|wasm)$/;

/** Nothing for an address that can't be read. */
function pathOf(request) {
  try {
    return normalize(decodeURIComponent(new URL(request.url, 'http://app').pathname));
  } catch {
    return undefined;
  }
}

/**
 * Serves an exported browser build; unknown paths get its page. `services` replaces the address of the
 * club's services that the build was made with, so that one build serves many clubs.
 */
export function serveApp({ folder, port = 0, services }) {
  const files = new Map();
  const read = (file) => {
    let entry = files.get(file);
    if (!entry) {
      let body = readFileSync(file);
      if (services && file.endsWith('.js')) {
        body = Buffer.from(body.toString().replaceAll(services.from, services.to));
      }
      // Compressed once, as a web host would: start-up times are measured against this server.
      entry = { body, zipped: compressible.test(file) ? gzipSync(body) : undefined };
      files.set(file, entry);
    }
    return entry;
  };

  const server = createServer((request, response) => {
    const path = pathOf(request);
    if (!path) return response.writeHead(400).end();
    const wanted = join(folder, path);
    const file = existsSync(wanted) && statSync(wanted).isFile() ? wanted : join(folder, 'index.html');
    const { body, zipped } = read(file);
    const headers = { 'Content-Type': types[extname(file)] ?? 'application/octet-stream' };
    const isZipped = zipped && request.headers['accept-encoding']?.includes('gzip');
    if (isZipped) headers['Content-Encoding'] = 'gzip';
    response.writeHead(200, headers).end(isZipped ? zipped : body);
  });
  return new Promise((resolve) => {
    server.listen(port, () => resolve({ server, url: `http://localhost:${server.address().port}` }));
  });
}
