/** A safe limit for a single read on Android. */
const MAX_READ_BYTES = 1_000_000;

/** Buffers with spare capacity, so that appending doesn't copy the whole file. */
const buffersWithCapacity = new WeakSet();

/**
 * Returns content of at least the given length. Growing from 100 to 101 bytes allocates 202, so
 * further appends up to that size only need a longer view of the same memory.
 */
function extend(content, length) {
  if (length <= content.length) return content;
  let { buffer } = content;
  // Spare bytes are used only in buffers allocated here, because Node may place small buffers in a
  // shared pool, where the bytes behind them belong to others.
  if (!buffersWithCapacity.has(buffer) || buffer.byteLength < length) {
    const extended = Buffer.alloc(2 * length);
    content.copy(extended);
    ({ buffer } = extended);
    buffersWithCapacity.add(buffer);
  }
  return Buffer.from(buffer, 0, length);
}

/** Mocks the file system module. `disk` survives a restart. */
export function mockFileSystem(disk, SharedObject) {
  // An empty file is still a Buffer and therefore truthy, so only a missing one throws.
  function read(uri) {
    const content = disk.get(uri);
    if (!content) throw new Error(`There is no ${uri}`);
    return content;
  }

  class Item extends SharedObject {
    constructor(uri) {
      super();
      // Without trailing slashes, appending one gives a prefix that matches the folder's content
      // but not a sibling such as "files2".
      this.uri = uri.replace(/\/+$/, '');
    }
    validatePath() {}
  }

  class FileSystemDirectory extends Item {
    exists = true;
    delete() {
      for (const uri of disk.keys()) if (uri.startsWith(`${this.uri}/`)) disk.delete(uri);
    }
    listAsRecords() {
      const start = `${this.uri}/`;
      // Lists direct children only: a file in a subfolder has another slash after the prefix.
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
      // Copies the bytes, since writeBytes can change a file's buffer in place and would otherwise
      // alter both files.
      disk.set(target.uri, Buffer.from(read(this.uri)));
    }
    moveSync(target) {
      // Hands the same buffer over without copying, as the old entry is removed right after.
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
          if (length > MAX_READ_BYTES) throw new Error('Not enough memory for such a large read');
          // Copies the range, so that later writes don't change what was read. At offset 8 of a
          // 10-byte file, reading 4 bytes returns 2.
          const bytes = new Uint8Array(read(uri).subarray(this.offset, this.offset + length));
          this.offset += bytes.length;
          return bytes;
        },
        writeBytes(bytes) {
          const content = extend(read(uri), this.offset + bytes.length);
          content.set(bytes, this.offset);
          // Stores the content again because extend may have returned a new, longer view.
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
