import { progressFiguresOf } from './progressFigures';

test.each([
  ['on the way', [100, 95, 80], {}, [5, 25, true]],
  ['by the service’s percentage', [100, 95, 80], { percentageWeightLoss: 12.5 }, [5, 12.5, true]],
  ['beyond the target', [100, 75.004, 80], {}, [25, 100, true]],
  ['started at the target', [80, 79, 80], {}, [1, 100, true]],
  ['above the start', [100, 101, 80], {}, [0, 0, false]],
  ['not yet weighed on the journey', [100, undefined, 80], { currentWeightLoss: 4 }, [4, 20, true]],
  ['a gain, the journey unseen', [], { currentWeightLoss: -2 }, [0, 0, false]],
  ['a loss, the journey unseen', [], { currentWeightLoss: 4, percentageWeightLoss: 40 }, [4, 40, true]],
])('loss and bar: %s', (_, [startWeight, currentWeight, targetWeight], situation, expected) => {
  const { lostWeight, percentage, isLoaded } = progressFiguresOf({
    currentJourney: startWeight
      ? { id: 1, startDateUTC: '', startWeight, currentWeight, targetWeight }
      : undefined,
    weighInSituation: { isCurrentWeighInFinished: null, ...situation },
  });
  expect([lostWeight, percentage, isLoaded]).toEqual(expected);
});
