/** Fills the ":name" places of a web route. */
export const createPath = (route: string, values: Readonly<Record<string, string | number>>): string =>
  route.replace(/:([a-z]\w*)/gi, (place, name: string) => {
    const value = values[name];
    return value === undefined ? place : encodeURIComponent(value);
  });
