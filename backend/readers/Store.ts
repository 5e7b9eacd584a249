import { mkdirSync } from 'node:fs'
import { dirname } from 'node:path'
import { DatabaseSync } from 'node:sqlite'

/** One step for each time that the tables changed; a file from earlier days takes the steps that it lacks. */
const steps = [
  `CREATE TABLE secrets (name TEXT PRIMARY KEY, value TEXT NOT NULL) STRICT;
   CREATE TABLE accounts (
     uid TEXT PRIMARY KEY, email TEXT NOT NULL UNIQUE COLLATE NOCASE, password TEXT NOT NULL,
     first_name TEXT NOT NULL, last_name TEXT NOT NULL, phone TEXT NOT NULL, phone_code TEXT NOT NULL,
     document_type INTEGER NOT NULL DEFAULT 0, document TEXT NOT NULL DEFAULT ''
   ) STRICT;
   CREATE TABLE sessions (
     id TEXT PRIMARY KEY, uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
     refresh_hash TEXT NOT NULL UNIQUE, ends_at INTEGER NOT NULL
   ) STRICT;
   CREATE TABLE password_letters (
     key_hash TEXT PRIMARY KEY, uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE, ends_at INTEGER NOT NULL
   ) STRICT;
   CREATE TABLE saved (
     uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE, shelf TEXT NOT NULL, id INTEGER NOT NULL,
     article TEXT NOT NULL, saved_at TEXT NOT NULL, PRIMARY KEY (uid, shelf, id)
   ) STRICT;
   CREATE TABLE identity_records (
     model TEXT NOT NULL, id TEXT NOT NULL, payload TEXT NOT NULL, grant_id TEXT, session_uid TEXT,
     ends_at INTEGER, PRIMARY KEY (model, id)
   ) STRICT;
   CREATE INDEX identity_grants ON identity_records (grant_id);
   CREATE INDEX identity_sessions ON identity_records (session_uid);
   CREATE TABLE browser_tokens (
     browser TEXT NOT NULL, name TEXT NOT NULL, token TEXT NOT NULL, ends_at INTEGER NOT NULL,
     PRIMARY KEY (browser, name)
   ) STRICT;`,
  `ALTER TABLE accounts ADD COLUMN plan TEXT NOT NULL DEFAULT 'free';
   ALTER TABLE accounts ADD COLUMN enters_by TEXT NOT NULL DEFAULT 'password';
   ALTER TABLE accounts ADD COLUMN outside_id TEXT NOT NULL DEFAULT '';
   CREATE TABLE preferences (
     uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE, name TEXT NOT NULL, value TEXT NOT NULL,
     PRIMARY KEY (uid, name)
   ) STRICT;`,
  `CREATE TABLE comments (
     id INTEGER PRIMARY KEY AUTOINCREMENT, article INTEGER NOT NULL, answer_to INTEGER,
     uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE, text TEXT NOT NULL, written_at INTEGER NOT NULL
   ) STRICT;
   CREATE INDEX comments_of_article ON comments (article);
   CREATE TABLE comment_likes (
     comment INTEGER NOT NULL, uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE, PRIMARY KEY (comment, uid)
   ) STRICT;`,
  `CREATE TABLE push_devices (
     id TEXT PRIMARY KEY, uid TEXT REFERENCES accounts ON DELETE SET NULL, tags TEXT NOT NULL DEFAULT '{}',
     seen_at INTEGER NOT NULL
   ) STRICT;`,
  'CREATE INDEX unclaimed_push_devices ON push_devices (seen_at) WHERE uid IS NULL',
  // Nothing more comes for a reader once their session has ended, however it did. At its next start each app says whose it is.
  `ALTER TABLE push_devices ADD COLUMN session TEXT;
   UPDATE push_devices SET uid = NULL;
   CREATE INDEX push_devices_of_session ON push_devices (session);
   CREATE TRIGGER sessions_release_devices AFTER DELETE ON sessions BEGIN
     UPDATE push_devices SET uid = NULL, session = NULL WHERE session = OLD.id;
   END;
   CREATE TRIGGER grants_release_devices AFTER DELETE ON identity_records WHEN OLD.model = 'Grant' BEGIN
     UPDATE push_devices SET uid = NULL, session = NULL WHERE session = OLD.id;
   END;`,
  // What a browser was given ends with the session too, or anybody with an account could fill the disk.
  `ALTER TABLE browser_tokens ADD COLUMN session TEXT;
   CREATE INDEX browser_tokens_of_session ON browser_tokens (session);
   CREATE TRIGGER sessions_empty_browsers AFTER DELETE ON sessions BEGIN
     DELETE FROM browser_tokens WHERE session = OLD.id;
   END;
   CREATE TRIGGER grants_empty_browsers AFTER DELETE ON identity_records WHEN OLD.model = 'Grant' BEGIN
     DELETE FROM browser_tokens WHERE session = OLD.id;
   END;`,
  // What has ended is looked for at each sign-in, and a reader's devices whenever they get another one.
  `CREATE INDEX browser_tokens_by_end ON browser_tokens (ends_at);
   CREATE INDEX identity_records_by_end ON identity_records (ends_at);
   CREATE INDEX sessions_by_end ON sessions (ends_at);
   CREATE INDEX sessions_of_reader ON sessions (uid);
   CREATE INDEX push_devices_of_reader ON push_devices (uid, seen_at);`,
]

type Value = string | number | null

/** The one file that holds what readers keep. */
export class Store {
  private readonly database: DatabaseSync

  constructor(file = ':memory:') {
    if (file !== ':memory:') mkdirSync(dirname(file), { recursive: true })
    this.database = new DatabaseSync(file, { timeout: 5000 })
    this.database.exec('PRAGMA journal_mode = WAL; PRAGMA foreign_keys = ON')
    this.takeSteps()
  }

  run(sql: string, ...values: Value[]): number {
    return Number(this.database.prepare(sql).run(...values).changes)
  }

  one<Row>(sql: string, ...values: Value[]): Row | undefined {
    return this.database.prepare(sql).get(...values) as Row | undefined
  }

  all<Row>(sql: string, ...values: Value[]): Row[] {
    return this.database.prepare(sql).all(...values) as Row[]
  }

  close(): void {
    this.database.close()
  }

  /** All of it or nothing, also when the newsroom ends in the middle or two of them open the same file. */
  atOnce<Result>(work: () => Result): Result {
    this.database.exec('BEGIN IMMEDIATE')
    try {
      const result = work()
      this.database.exec('COMMIT')
      return result
    } catch (error) {
      this.database.exec('ROLLBACK')
      throw error
    }
  }

  private takeSteps(): void {
    this.atOnce(() => {
      const taken = this.one<{ user_version: number }>('PRAGMA user_version')?.user_version ?? 0
      for (const step of steps.slice(taken)) this.database.exec(step)
      this.database.exec(`PRAGMA user_version = ${steps.length}`)
    })
  }
}
