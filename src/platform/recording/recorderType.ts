/** What a recorder of sessions is told. None is chosen yet: nothing is recorded or kept, and nothing leaves the phone. */
export type Recorder = {
  setPaused: (isPaused: boolean) => void;
  setMasked: (view: object, isMasked: boolean) => void;
  report: (event: 'memberType' | 'memberId' | 'quickActionType', details: { param: string }) => void;
  startScreen: (name: string | null | undefined, delay: number) => void;
};
