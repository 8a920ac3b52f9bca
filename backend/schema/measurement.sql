-- How the site is used, and what breaks on its pages. Pages only ever add to it.

create table if not exists analytics_event (
  id bigint generated always as identity primary key,
  session_id text not null check (session_id ~ '^[0-9a-f]{24}$'),
  kind text not null check (length(kind) <= 60),
  path text not null check (length(path) <= 200),
  ref_host text not null default '' check (length(ref_host) <= 100),
  lang text not null default '' check (length(lang) <= 12),
  meta jsonb check (length(meta::text) <= 2000),
  created_at timestamptz not null default now()
);
create index if not exists analytics_event_of_session on analytics_event (session_id, created_at);
alter table analytics_event enable row level security;
drop policy if exists add_only on analytics_event;
create policy add_only on analytics_event for insert to learner, visitor with check (true);
grant insert (session_id, kind, path, ref_host, lang, meta) on analytics_event to learner, visitor;
create or replace trigger few before insert on analytics_event for each row
  when (caller_login() is not null) execute function few('session_id', 500);

-- The next two are written by the server, from the beacons that pages send.
create table if not exists usage_event (
  id bigint generated always as identity primary key,
  action text not null,
  path text not null,
  level text not null,
  locale text not null,
  visitor text not null,
  session text not null,
  label text,
  duration_ms integer,
  referrer text,
  happened_at timestamptz not null,
  created_at timestamptz not null default now()
);

create table if not exists error_report (
  id bigint generated always as identity primary key,
  kind text not null,
  message text not null,
  page text not null,
  url text not null,
  user_agent text not null,
  extra jsonb,
  happened_at timestamptz not null,
  created_at timestamptz not null default now()
);

-- Without a rule nobody gets a row, whatever the host grants.
alter table usage_event enable row level security;
alter table error_report enable row level security;
