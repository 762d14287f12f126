/*
 * Shows one labelled fact as a row, both parts looked up in the message catalogue.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getMessage, type MessageKey, type PlainMessageKey } from '@/messages/catalogue';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle } = appTheme;

type VideoInfoProps = {
  infoId: PlainMessageKey;
  infoDesc: MessageKey;
  params?: Record<string, string>;
};

/**
 * The label is trimmed so that stray spaces in the message don't widen the row's gap. Being
 * accessible as a whole, the row is read in one go.
 */
export const VideoInfo = ({ infoId, infoDesc, params }: VideoInfoProps) => (
  <View accessible style={styles.row}>
    <Text style={baseStyle.smallTitles}>{getMessage(infoId).trim()}</Text>
    <Text style={styles.description}>{getMessage(infoDesc, params)}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: size(1), marginBottom: size(2) },
  description: { ...baseStyle.body, flex: 1 },
});
