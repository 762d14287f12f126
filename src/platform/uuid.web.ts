/** The browser's own, without the library that phones need for it. */
export const randomUUID = () => crypto.randomUUID();
