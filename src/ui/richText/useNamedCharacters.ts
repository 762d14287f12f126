import { useEffect, useState } from 'react';
import { commonCharacter, type NamedCharacter } from './parseHtml';

const hasRareCharacter = (html: string) =>
  [...html.matchAll(/&([a-z][a-z\d]*);/gi)].some(([, name = '']) => commonCharacter(name) === undefined);

/** The two thousand names that texts hardly ever use are loaded by the first text that does. */
export const useNamedCharacters = (html: string): NamedCharacter => {
  const [lookUp, setLookUp] = useState(() => commonCharacter);
  useEffect(() => {
    if (!hasRareCharacter(html)) return;
    import('entities/decode').then(
      ({ decodeHTMLStrict }) => setLookUp(() => (name: string) => decodeHTMLStrict(`&${name};`)),
      // The text is still readable, and the next one tries again.
      () => {},
    );
  }, [html]);
  return lookUp;
};
