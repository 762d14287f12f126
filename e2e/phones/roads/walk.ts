/*
 * Taps and types about the app at random, but repeatably, to find states that no written road
 * reaches. Each step lists the moves the screen allows, prefers kinds seldom made, makes one and
 * waits. The random numbers, the counts by kind and the phone's step list run through the whole
 * walk, so the same seed and the same screens give the same moves.
 */
import type { Phone } from '../driver';
import { fill, touch } from '../gestures';
import { options } from '../options';
import { isButton, isDisabled, isInput, raise, screenOf } from '../phone/views';
import { members, type Roads, signIn } from '../road';
import { find, isInReach, lookAt, namesOf, readable, within } from '../screen';

const texts = ['', ' ', '0', '12.5', '1,5', '-3', '999999', 'apple', 'é😀<b>&', 'long '.repeat(40)];

/** Numbers from 0 to 1, the same for the same seed. */
function randomFrom(seed: number) {
  let state = seed;
  return () => {
    // Math.imul keeps 32 bits and >>> 0 makes them unsigned, so the quotient never reaches 1 and
    // is fit for picking an index. Seed 0 gives 1013904223 first, which is about 0.236.
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return state / 2 ** 32;
  };
}

/** `kind` is the same for moves that are much the same, such as the days of a calendar. */
type Move = { name: string; kind: string; make: () => unknown };

function movesOn(phone: Phone, text: string): Move[] {
  const { host } = phone;
  const alert = host.alerts.at(-1);
  // An open alert takes the whole turn: its buttons are the moves, and the screen beneath is left
  // alone.
  if (alert)
    return alert.buttons.map(({ text, press }) => ({ name: `answer ${text}`, kind: text, make: press }));
  const screen = lookAt(host);
  return within(screen)
    .filter(({ view }) => (isButton(view) || isInput(view)) && !isDisabled(view))
    .filter((shown) => isInReach(screen, shown))
    .map(({ view }) => {
      const name = namesOf(view)[0] ?? readable(view);
      // Tabs get no place, so one tab counts as the same kind on whichever screen it is pressed.
      const place = view.props.accessibilityRole === 'tab' ? '' : screenOf(view);
      // Weekdays and numbers are cut out: "Wednesday 17th June 2026" leaves just "June", so a
      // month's days share one count.
      const kind = `${place} ${name.replace(/\w*day\b|\d+\w*/g, '')}`;
      if (isButton(view)) return { name: `press ${name}`, kind, make: () => touch(host, view) };
      const make = async () => {
        await fill(host, view, text);
        raise(view, 'onSubmitEditing', { text });
      };
      return { name: `type "${text}" into ${name}`, kind, make };
    });
}

const walk = (email: string, seed: number) => async (phone: Phone) => {
  const random = randomFrom(seed);
  const made = new Map<string, number>();
  await signIn(phone, email);
  for (let step = 0; step < Number(options.steps); step += 1) {
    // The walk may have signed itself out or deleted the account's session on the way.
    if (find(lookAt(phone.host), 'LoginButton').length > 0) await signIn(phone, email);
    // What has seldom been tried comes first.
    const [first] = movesOn(phone, texts[Math.floor(random() * texts.length)] ?? '')
      .map((move) => ({ move, rank: (made.get(move.kind) ?? 0) + random() * 1.5 }))
      .sort((a, b) => a.rank - b.rank);
    if (!first || random() < 0.08) {
      await phone.tryBack();
      continue;
    }
    const { name, kind, make } = first.move;
    made.set(kind, (made.get(kind) ?? 0) + 1);
    // Noted before the move is made, so that a failing move is among the last steps reported.
    phone.steps.push(name);
    await make();
    await phone.wait();
  }
};

const seed = Number(options.seed);

export default {
  [`a group member taps about, seed ${seed}`]: walk(members.group, seed),
  [`an online member taps about, seed ${seed}`]: walk(members.online, -seed),
} satisfies Roads;
