import { useState } from 'react';
import { rowKeyOf } from '@/common/diary/mealSections';
import type { ItemIds } from '@/common/diary/records';
import { isRecipe, isTopLevel, type PlannedItem } from '@/common/diary/records';
import { useWrite } from '@/ui/loading/useWrite';

const idsOf = (items: PlannedItem[]): ItemIds => ({
  foods: items.filter((item) => !isRecipe(item)).map(({ id }) => id),
  recipes: items.filter(isRecipe).map(({ id }) => id),
});

const nothing: ReadonlySet<string> = new Set();

type EditModeOptions = {
  items: PlannedItem[];
  removeItems: (ids: ItemIds) => Promise<boolean>;
  onEnd: () => void;
};

/** What is ticked for deletion, and the question asked before it. */
export const useEditMode = ({ items, removeItems, onEnd }: EditModeOptions) => {
  const [selected, setSelected] = useState(nothing);
  const [question, setQuestion] = useState<'all' | 'selected'>('selected');
  const [isAsking, setIsAsking] = useState(false);
  // Counts the questions: the answer to one that was cancelled must neither hold up nor end the next.
  const [turn, setTurn] = useState(0);

  const end = () => {
    onEnd();
    setSelected(nothing);
  };

  const cancelQuestion = () => {
    setIsAsking(false);
    setTurn(turn + 1);
  };

  const deletion = useWrite(removeItems, {
    subject: turn,
    failure: 'toldByThunk',
    onDone: () => {
      setIsAsking(false);
      end();
    },
    // What couldn't be deleted stays ticked, to be tried again.
    onFailed: () => setIsAsking(false),
  });

  return {
    selected,
    question,
    isAsking,
    isDeleting: deletion.isPending,
    end,
    /** What was ticked and asked of one day doesn't hold for the next. */
    forgetDay: () => {
      setSelected(nothing);
      cancelQuestion();
    },
    toggleSelectedItem: (item: PlannedItem, isTicked: boolean) =>
      setSelected((before) => {
        const after = new Set(before);
        if (isTicked) after.add(rowKeyOf(item));
        else after.delete(rowKeyOf(item));
        return after;
      }),
    ask: (about: 'all' | 'selected') => {
      setQuestion(about);
      setIsAsking(true);
    },
    cancelQuestion,
    confirm: () => {
      const isChosen = (item: PlannedItem) =>
        // A recipe takes its foods along.
        question === 'all' ? isTopLevel(item) : selected.has(rowKeyOf(item));
      deletion.run(idsOf(items.filter(isChosen)));
    },
  };
};

export type EditMode = ReturnType<typeof useEditMode>;
