type Removal = { key: string; isRepeated: boolean };

/** The DELETEs that no answer has settled: the service may have obeyed, and then knows the address no more. */
export class Removals {
  private readonly unsettled = new Set<string>();

  begin(key: string): Removal {
    const isRepeated = this.unsettled.has(key);
    this.unsettled.add(key);
    return { key, isRepeated };
  }

  /** Tells whether there is nothing to remove because an earlier try has removed it. */
  settle({ key, isRepeated }: Removal, status: number, isAccepted: boolean): boolean {
    const isGone = status === 404;
    if (status < 500 && (!isRepeated || isAccepted || isGone)) this.unsettled.delete(key);
    return isRepeated && isGone;
  }
}
