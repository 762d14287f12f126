import { useEffect, useRef, useState } from 'react';
import { marketConfig } from '@/config/marketConfig';
import { useAppDispatch } from '@/store/hooks';
import { getCommunityUsernames, type MentionSuggestion } from '../../api/lookUpActions';
import {
  caretAfterEdit,
  commitMention,
  type Mention,
  type MentionText,
  retyped,
  trackingAt,
} from './mentionText';

export type MentionEntryOptions = {
  /** Taken once. */
  initial: MentionText;
  charLimit: number;
  onChange: (body: MentionText) => void;
  /** Told once, and again only after there has been room for another mention. */
  onLimit: () => void;
};

/** A late answer for an earlier keyword is dropped; a failed search leaves the suggestions as they were. */
const useSuggestions = (keyword: string) => {
  const dispatch = useAppDispatch();
  const [members, setMembers] = useState<MentionSuggestion[]>([]);
  useEffect(() => {
    if (!keyword) return setMembers([]);
    let isCurrent = true;
    getCommunityUsernames(dispatch, keyword.toLowerCase())
      .then((found) => isCurrent && setMembers(found))
      .catch(() => undefined);
    return () => {
      isCurrent = false;
    };
  }, [dispatch, keyword]);
  return keyword ? members : [];
};

/** The text of a composer's body, and the choosing of members for it. */
export const useMentionEntry = ({ initial, charLimit, onChange, onLimit }: MentionEntryOptions) => {
  const [body, setBody] = useState(initial);
  const [caret, setCaret] = useState(0);
  /** After a choice, until the member moves on: inputs would put the caret at the end. */
  const [placedCaret, setPlacedCaret] = useState<number>();
  const mentionsAlertShown = useRef(false);

  const tracking = trackingAt(body, caret);
  const isFull = ({ tappedMentions }: MentionText) => tappedMentions.length >= marketConfig.mentionsLimit;
  const suggestedMentions = useSuggestions(tracking && !isFull(body) ? tracking.keyword : '');

  const change = (next: MentionText, nextCaret: number) => {
    setBody(next);
    setCaret(nextCaret);
    onChange(next);
  };

  const checkMentionsLimit = (next: MentionText, isTrackingStart: boolean) => {
    if (!isFull(next)) mentionsAlertShown.current = false;
    else if (isTrackingStart && !mentionsAlertShown.current) {
      mentionsAlertShown.current = true;
      onLimit();
    }
  };

  const onChangeText = (text: string) => {
    const next = retyped(body, text);
    const nextCaret = caretAfterEdit(body.text, text);
    change(next, nextCaret);
    setPlacedCaret(undefined);
    checkMentionsLimit(next, !tracking && Boolean(trackingAt(next, nextCaret)));
  };

  const onMentionTap = (member: Mention) => {
    if (!tracking) return;
    const { caret: after, ...next } = commitMention(body, tracking, member);
    // The name must not push the end of the text out.
    if (next.text.trimEnd().length > charLimit) return;
    const text = next.text.slice(0, charLimit);
    const end = Math.min(after, text.length);
    change({ ...next, text }, end);
    setPlacedCaret(end);
  };

  const onCaretMove = (to: number) => {
    setCaret(to);
    setPlacedCaret(undefined);
  };

  return { ...body, placedCaret, suggestedMentions, onChangeText, onCaretMove, onMentionTap };
};
