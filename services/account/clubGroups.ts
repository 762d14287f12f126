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

/** A card for every answer of the card check; those without more than a region are free. */
export const membershipCards: MembershipCard[] = [
  { cardNumber: '40010001', pin: '11111', region: 1, accountId: '10001' },
  { cardNumber: '40010004', pin: '44444', region: 1, accountId: '10004' },
  { cardNumber: '40010002', pin: '22222', region: 1, accountId: '10002' },
  { cardNumber: '40060001', pin: '20260', region: 1, isStopped: true },
  { cardNumber: '40080001', pin: '20260', region: 1, isLegacy: true },
  { cardNumber: '40020001', pin: '20260', region: 1 },
  { cardNumber: '40020002', pin: '20260', region: 1 },
  { cardNumber: '40030001', pin: '20260', region: 3 },
  { cardNumber: '40040001', pin: '20260', region: 255 },
];
