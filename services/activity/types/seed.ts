import type { ActivityType } from './records';

const strengthening = 1;

const activityTypes: ActivityType[] = (
  [
    ['Walking', 0, 'Any walk counts: to the shops, round the park or with the dog.'],
    ['Brisk walking', 0, 'Fast enough to feel warm, while you can still hold a conversation.'],
    ['Running', 0, 'Outdoors or on a treadmill, at whatever pace suits you.'],
    ['Cycling', 0, 'On the road, on a trail or on your way to work.'],
    ['Swimming', 0, 'Steady lengths in any stroke. The water is kind to your joints.'],
    ['Dancing', 0, 'In a class, at a party or round the kitchen.'],
    ['Gardening', 0, 'Mowing, raking and weeding: the jobs that keep you moving.'],
    ['Housework', 0, 'Vacuuming, mopping and window cleaning, done with some vigour.'],
    ['Yoga', strengthening, 'Postures and breathing that build strength, balance and calm.'],
    ['Pilates', strengthening, 'Slow, controlled moves for your back and stomach muscles.'],
    ['Weight training', strengthening, 'Free weights or machines. Start light and build up.'],
    ['Resistance bands', strengthening, 'Strength work that fits into a drawer.'],
    ['Football', 0, 'A match, five-a-side or a kickabout in the park.'],
    ['Badminton', 0, 'Singles or doubles, on a court or in the garden.'],
    ['Bowls', 0, 'A gentle, sociable game, indoors or on the green.'],
    ['Climbing stairs', 0, 'Leave the lift and take them at your own pace.'],
    ['Aerobics', 0, 'A class of moves to music that gets your heart going.'],
    ['Aqua aerobics', 0, 'A workout to music in the shallow end.'],
    ['Basketball', 0, 'A full game, or shooting hoops with friends.'],
    ['Boxing fitness', strengthening, 'Pads, bags and footwork, without the sparring.'],
    ['Chair exercises', 0, 'Seated moves for your arms, legs and middle.'],
    ['Circuit training', strengthening, 'Short bursts at one station after another.'],
    ['Cricket', 0, 'Batting, bowling and fielding, or an hour in the nets.'],
    ['Cross trainer', 0, 'A smooth workout for arms and legs together.'],
    ['Digging', strengthening, 'Turning over a bed or an allotment.'],
    ['Exercise bike', 0, 'At home, at the gym or in a class.'],
    ['Golf', 0, 'Nine holes or eighteen, on foot.'],
    ['Hiking', 0, 'A longer walk over hills and rough ground.'],
    ['Horse riding', 0, 'Hacking out or a lesson in the school.'],
    ['Jogging', 0, 'An easy run, with walking breaks if you need them.'],
    ['Kettlebells', strengthening, 'Swings, squats and lifts with one weight.'],
    ['Netball', 0, 'A league match or the walking kind.'],
    ['Nordic walking', 0, 'Walking with poles, so that your arms work too.'],
    ['Rock climbing', strengthening, 'On an indoor wall or a crag.'],
    ['Rowing', strengthening, 'On the water or on a machine.'],
    ['Squash', 0, 'Fast rallies that soon leave you breathless.'],
    ['Table tennis', 0, 'Quick feet and quicker hands.'],
    ['Tai chi', strengthening, 'Slow, flowing moves for balance and strong legs.'],
    ['Tennis', 0, 'Singles, doubles or a knock-up against a wall.'],
    ['Wheelchair pushing', strengthening, 'Wheeling yourself along at a steady pace.'],
  ] as const
).map(([title, categories, description], index) => ({
  id: String(401 + index),
  title,
  description,
  categories,
  isSystem: true,
}));

export function activityTypeCalled(title: string) {
  const type = activityTypes.find((candidate) => candidate.title === title);
  if (!type) throw new Error(`No activity is called "${title}"`);
  return type;
}

export const seedActivityTypes = () => ({ activityTypes: structuredClone(activityTypes), lastTypeId: 9000 });
