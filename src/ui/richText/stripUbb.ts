/** A member's text without its markup, as it is edited. */
export const stripUbb = (text: string) =>
  text
    .replaceAll('[r]', '')
    .replaceAll('[/r]', ' ')
    .replace(/\[\/?[ibu]\]|<div><\/div>/g, '');
