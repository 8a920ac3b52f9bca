-- What the AI teacher and the assistant remember of a talk. Ids of sessions can be guessed, so the caller's login counts
-- too, and only the server itself reads and writes here: there are no rights and no row rules for anybody else.

create table if not exists ai_conversation (
  caller text not null,
  session_id text not null,
  turns jsonb not null default '[]',
  memory jsonb not null default '{}',
  updated_at timestamptz not null default now(),
  primary key (caller, session_id)
);
alter table ai_conversation enable row level security;

-- Turns answered on a day, by login and by network address.
create table if not exists ai_usage (
  who text not null,
  day date not null default current_date,
  turns integer not null,
  primary key (who, day)
);
alter table ai_usage enable row level security;
