import type { ClubGroup, MembershipCard } from './records';

export const clubGroups: ClubGroup[] = [
  {
    id: 501,
    name: 'Castleford Tuesday',
    venue: 'St Anne’s Hall, Mill Lane',
    town: 'Castleford',
    day: 'Tuesday',
    time: '18:30',
    consultantName: 'Brenda Ash',
  },
  {
    id: 502,
    name: 'Harbour Road Early Birds',
    venue: 'The Boathouse, Harbour Road',
    town: 'Whitby',
    day: 'Thursday',
    time: '07:30',
    consultantName: 'Colin Reeve',
  },
  {
    id: 503,
    name: 'Northgate Saturday',
    venue: 'Northgate Library',
    town: 'Halifax',
    day: 'Saturday',
    time: '09:00',
    consultantName: 'Farida Noor',
  },
  {
    id: 504,
    name: 'Ballymore Evenings',
    venue: 'Community Centre, Church Street',
    town: 'Ballymore',
    day: 'Monday',
    time: '19:00',
    consultantName: 'Siobhan Daly',
  },
];

/** The first two belong to members; the others are free for trying the registration. */
export const membershipCards: MembershipCard[] = [
  { cardNumber: '40010001', pin: '11111', region: 1, accountId: '10001' },
  { cardNumber: '40010004', pin: '44444', region: 1, accountId: '10004' },
  { cardNumber: '40020001', pin: '20260', region: 1 },
  { cardNumber: '40020002', pin: '20260', region: 1 },
  { cardNumber: '40030001', pin: '20260', region: 3 },
  { cardNumber: '40040001', pin: '20260', region: 255 },
];
