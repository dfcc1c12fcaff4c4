/** Mocks the native module of Expo's `fetch`. */
export function mockFetchModule(fetch, SharedObject) {
  class NativeResponse extends SharedObject {
    get status() {
      return this.answer.status;
    }
    get _rawHeaders() {
      return [...this.answer.headers];
    }
    text() {
      return this.answer.text();
    }
  }

  class NativeRequest extends SharedObject {
    stop = new AbortController();
    constructor(response) {
      super();
      this.response = response;
    }
    async start(url, { method, headers }, body) {
      const { signal } = this.stop;
      this.response.answer = await fetch(url, { method, headers, body, signal });
    }
    cancel() {
      this.stop.abort();
    }
  }

  return { NativeResponse, NativeRequest };
}
