/** Browsers scale the whole page. */
export const capTextScale = (): void => undefined;
