/*
 * Keeps a list of dates in state and mirrors it to device storage as JSON under one key. Until the
 * first read ends the list is empty, so no date counts as dismissed yet.
 */
import { useEffect, useState } from 'react';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { reportAs } from '@/platform/reporting/reportAs';
import { storage } from '@/platform/storage/storage';

export const STORAGE_KEY = 'planner:calcium-notification-dismissed-dates';

/** The dates on which the calcium notice was closed; the phone remembers them, whoever signs in. */
export const useCalciumNotificationDismissal = () => {
  const [dismissedDates, setDismissedDates] = useState<string[]>([]);

  useEffect(() => {
    // With nothing stored, or when reading or parsing fails, the list stays as it is.
    const read = async () => {
      const stored = await storage.get(STORAGE_KEY);
      if (stored) setDismissedDates(JSON.parse(stored) as string[]);
    };
    read().catch(reportAs('Error fetching calcium notification dismissed dates'));
  }, []);

  const dismissNotificationForDate = async (date: string) => {
    const dates = [...dismissedDates, date];
    // The state changes before the write so that the notice goes at once; if the write fails, the
    // catch puts the former list back.
    setDismissedDates(dates);
    try {
      await storage.set(STORAGE_KEY, JSON.stringify(dates));
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error saving dismissed date', errorObject });
      setDismissedDates(dismissedDates);
    }
  };

  return {
    dismissedDates,
    dismissNotificationForDate,
    isNotificationDismissedForDate: (date: string) => dismissedDates.includes(date),
  };
};
