import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { ImageInput } from '@/common/tiles/posts/imageInputRestFormatter';
import { encodeMentionsInPost } from '@/common/tiles/posts/mentionCodec';
import type { SchemaErrors } from '@/forms/stepper/schema';
import type { Work } from '@/ui/loading/useAttempt';
import { useWrite } from '@/ui/loading/useWrite';
import type { MentionText } from './mentions/mentionText';

export type AlertKind = 'cancel' | 'limit' | 'success';

/** Its text has the mentions in their stored form. */
export type Writing = { text: string; images: ImageInput[] };

export type ComposerOptions = {
  /** These two are taken once. */
  initialBody: MentionText;
  initialPicture?: string;
  validate: (text: string) => SchemaErrors;
  send: (writing: Writing) => Work<unknown>;
  reportAs: string;
  /** Leaving then asks first. */
  isWorthKeeping: (writing: Writing) => boolean;
  close: () => void;
};

/** What writing a post and writing a comment share: body and photo, publishing, and leaving. */
export const useComposer = (options: ComposerOptions) => {
  const { initialBody, initialPicture, validate, send, reportAs, isWorthKeeping, close } = options;
  // No state: the field draws what is typed by itself.
  const body = useRef(initialBody);
  const [images, setImages] = useState<ImageInput[]>(initialPicture ? [{ data: initialPicture }] : []);
  const [errors, setErrors] = useState<SchemaErrors>({});
  // Its kind outlasts it, or the texts would change while it fades.
  const [alert, setAlert] = useState<{ kind: AlertKind; isUp: boolean }>({ kind: 'cancel', isUp: false });
  const raise = (kind: AlertKind) => setAlert({ kind, isUp: true });
  const hideAlert = () => setAlert({ ...alert, isUp: false });

  const write = useWrite(send, { failure: 'shownByScreen', reportAs, onDone: () => raise('success') });
  const isPublished = write.status === 'done';
  // A copy: the field stays as it was typed, whatever becomes of this.
  const writing = () => ({
    text: encodeMentionsInPost(body.current.text, body.current.tappedMentions),
    images,
  });

  return {
    bodyField: {
      initial: initialBody,
      onChange: (typed: MentionText) => {
        body.current = typed;
      },
      onLimit: () => raise('limit'),
    },
    images,
    setImages,
    errors,
    isSubmitting: write.isPending,
    hasFailed: write.status === 'failed',
    isPublished,
    publish: () => {
      const written = writing();
      const found = validate(written.text);
      setErrors(found);
      if (!isPublished && !Object.values(found).some(Boolean)) write.run(written);
    },
    showCancelDialog: () => {
      Keyboard.dismiss();
      // What is being sent goes on without the composer.
      if (!isPublished && !write.isPending && isWorthKeeping(writing())) raise('cancel');
      else close();
    },
    alert,
    hideCancelDialog: hideAlert,
    alertOnPress: () => {
      hideAlert();
      if (alert.kind !== 'limit') close();
    },
  };
};

export type Composer = ReturnType<typeof useComposer>;
