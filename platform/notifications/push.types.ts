export interface PushTap {
  notification: {
    notificationId: string;
    additionalData?: object;
    launchURL?: string;
  };
}

/** Call `start` before any other method. */
export interface PushClient {
  /** Collects no data until `giveConsent` is called. */
  start(appKey: string, onTap: (tap: PushTap) => void): void;
  /** `externalId` is the app's own ID for the user. */
  login(externalId: string): void;
  logout(): void;
  giveConsent(): void;
  /** Subscribes to push notifications, and requests the permission if it is missing. */
  optIn(): void;
  optOut(): void;
  getUserId(): Promise<string | null>;
  addTag(key: string, value: string): void;
  /** Returns a function that unsubscribes. */
  onUserChange(listener: (externalId: string | undefined) => void): () => void;
}
