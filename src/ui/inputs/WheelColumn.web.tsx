import type { CSSProperties } from 'react';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import type { WheelColumnProps } from './WheelColumn';

const { colors, fonts } = appTheme;

/** Of a trackpad's small steps; a mouse's are longer. */
const STEP = 30;

/** The browser would show the choice at the list's edge, with the entries on one side of it out of sight. */
const centreChoice = (list: HTMLSelectElement) => {
  list.scrollTop = ((list.selectedIndex + 0.5) * list.scrollHeight) / list.length - list.clientHeight / 2;
};

/** Left to the browser, the mouse's wheel and a finger would only roll the choice out of sight. */
const followScrolling = (list: HTMLSelectElement | null) => {
  if (!list) return;
  requestAnimationFrame(() => centreChoice(list));
  const choose = (index: number) => {
    if (index < 0 || index >= list.length) return;
    list.selectedIndex = index;
    list.dispatchEvent(new Event('change', { bubbles: true }));
    centreChoice(list);
  };

  let way = 0;
  let isRolledByHand = false;
  const turn = (event: WheelEvent) => {
    event.preventDefault();
    isRolledByHand = false;
    way += event.deltaMode === WheelEvent.DOM_DELTA_PIXEL ? event.deltaY : Math.sign(event.deltaY) * STEP;
    if (Math.abs(way) < STEP) return;
    const next = list.selectedIndex + Math.sign(way);
    way = 0;
    choose(next);
  };
  const roll = () => {
    isRolledByHand = true;
  };
  const rest = () => {
    if (!isRolledByHand) return;
    isRolledByHand = false;
    choose(Math.floor(((list.scrollTop + list.clientHeight / 2) * list.length) / list.scrollHeight));
  };
  list.addEventListener('wheel', turn, { passive: false });
  list.addEventListener('touchmove', roll, { passive: true });
  list.addEventListener('scrollend', rest);
  return () => {
    list.removeEventListener('wheel', turn);
    list.removeEventListener('touchmove', roll);
    list.removeEventListener('scrollend', rest);
  };
};

/** The browser's own list of choices: made for mouse, keyboard and screen reader alike. */
export const WheelColumn = ({ label, entries, selected, onSelect }: WheelColumnProps) => (
  <select
    ref={followScrolling}
    aria-label={label || undefined}
    size={5}
    value={selected}
    onChange={(event) => onSelect(event.target.value)}
    style={style}
  >
    {entries.map((entry) => (
      <option key={entry} style={optionStyle}>
        {entry}
      </option>
    ))}
  </select>
);

const style: CSSProperties = {
  flex: 1,
  minWidth: 0,
  margin: size(2),
  height: size(55),
  border: `1px solid ${colors.lightTone}`,
  color: colors.darkTone,
  backgroundColor: colors.primaryLight,
  fontFamily: fonts.SANS_SERIF_MEDIUM,
  fontSize: 18,
  textAlign: 'center',
  scrollbarWidth: 'none',
};
const optionStyle: CSSProperties = { padding: size(3) };
