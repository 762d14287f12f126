import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager';

export { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';

const nowhere = { x: 0, y: 0, width: 0, height: 0 };

// A row may tell its size after the list has become shorter. The library throws then (its issue 2291): the app ends.
RecyclerViewManager.prototype.getLayout = function (index) {
  return this.tryGetLayout(index) ?? nowhere;
};
