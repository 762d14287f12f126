import { foodNamed } from '../services/food/catalogue';
import { dayOf, planFood } from '../services/food/diary';
import { club } from './club';

export { foodNamed };

/** Plans these foods of the catalogue for breakfast, one after the other. Gives the day as the service holds it. */
export const planDay = (memberId: string, date: string, names: string[]) => {
  const day = dayOf(club.state.food, memberId, date);
  for (const [index, name] of names.entries()) {
    const placing = { mealCategoryId: 0, multiplePortionOrFractionOfZetValue: 1 };
    planFood(club.state.food, day, foodNamed(name), placing, new Date(Date.parse(date) + index * 1000));
  }
  return day;
};
