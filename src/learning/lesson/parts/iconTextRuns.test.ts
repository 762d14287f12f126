/*
 * Checks what is drawn and what is spoken for the same text, including unknown, empty and unclosed
 * codes.
 */
import { toIconTextRuns } from './iconTextRuns';

// Brackets stand for a glyph, and [] for a code that has none: '::Protein::' finds nothing because
// case counts.
test.each([
  ['Choose from ::protein:: beans', 'Choose from  [protein] beans ', 'Choose from ,\nprotein icon\n, beans'],
  ['::px::::speed::', ' [speed] [speed]', ',\npx icon\n,,\nspeed icon\n'],
  ['::Protein::', ' []', ',\nProtein icon\n'],
  ['::::', ' []', ',\n icon\n'],
  ['::fibre:: and ::open', ' [fibre] and ::open ', ',\nfibre icon\n, and ::open'],
  [
    '<P>Tofu&nbsp; &amp; rice &#38; Jo&#39;s &ndash;</p>',
    "Tofu &amp; rice & Jo's - ",
    "Tofu &amp; rice & Jo's -",
  ],
])('%j is drawn as %j', (text, drawn, spoken) => {
  const { runs, label } = toIconTextRuns(text);
  expect(runs.map((run) => ('text' in run ? run.text : `[${run.glyph ?? ''}]`)).join('')).toBe(drawn);
  expect(label).toBe(spoken);
});
