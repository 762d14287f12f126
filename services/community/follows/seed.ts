import { byMember, idOf, regularIds } from '../../club/members';
import { randomNumbers } from '../../club/random';

const team = idOf('HalvoraTeam');

export const seedFollows = () => ({
  /** Whom each member follows, newest first. A member who follows nobody may be missing. */
  following: byMember(({ id }) => {
    if (!regularIds.includes(String(id))) return [];
    const random = randomNumbers(id);
    const share = 0.2 + random() * 0.3;
    return regularIds.filter((other) => other !== String(id) && random() < (other === team ? 0.8 : share));
  }),
});
