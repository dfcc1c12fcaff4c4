export interface StoreVersionRequest {
  /** The installed version. */
  version: string;
  appStoreId: string;
  packageName: string;
}

export interface StoreVersionCheck {
  local: string;
  remote: string;
  /** `new` if the store offers a newer version, `old` if it is behind the installed one. */
  result: 'new' | 'old' | 'equal';
}
