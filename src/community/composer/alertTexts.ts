import { marketConfig } from '@/config/marketConfig';
import { getMessage } from '@/messages/catalogue';
import type { AlertTexts } from './ComposerPage';

const limit = marketConfig.mentionsLimit;

export const postAlerts = (isEdit: boolean): AlertTexts => {
  const prefix = isEdit ? 'editPost' : 'createPost';
  return {
    cancel: {
      title: getMessage('cancelPost.alertView.title'),
      description: getMessage('cancelPost.alertView.description'),
      okButtonText: getMessage('cancelPost.alertView.continueButton'),
      cancelButtonText: getMessage('cancelPost.alertView.cancelButton'),
    },
    limit: {
      description: getMessage(`${prefix}.alertView.limitDesc`, { limit }),
      okButtonText: getMessage(`${prefix}.alertView.limitContinueButton`),
    },
    success: {
      title: getMessage(`${prefix}.alertView.title`),
      description: getMessage(`${prefix}.alertView.description`),
      okButtonText: getMessage(`${prefix}.alertView.continueButton`),
    },
  };
};

export const commentAlerts = (isEdit: boolean, isReply: boolean): AlertTexts => {
  const kind = isReply ? 'reply' : 'comment';
  const done = isEdit ? ({ reply: 'editReply', comment: 'editComment' } as const)[kind] : kind;
  return {
    cancel: {
      title: getMessage(`createComment.cancelAlert.${kind}Title`),
      description: getMessage('createComment.cancelAlert.description'),
      okButtonText: getMessage('createComment.alertView.continueButton'),
      cancelButtonText: getMessage('createComment.alertView.cancelButton'),
    },
    limit: {
      description: getMessage('createComment.alertView.limitDesc', { limit }),
      okButtonText: getMessage('createComment.alertView.limitContinueButton'),
    },
    success: {
      title: getMessage(`createComment.alertView.${done}.title`),
      description: getMessage(`createComment.alertView.${done}.description`),
      okButtonText: getMessage('createComment.alertView.okButton'),
    },
  };
};
