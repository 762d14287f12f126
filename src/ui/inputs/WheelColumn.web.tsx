import type { CSSProperties } from 'react';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import type { WheelColumnProps } from './WheelColumn';

const { colors, fonts } = appTheme;

/** The browser would show it at the list's edge, with the entries on one side of it out of sight. */
const centreChoice = (list: HTMLSelectElement | null) => {
  if (!list) return;
  requestAnimationFrame(() => {
    list.scrollTop = ((list.selectedIndex + 0.5) * list.scrollHeight) / list.length - list.clientHeight / 2;
  });
};

/** The browser's own list of choices: made for mouse, keyboard and screen reader alike. */
export const WheelColumn = ({ label, entries, selected, onSelect }: WheelColumnProps) => (
  <select
    ref={centreChoice}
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
};
const optionStyle: CSSProperties = { padding: size(3) };
