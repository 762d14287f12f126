/** As an account holds it. */
export const genderConstants = { MALE: 0, FEMALE: 1 } as const;

/** As the forms hold it, and as a new account is sent. */
export const genderStrings = { MALE: 'Male', FEMALE: 'Female' } as const;
