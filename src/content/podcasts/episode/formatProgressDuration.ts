const doubleDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

export const formatProgressDuration = (seconds: number) =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(doubleDigits).join(':');
