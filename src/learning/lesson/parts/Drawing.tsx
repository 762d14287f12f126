import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { getMessage, type MessageKey } from '@/messages/catalogue';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';

const log = debugLog('lesson');
const logFailure = (error: unknown) => log(`Could not load a drawing: ${messageOf(error)}`);

type Props = { label: MessageKey; style?: StyleProp<ViewStyle> };

/** Drawn lettering, which the screen reader is told in words. */
export const Drawing = ({ label, style, children }: Props & { children: ReactNode }) => (
  <View accessible role="img" aria-label={getMessage(label)} style={style}>
    {children}
  </View>
);

/** An SVG of the content service, as large as `style` makes it. Without an address its place stays empty. */
export const RemoteDrawing = ({ image, ...drawing }: Props & { image: { src?: string } | undefined }) =>
  image?.src ? (
    <Drawing {...drawing}>
      <SvgUri uri={image.src} width="100%" height="100%" onError={logFailure} />
    </Drawing>
  ) : (
    <View style={drawing.style} />
  );
