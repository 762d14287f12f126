/** Read on first play: start-up doesn't pay for them. */
export const animations = {
  // The bundler collects required files by their literal paths, so a path can't be put together
  // from a name. The arrow function delays the reading; later calls get the same cached object
  // from the module registry.
  reachTargetWeight: () => require('../../../assets/animations/reachTargetWeight.json'),
  bonavitA: () => require('../../../assets/animations/bonavitA.json'),
  bonavitB: () => require('../../../assets/animations/bonavitB.json'),
  zets: () => require('../../../assets/animations/zets.json'),
  activity: () => require('../../../assets/animations/activity.json'),
  restartJourneyHeart: () => require('../../../assets/animations/restartJourneyHeart.json'),
  stepEnd: () => require('../../../assets/animations/stepEnd.json'),
  syncButton: () => require('../../../assets/animations/syncButton.json'),
} satisfies Record<string, () => object>;
