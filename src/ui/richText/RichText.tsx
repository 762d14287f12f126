/*
 * Turns HTML and bracketed markup into native text: the markup is joined and converted, parsed
 * into nodes, cut into blocks and drawn by parts that call each other for nested lists. Presses
 * travel the other way, from a link up to the handler made in RichText, which opens the address or
 * asks first. The style sheet and that handler go down through the parts together.
 */
import { Platform, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { openURL } from '@/navigation/links/openURL';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { systemAlert } from '@/platform/system/systemAlert';
import { appTheme } from '../theme/appTheme';
import type { HtmlSheet } from '../theme/htmlStyle';
import { size } from '../theme/size';
import { escapeHtml } from './escapeHtml';
import { isURLExternal } from './isURLExternal';
import { parseHtml } from './parseHtml';
import { blockStyle, runStyle } from './richTextStyles';
import { TextLink } from './TextLink';
import { type Block, type ListBlock, type TextBlock, type TextRun, toBlocks } from './textBlocks';
import { transformUbbToHTML } from './transformUbbToHTML';
import { useNamedCharacters } from './useNamedCharacters';

export type RichTextProps = {
  /** Stands above the text as a heading. */
  title?: string | null;
  /** HTML and the club's bracketed markup, as articles and members' posts hold them. */
  text: string | null | undefined;
  containerStyle?: StyleProp<ViewStyle>;
  /** Shows the markup itself. */
  escape?: boolean;
  /** Makes links of the web addresses in the text. */
  linkify?: boolean;
  /** Asks before a link leads away from the club. */
  warnOnExternalLinksPressed?: boolean;
  customHtmlStyle?: Partial<HtmlSheet>;
  /** Sets the paragraphs further apart. */
  addLineBreaks?: boolean;
  parseUbb?: boolean;
};

type Look = { sheet: Partial<HtmlSheet>; onLinkPress: (link: string) => void };

/**
 * Holds at least one run, so that the first can be read without a check.
 */
type RunGroup = [TextRun, ...TextRun[]];

/** Runs of the same link, or a single run outside of links. */
const groupByLink = (runs: readonly TextRun[]): RunGroup[] => {
  const groups: RunGroup[] = [];
  for (const run of runs) {
    // Links are compared as objects and not by their href. Plain a, then b and c of one link, then
    // plain d give three groups: a, b with c, and d.
    const last = groups.at(-1);
    if (run.link && last?.[0].link === run.link) last.push(run);
    else groups.push([run]);
  }
  return groups;
};

const TextPart = ({ block: { tag, runs }, sheet, onLinkPress }: Look & { block: TextBlock }) => (
  <Text accessibilityRole={/^h\d$/.test(tag) ? 'header' : undefined} style={blockStyle(sheet, tag)}>
    {groupByLink(runs).map((group) => {
      // The first run lends the group its key and its link; a group outside of links has just this
      // one run.
      const [{ at, link }] = group;
      const texts = group.map((run) => (
        <Text key={run.at} style={runStyle(sheet, run)}>
          {run.text}
        </Text>
      ));
      return link ? (
        <TextLink key={at} onPress={() => onLinkPress(link.href)}>
          {texts}
        </TextLink>
      ) : (
        texts
      );
    })}
  </Text>
);

/**
 * An entry holds blocks of its own, so a list inside an entry is drawn by the same parts again.
 */
const ListPart = ({ block: { entries }, ...look }: Look & { block: ListBlock }) => (
  <View role="list">
    {entries.map(({ at, marker, blocks }) => (
      <View key={at} role="listitem" style={styles.entry}>
        {marker && <Text style={[blockStyle(look.sheet, 'li'), styles.marker]}>{marker}</Text>}
        <View style={styles.label}>
          <Blocks blocks={blocks} {...look} />
        </View>
      </View>
    ))}
  </View>
);

/**
 * Having runs is what tells a text block from a list.
 */
const Blocks = ({ blocks, ...look }: Look & { blocks: readonly Block[] }) =>
  blocks.map((block) =>
    'runs' in block ? (
      <TextPart key={block.at} block={block} {...look} />
    ) : (
      <ListPart key={block.at} block={block} {...look} />
    ),
  );

const toMarkup = ({ title, text, parseUbb, escape: isEscaped }: RichTextProps): string => {
  // The title joins the text before the conversion, so bracketed markup in it is converted too.
  const markup = (title ? `<h2>${title}</h2>` : '') + (text ?? '');
  const html = parseUbb ? transformUbbToHTML(markup) : markup;
  // Converted text that begins with no block, such as a bare "Hello", gets a paragraph around the
  // whole of it.
  const wrapped = parseUbb && !/^<(p|h[1-6]|ul|ol)/.test(html) ? `<p>${html}</p>` : html;
  // Escaping comes last, so the tags that the conversion made are shown as well.
  return isEscaped ? escapeHtml(wrapped) : wrapped;
};

/** Formatted text of articles and members, drawn as native text: markup never reaches a browser. */
export const RichText = ({
  title,
  text,
  containerStyle,
  escape: isEscaped = false,
  linkify = false,
  warnOnExternalLinksPressed = false,
  customHtmlStyle = appTheme.htmlStyle.medium,
  addLineBreaks = true,
  parseUbb = true,
}: RichTextProps) => {
  const { goToPage, switchToTab } = useLocaleAndNavigation();
  const html = toMarkup({ title, text, parseUbb, escape: isEscaped });
  // Looked up for the final markup, as the parser takes this lookup in place of its own.
  const namedCharacter = useNamedCharacters(html);
  const blocks = toBlocks(parseHtml(html, namedCharacter), linkify);

  const onLinkPress = (link: string) => {
    const open = () => openURL(link, goToPage, switchToTab);
    // Without the warning flag, or for the club's own addresses and mentions such as profiles/12,
    // the link opens at once. Otherwise it opens only from Yes, as Cancel has no handler.
    if (!warnOnExternalLinksPressed || !isURLExternal(link)) {
      open();
      return;
    }
    systemAlert({
      title: 'Just so you know…',
      message: 'You’re about to be redirected to an external site.\nAre you happy to continue?',
      buttons: [{ text: 'Yes', onPress: open }, { text: 'Cancel' }],
    });
  };

  return (
    <View style={[styles.htmlContainer, addLineBreaks && styles.spaced, containerStyle]}>
      <Blocks blocks={blocks} sheet={customHtmlStyle} onLinkPress={onLinkPress} />
    </View>
  );
};

/**
 * In an entry, a width of 0 with growth gives the label just what the marker leaves of the row, so
 * long text wraps beside the marker.
 */
const styles = StyleSheet.create({
  htmlContainer: { paddingHorizontal: 16 },
  spaced: { gap: size(3) },
  entry: { flexDirection: 'row' },
  marker: { marginTop: Platform.OS === 'ios' ? -2 : 0, marginRight: size(2), paddingVertical: size(1) },
  label: { width: 0, flexGrow: 1, paddingVertical: size(1) },
});
