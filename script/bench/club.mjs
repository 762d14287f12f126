/*
 * Starts the club's services as a child process on a free port and returns a handle with their
 * address, control commands, a sign-in and close. openClub resolves only after a reset was
 * answered, so callers can send requests at once. The child runs until close kills it.
 */
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { env, root } from '../install.mjs';

export const members = {
  group: 'group.member@example.org',
  online: 'online.member@example.org',
  fiveYears: 'five.years@example.org',
};

const freePort = () =>
  new Promise((resolve) => {
    // Port 0 lets the system choose an unused port. It is passed on only once the server has
    // closed, as the child couldn't listen on it before.
    const server = createServer().listen(0, () => {
      const { port } = server.address();
      server.close(() => resolve(port));
    });
  });

/** Fresh stand-ins of the bench's own. */
export async function openClub() {
  const port = await freePort();
  const url = `http://localhost:${port}`;
  const child = spawn(process.execPath, ['--import', 'tsx', 'services/main.ts'], {
    cwd: root,
    env: { ...env, PORT: String(port), STATE_FILE: '' },
    stdio: 'ignore',
  });
  // An export holds this process up for minutes, during which a kept connection would end unnoticed.
  const headers = { Connection: 'close' };
  const control = (path, body) =>
    fetch(`${url}/control/${path}`, { method: 'POST', headers, body: JSON.stringify(body) });
  // fetch rejects while nothing listens yet, which the catch turns into another try 100 ms later.
  // A child that has exited with a code ends the loop, which would otherwise go on for good.
  while (!(await control('reset').catch(() => undefined))) {
    if (child.exitCode !== null) throw new Error("The club's services didn't start");
    await wait(100);
  }

  const signIn = async (username) => {
    const form = { client_id: 'halvora-app', grant_type: 'password', username, password: 'Halvora2026' };
    const answer = await fetch(`${url}/identity/connect/token`, {
      method: 'POST',
      body: new URLSearchParams(form),
    });
    const { access_token: accessToken, refresh_token: refreshToken } = await answer.json();
    // The token is a JWT, three parts joined by dots, and the middle one holds the claims as
    // base64url JSON.
    const { sub } = JSON.parse(Buffer.from(accessToken.split('.')[1], 'base64url').toString());
    return { accessToken, refreshToken, memberId: String(sub) };
  };

  return { url, control, signIn, close: () => child.kill() };
}
