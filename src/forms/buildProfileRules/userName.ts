type Text = string | null | undefined;

export const regexTester = (pattern: RegExp) => (text: string) => text.search(pattern) >= 0;

// The length rules tell whether they are broken, not whether they are met.
export const maxLength = (text: Text, most: number) => typeof text !== 'string' || text.length > most;
export const minLength = (text: Text, least: number) => typeof text !== 'string' || text.length < least;

export const usernameMaxLength = (text: Text) => maxLength(text, 19);
export const usernameMinLength = (text: Text) => minLength(text, 3);
export const usernameEmpty = (text: Text) => !text;

/** Letters and digits, with single dots or underscores between them. */
export const usernameValid = regexTester(/^[a-z0-9](?:[._]?[a-z0-9])*$/i);

type Question<Message> = {
  userName: Text;
  savedUserName?: Text;
  errorMessages: Record<'required' | 'invalid' | 'maxLength' | 'minLength', Message>;
};

/** What is wrong with the name. A good one gives null when it is new, an empty record when it is the saved one. */
export const validateUsername = <Message>({
  userName,
  savedUserName,
  errorMessages,
}: Question<Message>): { userName?: Message } | null => {
  if (!userName) return { userName: errorMessages.required };
  if (!usernameValid(userName)) return { userName: errorMessages.invalid };
  if (usernameMaxLength(userName)) return { userName: errorMessages.maxLength };
  if (usernameMinLength(userName)) return { userName: errorMessages.minLength };
  return userName === savedUserName ? {} : null;
};
