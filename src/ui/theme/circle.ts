/** A disc with its content in the middle. */
export const circle = (diameter: number) =>
  ({
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    alignItems: 'center',
    justifyContent: 'center',
  }) as const;
