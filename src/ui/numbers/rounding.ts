type Roundable = number | null | undefined;

// Also turns the negative zero of a small loss into a plain one.
const round = (value: Roundable, factor: number) => Math.round((value ?? 0) * factor) / factor || 0;

export const roundNumberToOneDecimal = (value: Roundable): number => round(value, 10);
export const roundNumberToTwoDecimals = (value: Roundable): number => round(value, 100);
