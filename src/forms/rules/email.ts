const LOCAL_PART = /^[a-z0-9](?:[\w!#$%&'*+\-./=?^{|}~`]{0,62}[a-z0-9])?$/i;
const DOMAIN = /^(?:[a-z0-9](?:[a-z0-9-]{0,61}[a-z0-9])?\.)+[a-z][a-z0-9-]*[a-z0-9]$/i;

/** Stricter than the standard: what the account service takes. */
export const validateEmail = (email: unknown) => {
  const [local = '', domain = '', ...rest] = String(email ?? '').split('@');
  return (
    rest.length === 0 &&
    domain.length <= 254 &&
    LOCAL_PART.test(local) &&
    !local.includes('..') &&
    DOMAIN.test(domain) &&
    /^[a-z0-9]+$/i.test(domain.split('.')[1] ?? '')
  );
};

export const validateEmailForDiacritics = (email: unknown) =>
  !/[\u0300-\u036f]/.test(String(email ?? '').normalize('NFD'));
