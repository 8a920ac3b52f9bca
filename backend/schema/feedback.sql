-- Messages to the team. Pages only ever add to them.

create table if not exists user_feedback (
  id bigint generated always as identity primary key,
  user_id bigint default caller_id(),
  email text not null check (email ~ '^\S+@\S+$' and length(email) <= 254),
  message text not null check (length(message) between 1 and 5000),
  created_at timestamptz not null default now()
);
alter table user_feedback enable row level security;
drop policy if exists add_only on user_feedback;
create policy add_only on user_feedback for insert to learner, visitor with check (true);
grant insert (email, message) on user_feedback to learner, visitor;
