// What the phones' engine has beyond ES2022. All of ES2023 would admit `toSorted`, which it lacks.
declare function atob(encoded: string): string;
declare function btoa(bytes: string): string;
declare const performance: { now: () => number };

interface ReadonlyArray<T> {
  findLast<Found extends T>(test: (item: T, index: number) => item is Found): Found | undefined;
  findLast(test: (item: T, index: number) => unknown): T | undefined;
  findLastIndex(test: (item: T, index: number) => unknown): number;
}

interface Array<T> extends Pick<ReadonlyArray<T>, 'findLast' | 'findLastIndex'> {}
