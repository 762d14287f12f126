import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { Collapsible } from '@/ui/controls/Collapsible';
import { Icon } from '@/ui/icons/Icon';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { RichText } from '@/ui/richText/RichText';
import { appTheme } from '@/ui/theme/appTheme';
import { cardShadow } from '@/ui/theme/cardShadow';
import { size } from '@/ui/theme/size';
import type { SupportStatement } from '@/weighin/records';
import { VirtualConsultantArticle } from './VirtualConsultantArticle';

const { baseStyle, colors, metrics } = appTheme;

export const ExpandableSection = ({ mood, description, articles = [] }: SupportStatement) => {
  const [isOpen, setIsOpen] = useState(false);
  const color = isOpen ? colors.brandRed : colors.primaryDark;
  return (
    <View style={[styles.card, isOpen ? styles.open : styles.inset]}>
      <View style={styles.titleRow}>
        <Icon
          name={iconNames.COMMENT_BORDER}
          size={25}
          color={color}
          importantForAccessibility="no-hide-descendants"
          accessibilityElementsHidden
        />
        <Text style={styles.mood}>{mood}</Text>
        <IconButton
          isRepeatable
          icon={isOpen ? iconNames.MINUS : iconNames.PLUS}
          iconSize={15}
          iconColor={color}
          onPress={() => setIsOpen(!isOpen)}
          accessibilityLabel={getMessage(isOpen ? 'virtualConsultant.collapsed' : 'virtualConsultant.expand')}
          accessibilityHint={mood}
          accessibilityState={{ expanded: isOpen }}
        />
      </View>
      <Collapsible collapsed={!isOpen}>
        <View style={styles.advice}>
          {description ? (
            <RichText text={description} addLineBreaks={false} containerStyle={styles.description} />
          ) : null}
          {articles.map((article) => (
            <VirtualConsultantArticle key={article.link} {...article} />
          ))}
        </View>
      </Collapsible>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { ...cardShadow, backgroundColor: colors.primaryLight },
  inset: { marginHorizontal: size(5), paddingHorizontal: size(4), borderRadius: metrics.borderRadius },
  // The title and its button stay where they were.
  open: { paddingHorizontal: size(9) },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: size(4), paddingVertical: size(4) },
  mood: { ...baseStyle.formal, flex: 1 },
  description: { paddingHorizontal: 0 },
  advice: { gap: size(3), paddingBottom: size(5) },
});
