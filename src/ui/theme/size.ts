/** Lengths on the four-point grid. */
export const size = (units: number): number => {
  if (units === undefined || units === null) {
    throw new Error('size function received a null or undefined value');
  }
  if (!Number.isInteger(units)) {
    throw new Error('please use integers');
  }
  return units * 4;
};
