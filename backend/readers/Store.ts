import { mkdirSync } from 'node:fs'
import { dirname } from 'node:path'
import { DatabaseSync } from 'node:sqlite'

/**
 * One step for each time that the tables changed. Every start takes them all, since an older newsroom may have written here
 * meanwhile. So they only add, and one that was taken already does no harm.
 */
const steps = [
  `CREATE TABLE IF NOT EXISTS secrets (name TEXT PRIMARY KEY, value TEXT NOT NULL) STRICT;
   CREATE TABLE IF NOT EXISTS accounts (
     uid TEXT PRIMARY KEY, email TEXT NOT NULL UNIQUE COLLATE NOCASE, password TEXT NOT NULL,
     first_name TEXT NOT NULL, last_name TEXT NOT NULL, phone TEXT NOT NULL, phone_code TEXT NOT NULL,
     document_type INTEGER NOT NULL DEFAULT 0, document TEXT NOT NULL DEFAULT ''
   ) STRICT;
   CREATE TABLE IF NOT EXISTS sessions (
     id TEXT PRIMARY KEY, uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
     refresh_hash TEXT NOT NULL UNIQUE, ends_at INTEGER NOT NULL
   ) STRICT;
   CREATE TABLE IF NOT EXISTS password_letters (
     key_hash TEXT PRIMARY KEY, uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE, ends_at INTEGER NOT NULL
   ) STRICT;
   CREATE TABLE IF NOT EXISTS saved (
     uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE, shelf TEXT NOT NULL, id INTEGER NOT NULL,
     article TEXT NOT NULL, saved_at TEXT NOT NULL, PRIMARY KEY (uid, shelf, id)
   ) STRICT;
   CREATE TABLE IF NOT EXISTS identity_records (
     model TEXT NOT NULL, id TEXT NOT NULL, payload TEXT NOT NULL, grant_id TEXT, session_uid TEXT,
     ends_at INTEGER, PRIMARY KEY (model, id)
   ) STRICT;
   CREATE INDEX IF NOT EXISTS identity_grants ON identity_records (grant_id);
   CREATE INDEX IF NOT EXISTS identity_sessions ON identity_records (session_uid);
   CREATE TABLE IF NOT EXISTS browser_tokens (
     browser TEXT NOT NULL, name TEXT NOT NULL, token TEXT NOT NULL, ends_at INTEGER NOT NULL,
     PRIMARY KEY (browser, name)
   ) STRICT;`,
  `ALTER TABLE accounts ADD COLUMN plan TEXT NOT NULL DEFAULT 'free';
   ALTER TABLE accounts ADD COLUMN enters_by TEXT NOT NULL DEFAULT 'password';
   ALTER TABLE accounts ADD COLUMN outside_id TEXT NOT NULL DEFAULT '';
   CREATE TABLE IF NOT EXISTS preferences (
     uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE, name TEXT NOT NULL, value TEXT NOT NULL,
     PRIMARY KEY (uid, name)
   ) STRICT;`,
  `CREATE TABLE IF NOT EXISTS comments (
     id INTEGER PRIMARY KEY AUTOINCREMENT, article INTEGER NOT NULL, answer_to INTEGER,
     uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE, text TEXT NOT NULL, written_at INTEGER NOT NULL
   ) STRICT;
   CREATE INDEX IF NOT EXISTS comments_of_article ON comments (article);
   CREATE TABLE IF NOT EXISTS comment_likes (
     comment INTEGER NOT NULL, uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE, PRIMARY KEY (comment, uid)
   ) STRICT;`,
  `CREATE TABLE IF NOT EXISTS push_devices (
     id TEXT PRIMARY KEY, uid TEXT REFERENCES accounts ON DELETE SET NULL, tags TEXT NOT NULL DEFAULT '{}',
     seen_at INTEGER NOT NULL
   ) STRICT;`,
  'CREATE INDEX IF NOT EXISTS unclaimed_push_devices ON push_devices (seen_at) WHERE uid IS NULL',
  // Nothing more comes for a reader once their session has ended, however it did. At its next start each app says whose it is.
  `ALTER TABLE push_devices ADD COLUMN session TEXT;
   UPDATE push_devices SET uid = NULL WHERE session IS NULL;
   CREATE INDEX IF NOT EXISTS push_devices_of_session ON push_devices (session);
   CREATE TRIGGER IF NOT EXISTS sessions_release_devices AFTER DELETE ON sessions BEGIN
     UPDATE push_devices SET uid = NULL, session = NULL WHERE session = OLD.id;
   END;
   CREATE TRIGGER IF NOT EXISTS grants_release_devices AFTER DELETE ON identity_records WHEN OLD.model = 'Grant' BEGIN
     UPDATE push_devices SET uid = NULL, session = NULL WHERE session = OLD.id;
   END;`,
  // What a browser was given ends with the session too, or anybody with an account could fill the disk.
  `ALTER TABLE browser_tokens ADD COLUMN session TEXT;
   CREATE INDEX IF NOT EXISTS browser_tokens_of_session ON browser_tokens (session);
   CREATE TRIGGER IF NOT EXISTS sessions_empty_browsers AFTER DELETE ON sessions BEGIN
     DELETE FROM browser_tokens WHERE session = OLD.id;
   END;
   CREATE TRIGGER IF NOT EXISTS grants_empty_browsers AFTER DELETE ON identity_records WHEN OLD.model = 'Grant' BEGIN
     DELETE FROM browser_tokens WHERE session = OLD.id;
   END;`,
  // What has ended is looked for at each sign-in, and a reader's devices whenever they get another one.
  `CREATE INDEX IF NOT EXISTS browser_tokens_by_end ON browser_tokens (ends_at);
   CREATE INDEX IF NOT EXISTS identity_records_by_end ON identity_records (ends_at);
   CREATE INDEX IF NOT EXISTS sessions_by_end ON sessions (ends_at);
   CREATE INDEX IF NOT EXISTS sessions_of_reader ON sessions (uid);
   CREATE INDEX IF NOT EXISTS push_devices_of_reader ON push_devices (uid, seen_at);`,
]

type Value = string | number | null

/** What SQLite says of a file that another program is writing. */
const busy = 5

/** The one file that holds what readers keep. */
export class Store {
  private readonly database: DatabaseSync
  /** So many milliseconds a writing waits for other programs that write here. A start has more of them than a reader. */
  private patience = 5000

  constructor(private readonly file = ':memory:') {
    if (file !== ':memory:') mkdirSync(dirname(file), { recursive: true })
    this.database = this.attempt(() => new DatabaseSync(file, { timeout: 1 }))
    this.change('PRAGMA journal_mode = WAL; PRAGMA foreign_keys = ON')
    this.takeSteps()
  }

  run(sql: string, ...values: Value[]): number {
    const changes = this.attempt(() => Number(this.database.prepare(sql).run(...values).changes))
    if (this.patience < 200) this.hurry()
    return changes
  }

  one<Row>(sql: string, ...values: Value[]): Row | undefined {
    return this.attempt(() => this.database.prepare(sql).get(...values) as Row | undefined)
  }

  all<Row>(sql: string, ...values: Value[]): Row[] {
    return this.attempt(() => this.database.prepare(sql).all(...values) as Row[])
  }

  close(): void {
    this.database.close()
  }

  /** A start waits for other programs that write here. From now on only the reader whose writing it is should. */
  hurry(): void {
    this.patience = 200
  }

  /** All of it or nothing, also when the newsroom ends in the middle or two of them open the same file. */
  atOnce<Result>(work: () => Result): Result {
    this.change('BEGIN IMMEDIATE')
    try {
      const result = work()
      this.change('COMMIT')
      return result
    } catch (error) {
      // A full disk, for one, has ended it already.
      if (this.database.isTransaction) this.change('ROLLBACK')
      throw error
    }
  }

  private change(sql: string): void {
    this.attempt(() => this.database.exec(sql))
  }

  /** SQLite says what is wrong with a file, but not with which. */
  private attempt<Result>(work: () => Result): Result {
    const end = Date.now() + this.patience
    for (;;)
      try {
        return work()
      } catch (error) {
        const failure = error as Error & { errcode?: number; statusCode?: number }
        // SQLite itself would look ever more seldom, and find another one writing each time.
        if (failure.errcode === busy && Date.now() < end) continue
        failure.message = `${this.file}: ${failure.message}`
        if (failure.errcode === busy) {
          failure.statusCode = 503
          // The next ones hardly wait: nobody can read meanwhile, and one after the other they would close the newspaper.
          this.patience = 10
        }
        throw failure
      }
  }

  /** Of a newer newsroom's file nothing is changed, nor its number: it goes on where it was. */
  private takeSteps(): void {
    this.atOnce(() => {
      const { user_version: taken } = this.one<{ user_version: number }>('PRAGMA user_version')!
      if (taken > steps.length) return
      for (const step of steps) this.change(this.withoutKnownColumns(step))
      this.change(`PRAGMA user_version = ${steps.length}`)
    })
  }

  /** All else can say "if not exists" itself. */
  private withoutKnownColumns(step: string): string {
    return step.replace(/ALTER TABLE (\w+) ADD COLUMN (\w+)[^;]*;/g, (addition, table, column) =>
      this.one('SELECT 1 FROM pragma_table_info(?) WHERE name = ?', table, column) ? '' : addition,
    )
  }
}
