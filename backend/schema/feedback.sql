-- Messages to the team. Pages only ever add to them.

create table if not exists user_feedback (
  id bigint generated always as identity primary key,
  user_id bigint default caller_id(),
  login text default caller_login(),
  email text not null check (email ~ '^\S+@\S+$' and length(email) <= 254),
  message text not null check (length(message) between 1 and 5000),
  created_at timestamptz not null default now()
);
create index if not exists user_feedback_of_login on user_feedback (login, created_at);

alter table user_feedback enable row level security;
drop policy if exists add_only on user_feedback;
create policy add_only on user_feedback for insert to learner, visitor with check (true);
grant insert (email, message) on user_feedback to learner, visitor;
-- More than anybody has to say.
create or replace trigger few before insert on user_feedback for each row
  when (caller_login() is not null) execute function few('login', 10);
