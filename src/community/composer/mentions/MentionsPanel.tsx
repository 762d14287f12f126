import { useEffect, useState } from 'react';
import { Animated, Image, ScrollView, StyleSheet, Text, useWindowDimensions } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { isAndroid } from '@/platform/system/platformFlags';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import type { MentionSuggestion } from '../../api/lookUpActions';

const { baseStyle, colors, fonts } = appTheme;

const ROWS_WITHOUT_SCROLLING = 4;
const UNFOLD_TIME = 250;

export type WritingKind = 'Post' | 'Comment' | 'Reply';

type MentionsPanelProps = {
  suggestedMentions: readonly MentionSuggestion[];
  kind: WritingKind;
  onMentionTapped: (member: MentionSuggestion) => void;
};

export const MentionsPanel = ({ suggestedMentions, kind, onMentionTapped }: MentionsPanelProps) => {
  const { height } = useWindowDimensions();
  const [scaleY] = useState(() => new Animated.Value(isAndroid ? 0 : 1));
  useEffect(() => {
    if (isAndroid)
      Animated.timing(scaleY, { toValue: 1, duration: UNFOLD_TIME, useNativeDriver: true }).start();
  }, [scaleY]);

  const isLong = suggestedMentions.length > ROWS_WITHOUT_SCROLLING;
  return (
    <Animated.View style={[styles.panel, { transform: [{ scaleY }] }]}>
      <ScrollView
        nestedScrollEnabled
        keyboardShouldPersistTaps="always"
        testID={testIds.MENTIONS_PANEL_SCROLL_VIEW}
        style={isLong && { maxHeight: height * (kind === 'Post' ? 0.4 : 0.55) }}
      >
        {suggestedMentions.map((member) => (
          <Button
            key={member.id}
            accessibilityLabel={member.userName}
            accessibilityHint={getMessage('createComment.mentionsPanelAccessibility.panelHint', {
              TYPE: kind,
            })}
            backgroundStyle={styles.row}
            onPress={() => onMentionTapped(member)}
          >
            {member.avatar ? (
              <Image ref={maskSensitiveView} source={{ uri: member.avatar }} style={styles.avatar} />
            ) : (
              <Icon name={iconNames.PERSON} size={size(8)} color={colors.primaryDark} style={styles.avatar} />
            )}
            <Text ref={maskSensitiveView} numberOfLines={1} style={styles.name}>
              <Text style={styles.initial}>{member.userName.slice(0, 1)}</Text>
              {member.userName.slice(1)}
            </Text>
          </Button>
        ))}
      </ScrollView>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  panel: {
    marginVertical: size(2),
    borderWidth: 1,
    borderBottomWidth: 2,
    borderRadius: 2,
    borderColor: colors.veryLightTone,
    backgroundColor: colors.primaryLight,
    transformOrigin: 'top',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    columnGap: size(4),
    height: size(14),
    paddingHorizontal: size(4),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.veryLightTone,
  },
  avatar: circle(size(10)),
  name: { ...baseStyle.primaryOriginal, flexShrink: 1 },
  initial: { fontFamily: fonts.SANS_SERIF_BOLD },
});
