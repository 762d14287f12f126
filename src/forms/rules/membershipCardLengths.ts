/** A card number has exactly the one length or the other. */
export const membershipCardLengths = { CARD_MIN_LENGTH: 8, CARD_MAX_LENGTH: 12, PINMAXLENGTH: 5 } as const;
