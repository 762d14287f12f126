export const reportsMomentum = false;
