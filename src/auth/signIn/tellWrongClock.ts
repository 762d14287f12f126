/*
 * Shows the login error alert for a wrong clock, worded from the message catalogue.
 */
import { getMessage } from '@/messages/catalogue';
import { wrongClock } from './loginErrorOptions';
import { renderLoginErrorAlert } from './renderLoginErrorAlert';

export const tellWrongClock = () => renderLoginErrorAlert(wrongClock, getMessage);
