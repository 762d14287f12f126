/*
 * Runs the chosen roads against one app bundle, each on a new device with a club of its own, and
 * prints whether it passed. The bundle is compiled once and shared; travel builds the device,
 * launches the phone, walks the road and turns an error into a report. The roads run one after
 * another because each device replaces the global Date. Failures set the exit code, and the
 * screens reached are gathered for the closing summary.
 */
import { readFileSync } from 'node:fs';
import { Script } from 'node:vm';
import { tellReach } from '../reach';
import { compileForHermes, exportBundle, readManifest } from './bundle';
import { openClub } from './club';
import { Phone } from './driver';
import { loadFolder } from './loadFolder';
import { options } from './options';
import { Clock, dateOn } from './phone/clock';
import type { Device } from './phone/device';
import { describeError } from './phone/launch';
import { models, type Platform } from './phone/models';
import type { Roads } from './road';

process.env.TZ = 'Europe/London';
/** Always the same morning, so that a failure can be had again. */
const START = Date.parse('2026-06-17T10:00:00+01:00');
/**
 * Kept before the global is replaced, so each new device wraps the real Date and not the last
 * device's.
 */
const RealDate = Date;

const platform = options.platform as Platform;
const roads = [...(await loadFolder<Roads>('roads'))]
  .flatMap(([file, ofFile]) =>
    Object.entries(ofFile).map(([name, road]) => ({ name: `${file}: ${name}`, road })),
  )
  .filter(({ name }) => options.roads.length === 0 || options.roads.some((part) => name.startsWith(part)));
if (roads.length === 0) throw new Error(`No road is called ${options.roads.join(' or ')}`);

const file = options.bundle ?? (await exportBundle(platform));
/**
 * Runs beside the roads. A failure becomes a plain value, so it can't surface as an unhandled
 * rejection before it is awaited at the end.
 */
const compiled = options.compile && compileForHermes(file).catch((error: Error) => error);
const bundle = new Script(readFileSync(file, 'utf8'), { filename: `${platform}.js` });
const manifest = readManifest();
const reached = new Set<string>();

function newDevice(): Device {
  const clock = new Clock(START);
  // The club lives in the same time as the phone.
  globalThis.Date = dateOn(clock, RealDate);
  const stores = new Map<string, Map<string, string>>();
  // The same name gives the same map, so what is stored outlasts a relaunch but not the road.
  const disk = (name: string) => {
    const store = stores.get(name) ?? new Map<string, string>();
    stores.set(name, store);
    return store;
  };
  return {
    model: { ...models[platform] },
    clock,
    club: openClub(),
    manifest,
    disk,
    isOnline: true,
    problems: [],
  };
}

const indented = (title: string, text: string) => `  ${title}\n${text.replace(/^/gm, '    ')}`;

/** Answers with the report of what went wrong, if anything did. */
async function travel(road: Roads[string]): Promise<string | undefined> {
  const device = newDevice();
  const onRejection = (reason: unknown) =>
    device.problems.push(`Unhandled rejection: ${describeError(reason)}`);
  process.on('unhandledRejection', onRejection);
  let phone: Phone | undefined;
  try {
    phone = new Phone(device, bundle);
    await road(phone, device.club);
    // Lets what the last step set going settle while an error can still be caught for this road.
    await phone.wait();
    return undefined;
  } catch (error) {
    // The dots stand for either kind of path separator. The first match ends before a bracket or
    // line break, as in "e2e/phones/roads/food.ts:12:5", and points at the step that failed.
    const inRoad = (error as Error).stack?.match(/e2e.phones.roads.[^)\n]+/)?.[0];
    const what = inRoad ? `${(error as Error).message}\nat ${inRoad}` : describeError(error);
    const requests = (await device.club.requests()).slice(-6);
    return [
      indented('What went wrong', [what, ...device.problems].join('\n')),
      indented('Last steps', phone?.steps.slice(-10).join('\n') ?? 'launch'),
      indented(
        'Last requests',
        requests.map((r) => `${r.status} ${r.method} ${r.path.slice(0, 120)}`).join('\n'),
      ),
      indented('On the screen', phone?.describe() ?? ''),
    ].join('\n');
  } finally {
    // Taken off after each road, or later rejections would also land in this device's problems.
    process.off('unhandledRejection', onRejection);
    for (const id of phone?.screensReached ?? []) reached.add(id);
  }
}

function tell(name: string, failure: string | undefined) {
  console.log(failure ? `FAILED  ${platform} ${name}\n${failure}\n` : `passed  ${platform} ${name}`);
  // Sets the code without leaving, so the remaining roads still run.
  if (failure) process.exitCode = 1;
}

for (const { name, road } of roads) {
  // Measured with performance.now, since Date follows the device's clock.
  const started = performance.now();
  const failure = await travel(road);
  tell(`${name} (${((performance.now() - started) / 1000).toFixed(1)} s)`, failure);
}
if (compiled) tell('bundle compiles for Hermes', (await compiled)?.message);
console.log(tellReach(platform, reached));
