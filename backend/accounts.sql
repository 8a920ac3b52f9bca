-- What the server keeps for itself; a host of its own kind has the same elsewhere. No role of the pages can see any of it.

create schema if not exists accounts;
revoke all on schema accounts from public;
-- The server acts for its callers in their role.
grant learner, visitor to current_user;

create table if not exists accounts.account (
  -- Beyond what a floating-point number holds exactly: whoever turns an id into a number notices at once.
  id bigint generated always as identity (start with 1900000000000000001) primary key,
  email text not null unique,
  password_hash text not null,
  created_at timestamptz not null default now()
);

create table if not exists accounts.login (
  token_hash text primary key,
  account_id bigint references accounts.account on delete cascade,
  anonymous_id text,
  used_at timestamptz not null default now(),
  check ((account_id is null) <> (anonymous_id is null))
);
create index if not exists login_of_account on accounts.login (account_id);

-- What a secret text opens for a while, such as a session or a room. Of the text only the digest is kept.
create table if not exists accounts.pass (
  token_hash text primary key,
  opens text not null,
  value jsonb not null,
  until timestamptz not null,
  -- Whoever signs out ends what the login has opened.
  login text references accounts.login on delete cascade
);
create index if not exists pass_of_login on accounts.pass (login);

-- How often somebody has done something since the first time that counts.
create unlogged table if not exists accounts.turn (
  who text primary key,
  times integer not null,
  until timestamptz not null
);

-- Mails that the mail server hasn't taken yet.
create table if not exists accounts.mail (
  id bigint generated always as identity primary key,
  recipient text not null,
  subject text not null,
  text text not null,
  created_at timestamptz not null default now(),
  -- When it is tried next.
  due_at timestamptz not null default now()
);

-- Takes away what has run out.
create or replace procedure accounts.tidy() language sql as $$
  delete from accounts.mail where created_at < now() - interval '1 day';
  delete from accounts.pass where until < now();
  delete from accounts.turn where until < now();
  delete from accounts.login where used_at < now() - interval '90 days';
  delete from ai_usage where day < current_date;
  delete from ai_conversation where updated_at < now() - interval '90 days';
$$;
