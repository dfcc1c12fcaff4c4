export interface Mail {
  recipient: string;
  subject: string;
  body: string;
}

/** How a person reaches the app's makers and rates the app. */
export interface FeedbackFacilities {
  /** Opens the phone's mail composer; false when there is no mail app. */
  composeMail(mail: Mail): Promise<boolean>;
  /** Whether the store can ask over the page, so that nobody is led away from it. */
  hasReviewDialog: boolean;
  /** Asks the store for its own review dialog; false when it has none to show. */
  requestReview(): Promise<boolean>;
  /** Opens the place in the store where reviews are written. */
  openReviewPage(ids: { appStoreId: string; packageName: string }): Promise<boolean>;
}
