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

-- What each session has added to its day. A session tells its own figures again and again while they grow.
create table if not exists check_in_session (
  user_id bigint not null,
  id text not null,
  questions integer not null,
  correct integer not null,
  duration_sec numeric not null,
  points numeric not null,
  primary key (user_id, id)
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

-- What devices keep of lessons and reviews, so that the next device goes on there. They join it themselves.
create table if not exists progress_record (
  user_id bigint not null,
  key text not null,
  record text not null check (length(record) < 4000000),
  -- A new one with each change: whoever replaces a record names the one that they know.
  version text not null,
  primary key (user_id, key)
);

-- One account's records grow to 8 million characters together.
create or replace function keep_progress_small() returns trigger language plpgsql as $$
begin
  if tg_op = 'UPDATE' and length(new.record) <= length(old.record) then
    return new;
  end if;
  -- Those that arrive at the same time count, too.
  perform pg_advisory_xact_lock(hashtext('progress_record'), hashtext(new.user_id::text));
  if length(new.record) + (
    select coalesce(sum(length(record)), 0) from progress_record where user_id = new.user_id and key <> new.key
  ) > 8000000 then
    raise exception 'This account has no room for more.' using errcode = '53400';
  end if;
  return new;
end $$;
create or replace trigger small before insert or update on progress_record
  for each row execute function keep_progress_small();

-- Messages that must count once however often they arrive.
create table if not exists received (
  user_id bigint not null,
  id text not null,
  primary key (user_id, id)
);

call keep_private('check_in', 'check_in_session', 'learning_record', 'error_book', 'user_profile', 'progress_record',
  'received');

create or replace trigger updated before update on check_in for each row execute function keep_updated_at();
create or replace trigger updated before update on learning_record for each row execute function keep_updated_at();
create or replace trigger updated before update on error_book for each row execute function keep_updated_at();
create or replace trigger updated before update on user_profile for each row execute function keep_updated_at();

-- A message's id begins with the account that it is for, so that it can't reach the next learner on the same device.
create or replace function check_sender(p_id text) returns void language plpgsql as $$
begin
  if split_part(p_id, ':', 1) <> caller_id()::text then
    raise exception 'This message is for another account.' using errcode = '42501';
  end if;
end $$;

-- Whether a message arrives for the first time. One without an id always does.
create or replace function is_new(p_id text) returns boolean language plpgsql as $$
begin
  if p_id is null then
    return true;
  end if;
  perform check_sender(p_id);
  insert into received (user_id, id) values (caller_id(), p_id) on conflict do nothing;
  return found;
end $$;

-- Adds a session to its day: of what it tells, whatever it hasn't told before.
create or replace function rpc_add_to_check_in(
  p_id text,
  p_day date,
  p_questions integer,
  p_correct integer,
  p_duration_sec numeric,
  p_points numeric
) returns jsonb language plpgsql as $$
declare
  told check_in_session;
begin
  if caller_id() is null then
    return jsonb_build_object('ok', false, 'reason', 'not_logged_in');
  end if;
  perform check_sender(p_id);
  insert into check_in_session values (caller_id(), p_id, 0, 0, 0, 0) on conflict do nothing;
  select * into told from check_in_session where user_id = caller_id() and id = p_id for update;

  insert into check_in as today (user_id, day, questions, correct, duration_sec, points)
  values (caller_id(), p_day,
    greatest(p_questions - told.questions, 0),
    greatest(p_correct - told.correct, 0),
    greatest(p_duration_sec - told.duration_sec, 0),
    greatest(p_points - told.points, 0))
  on conflict (user_id, day) do update set
    questions = today.questions + excluded.questions,
    correct = today.correct + excluded.correct,
    duration_sec = today.duration_sec + excluded.duration_sec,
    points = today.points + excluded.points;

  update check_in_session set
    questions = greatest(questions, p_questions),
    correct = greatest(correct, p_correct),
    duration_sec = greatest(duration_sec, p_duration_sec),
    points = greatest(points, p_points)
  where user_id = caller_id() and id = p_id;
  return jsonb_build_object('ok', true);
end $$;

grant execute on function check_sender, is_new, rpc_add_to_check_in to learner, visitor;
