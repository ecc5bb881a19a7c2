import type { GetFieldType } from 'lodash';

import { get as getAtPath } from '@/core/collections';
import { deviceStore } from '@/platform/deviceStore/deviceStore';
import { DamagedTextError } from '@/platform/deviceStore/types';

import { createQueue } from '../queue';

export type StorageFailure = { message: string; key: string; err: unknown };

const failureListeners = new Set<(failure: StorageFailure) => void>();

/** The logger lies above this floor, so it asks to be told. */
export function onStorageFailure(listener: (failure: StorageFailure) => void): () => void {
  failureListeners.add(listener);
  return () => void failureListeners.delete(listener);
}

const reportFailure = (failure: StorageFailure) => failureListeners.forEach(listener => listener(failure));

/** Owns one key of the device's store, with a value that lives there as JSON text. */
export class StorageItem<Value extends object> {
  private readonly inTurn = createQueue();
  private peeked?: Promise<Value | null>;
  /** The text that the device hasn't taken yet, null for a removal. On a full one it lasts as long as the app runs. */
  private unwritten?: string | null;

  constructor(readonly key: string) {}

  /** The value at a dotted path, such as "settings.language". */
  get<Path extends string>(path: Path): Promise<GetFieldType<Value, Path> | undefined>;
  get(): Promise<Value | null>;
  async get(path?: string) {
    const value = await this.inTurn(() => this.read());
    return path === undefined ? value : getAtPath(value, path);
  }

  set(value: Value): Promise<void> {
    return this.inTurn(() => this.write(value));
  }

  remove(): Promise<void> {
    return this.inTurn(() => this.store(null));
  }

  /** Lays the given fields over the stored ones. */
  update(changes: Partial<Value>): Promise<void> {
    return this.changeInBackground(value => ({ ...value, ...changes }));
  }

  /** Reads, changes and writes in one turn, so that overlapping changes all last. No answer writes nothing. */
  change(makeNext: (value: Value | null) => Partial<Value> | null | undefined): Promise<void> {
    return this.inTurn(async () => {
      const next = makeNext(await this.read());
      if (next) await this.write(next);
    });
  }

  /** As `change`, for callers who don't depend on the write: it is still under way. */
  protected changeInBackground(makeNext: (value: Value | null) => Partial<Value> | null | undefined): Promise<void> {
    return this.inTurn(async () => {
      const next = makeNext(await this.read());
      if (next) void this.write(next);
    });
  }

  /** For the logger: read once for each change, and without a report, which would lead to further reading. */
  peek(): Promise<Value | null> {
    this.peeked ??= this.readQuietly();
    return this.peeked;
  }

  private async readQuietly(): Promise<Value | null> {
    try {
      return await this.load();
    } catch {
      this.peeked = undefined; // the store may answer later
      return null;
    }
  }

  private async load() {
    return this.parse(this.unwritten === undefined ? await deviceStore.get(this.key) : this.unwritten);
  }

  protected parse(text: string | null): Value | null {
    return text === null ? null : JSON.parse(text);
  }

  private async read(): Promise<Value | null> {
    try {
      return await this.load();
    } catch (err) {
      reportFailure({ message: 'The device store failed to get an item', key: this.key, err });
      // A damaged value stays so: taken for absent, the next write mends it. A store that fails may answer later.
      if (err instanceof SyntaxError || err instanceof DamagedTextError) return null;
      throw err;
    }
  }

  private async write(value: Partial<Value>): Promise<void> {
    try {
      await this.store(JSON.stringify(value));
    } catch (err) {
      reportFailure({ message: 'The device store failed to set an item', key: this.key, err });
    }
  }

  private async store(text: string | null): Promise<void> {
    this.unwritten = text;
    this.peeked = undefined;
    await (text === null ? deviceStore.remove(this.key) : deviceStore.set(this.key, text));
    if (this.unwritten === text) this.unwritten = undefined;
  }
}
