// Plain Node has no bundler to say so.
globalThis.__DEV__ = false;
