/** What an Android app surely has room for. */
const MOST_BYTES = 1_000_000;

/** Memory that is longer than its file: what is added to the end then needs no copy of all before it. */
const roomy = new WeakSet();

function lengthen(content, length) {
  if (length <= content.length) return content;
  let { buffer } = content;
  if (!roomy.has(buffer) || buffer.byteLength < length) {
    const room = Buffer.alloc(2 * length);
    content.copy(room);
    ({ buffer } = room);
    roomy.add(buffer);
  }
  return Buffer.from(buffer, 0, length);
}

/** The files of a phone, as the module for them shows them to the app. `disk` outlives a restart. */
export function filesOn(disk, SharedObject) {
  function read(uri) {
    const content = disk.get(uri);
    if (!content) throw new Error(`There is no ${uri}`);
    return content;
  }

  class Item extends SharedObject {
    constructor(uri) {
      super();
      this.uri = uri.replace(/\/+$/, '');
    }
    validatePath() {}
  }

  class FileSystemDirectory extends Item {
    exists = true;
    listAsRecords() {
      const start = `${this.uri}/`;
      return [...disk.keys()]
        .filter(uri => uri.startsWith(start) && !uri.slice(start.length).includes('/'))
        .map(uri => ({ uri, isDirectory: false }));
    }
  }

  class FileSystemFile extends Item {
    get exists() {
      return disk.has(this.uri);
    }
    get size() {
      return read(this.uri).length;
    }
    create() {
      disk.set(this.uri, Buffer.alloc(0));
    }
    async copy(target) {
      disk.set(target.uri, Buffer.from(read(this.uri)));
    }
    moveSync(target) {
      disk.set(target.uri, read(this.uri));
      this.delete();
    }
    async move(target) {
      this.moveSync(target);
    }
    delete() {
      disk.delete(this.uri);
    }
    write(text) {
      disk.set(this.uri, Buffer.from(text));
    }
    textSync() {
      return read(this.uri).toString();
    }
    open() {
      const { uri } = this;
      return {
        offset: 0,
        readBytes(length) {
          if (length > MOST_BYTES) throw new Error('There is no memory for so much at once');
          const bytes = new Uint8Array(read(uri).subarray(this.offset, this.offset + length));
          this.offset += bytes.length;
          return bytes;
        },
        writeBytes(bytes) {
          const content = lengthen(read(uri), this.offset + bytes.length);
          content.set(bytes, this.offset);
          disk.set(uri, content);
        },
        close() {},
      };
    }
  }

  return {
    FileSystemDirectory,
    FileSystemFile,
    documentDirectory: 'file:///data/files/',
    cacheDirectory: 'file:///data/cache/',
  };
}
