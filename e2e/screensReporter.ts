import type { Reporter, TestCase, TestResult } from '@playwright/test/reporter';
import { tellReach } from './reach';

/** Tells, after the last story, which screens none of them has drawn. */
export default class ScreensReporter implements Reporter {
  private drawn = new Set<string>();

  onTestEnd(_test: TestCase, { annotations }: TestResult) {
    for (const { type, description } of annotations) {
      if (type === 'screen' && description) this.drawn.add(description);
    }
  }

  onEnd() {
    console.log(tellReach('chromium', this.drawn));
  }

  printsToStdio = () => false;
}
