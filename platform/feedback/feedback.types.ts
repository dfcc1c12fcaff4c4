export interface Mail {
  recipient: string;
  subject: string;
  body: string;
}

export interface FeedbackClient {
  /** Opens the mail composer. Resolves to false if there is no mail app. */
  composeMail(mail: Mail): Promise<boolean>;
  /** Whether the store can show its review dialog inside the app. */
  hasReviewDialog: boolean;
  /** Requests the store's review dialog. Resolves to false if it isn't available. */
  requestReview(): Promise<boolean>;
  openReviewPage(ids: { appStoreId: string; packageName: string }): Promise<boolean>;
}
