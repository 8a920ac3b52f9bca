-- The stand-in's own accounts; the hosted backend keeps its own. No role of the pages can see them.

create schema if not exists accounts;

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
