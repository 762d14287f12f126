import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PostTag } from '@/common/tiles/posts/records';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import type { EntityId } from '@/store/entities/entityActions';
import { TextButton } from '@/ui/buttons/TextButton';
import { CheckBox } from '@/ui/controls/CheckBox';
import { testIds } from '@/ui/testIds';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';
import { CrossHeader } from '../ComposerPage';

export type TagSelectorProps = {
  tags: readonly PostTag[];
  checkedTags: number[];
  /** Told of every tick at once; both buttons only close the list. */
  setTagValue: (ids: number[]) => void;
  /** For the page's tracking. */
  editPostId?: EntityId;
};

export const TagSelector = ({ tags, checkedTags, setTagValue }: TagSelectorProps) => {
  const { getMessage, dismissModal } = useLocaleAndNavigation();
  const { bottom } = useSafeAreaInsets();
  const [chosen, setChosen] = useState(checkedTags);
  const toggle = (id: number) => {
    const next = chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id];
    setChosen(next);
    setTagValue(next);
  };
  const close = () => dismissModal();

  return (
    <View style={styles.page}>
      <CrossHeader
        text={getMessage('todoList.tags')}
        onLeftButtonPress={close}
        leftButtonTestID={testIds.CLOSE_TAGS_BUTTON}
      />
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: bottom + size(4) }]}>
        {tags.map(({ id, title }, index) => (
          <CheckBox
            key={id}
            label={title}
            isChecked={chosen.includes(id)}
            onChange={() => toggle(id)}
            containerStyle={styles.tag}
            testID={`${testIds.COMMUNITY_TAG}${index}`}
          />
        ))}
        <TextButton
          type="primary"
          text={getMessage('todoList.applytags')}
          style={styles.apply}
          onPress={close}
        />
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.primaryLight },
  list: { paddingHorizontal: size(4) },
  tag: { minHeight: size(14), borderBottomWidth: 1, borderBottomColor: colors.veryLightTone },
  apply: { marginTop: size(6) },
});
