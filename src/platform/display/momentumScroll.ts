/** Whether lists tell when a flick of the finger sets them going. */
export const reportsMomentum = true;
