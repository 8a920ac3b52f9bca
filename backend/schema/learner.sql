-- What a learner has done.
-- Every column has a default, so that a write can leave out what it doesn't know.

create table if not exists check_in (
  user_id bigint not null,
  day date not null,
  questions integer not null default 0 check (questions >= 0),
  correct integer not null default 0 check (correct >= 0),
  duration_sec numeric not null default 0 check (duration_sec >= 0),
  points numeric not null default 0,
  created_at timestamptz not null default now(),
  updated_at timestamptz not null default now(),
  primary key (user_id, day)
);

create table if not exists learning_record (
  user_id bigint not null,
  record_type text not null check (record_type in ('practice', 'level_station')),
  ref_key text not null,
  progress numeric not null default 0 check (progress between 0 and 100),
  duration_sec numeric not null default 0 check (duration_sec >= 0),
  payload jsonb not null default '{}',
  created_at timestamptz not null default now(),
  updated_at timestamptz not null default now(),
  primary key (user_id, record_type, ref_key)
);

create table if not exists error_book (
  user_id bigint not null,
  qid text not null,
  scene text not null default 'daily-practice',
  question_snapshot jsonb not null default '{}',
  user_answer text not null default '',
  correct_answer text not null default '',
  score numeric not null default 0,
  max_score numeric not null default 1,
  analysis text not null default '',
  source text not null default 'quick-practice',
  mastered boolean not null default false,
  wrong_count integer not null default 1,
  review_count integer not null default 0,
  last_seen_at timestamptz not null default now(),
  created_at timestamptz not null default now(),
  updated_at timestamptz not null default now(),
  primary key (user_id, qid)
);

create table if not exists user_profile (
  user_id bigint primary key,
  nickname text not null default '',
  bio text not null default '',
  preferred_lang text not null default 'fr',
  hsk_level smallint not null default 0 check (hsk_level between 0 and 7),
  avatar_url text not null default '',
  preferences jsonb not null default '{}',
  created_at timestamptz not null default now(),
  updated_at timestamptz not null default now()
);

call keep_private('check_in', 'learning_record', 'error_book', 'user_profile');

create or replace trigger updated before update on check_in for each row execute function keep_updated_at();
create or replace trigger updated before update on learning_record for each row execute function keep_updated_at();
create or replace trigger updated before update on error_book for each row execute function keep_updated_at();
create or replace trigger updated before update on user_profile for each row execute function keep_updated_at();
