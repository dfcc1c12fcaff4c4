/** Mocks the native module of Expo's `fetch`. */
export function mockFetchModule(fetch, SharedObject) {
  class NativeResponse extends SharedObject {
    get status() {
      return this.fetched.status;
    }
    get _rawHeaders() {
      return [...this.fetched.headers];
    }
    text() {
      return this.fetched.text();
    }
  }

  class NativeRequest extends SharedObject {
    abortController = new AbortController();
    constructor(response) {
      super();
      this.response = response;
    }
    async start(url, { method, headers }, body) {
      const { signal } = this.abortController;
      this.response.fetched = await fetch(url, { method, headers, body, signal });
    }
    cancel() {
      this.abortController.abort();
    }
  }

  return { NativeResponse, NativeRequest };
}
