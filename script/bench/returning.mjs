/*
 * Measures how a signed-in member's home fills when the services answer late, for two kinds of
 * member. logRequests wraps fetch before the app starts and notes each request in the page; the
 * list is read once the page is quiet. From it come the requests sent twice and the longest chain
 * of requests that followed one another, each link of which costs at least one delay.
 */
import { bytesOf, idOf, resourcesOf, SCRIPTS, timeTo, untilQuiet } from './browsing.mjs';
import { members } from './club.mjs';
import { kB, ms, print } from './figures.mjs';

const LATE = 100;

/** Runs in the page. */
function logRequests() {
  const send = globalThis.fetch;
  globalThis.requests = [];
  globalThis.fetch = (input, options) => {
    const { pathname, search } = new URL(input.url ?? input, location.href);
    const request = { name: `${options?.method ?? 'GET'} ${pathname}`, sent: performance.now() };
    // Query and body are part of the comparison, so two requests to one path with different bodies
    // don't count as repeated.
    request.whole = `${request.name}${search} ${options?.body ?? ''}`;
    globalThis.requests.push(request);
    // The time is set when fetch settles, so a failed request gets one too, while the body may
    // still be on its way.
    return send(input, options).finally(() => Object.assign(request, { answered: performance.now() }));
  };
}

/** The most requests of which each went out only after the one before was answered. */
function longestChain(requests) {
  const chains = [];
  const longest = (among) => among.reduce((best, chain) => (chain.length >= best.length ? chain : best), []);
  for (const request of requests) {
    // Each request extends the longest chain whose last answer was in when it was sent. With A
    // from 0 to 100, B from 10 to 110 and C sent at 120, C follows B and the chain has 2 links. A
    // request without an answer is never extended, as comparing undefined gives false.
    chains.push([...longest(chains.filter((chain) => chain.at(-1).answered <= request.sent)), request]);
  }
  return longest(chains);
}

export async function returning({ club, openAs }) {
  await club.control('faults', { path: '', delayMs: LATE });
  for (const kind of ['group', 'online']) {
    const page = await openAs(members[kind], (opened) => opened.addInitScript(logRequests));
    const shownAt = await timeTo(page, idOf('ProfileAvatar'));
    const fullAt = await timeTo(page, idOf('DailyInspirationArticle'));
    await untilQuiet(page);
    // The watch over the connection asks by its own clock.
    const requests = (await page.evaluate('requests')).filter(({ name }) => !name.endsWith('/monitor'));
    const scripts = (await resourcesOf(page)).filter(({ startTime }) => startTime < shownAt);
    await page.close();

    // Every copy after the first is listed, so a request sent three times appears twice.
    const twice = requests.filter(({ whole }, index) => requests.findIndex((r) => r.whole === whole) < index);
    const chain = longestChain(requests);
    print(
      `A returning ${kind} member's home, every answer ${LATE} ms late`,
      ms(shownAt),
      `filled: ${ms(fullAt)}`,
    );
    print('  scripts until then, compressed', kB(bytesOf(scripts, SCRIPTS)));
    print(`  of ${requests.length} requests, sent twice`, twice.length, 'aim: 0');
    for (const { name } of twice) console.log(`      ${name}`);
    print(
      '  longest chain',
      chain.length,
      `${chain.filter(({ sent }) => sent < shownAt).length} before home shows`,
    );
    for (const { name, sent } of chain) console.log(`${ms(sent).padStart(12)}  ${name}`);
  }
}
