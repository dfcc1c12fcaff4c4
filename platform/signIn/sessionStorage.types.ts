/** Keeps the signed-in session between runs; nothing that it holds is readable elsewhere. */
export interface SessionStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}
