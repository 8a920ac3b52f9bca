-- Lessons with a teacher. A lesson's number can be guessed, so it shows nothing to a login that wasn't admitted to it.
-- Only the cloud function `class-room` writes teachers' lessons.

-- A teacher, with the hours of each week in which lessons can begin and end.
create table if not exists lesson_offer (
  id integer generated always as identity primary key,
  name text not null,
  email text not null unique,
  -- Opens the teacher's own screen; mailed to nobody else.
  token text not null unique default replace(gen_random_uuid()::text, '-', ''),
  -- What the teacher speaks beside Chinese: fr, en.
  languages text[] not null default '{fr,en}',
  -- A few words about them, by language.
  about jsonb not null default '{}',
  -- Address of a portrait.
  picture text,
  -- Longer lessons would count as past while they run.
  minutes integer not null default 30 check (minutes between 10 and 30),
  -- Beijing time, such as {"Mon 18:00-21:00", "Sat 22:00-02:00"}; what ends earlier than it begins ends the next day.
  hours text[] not null check (array_to_string(hours, ',') || ',' ~
    '^((Mon|Tue|Wed|Thu|Fri|Sat|Sun) ([01]\d|2[0-3]):[0-5]\d-(([01]\d|2[0-3]):[0-5]\d|24:00),)+$'),
  -- How many hours before the lesson it has to be booked, so that the teacher hears of it.
  notice integer not null default 3 check (notice >= 0),
  -- Nobody real: only for trying the app.
  sample boolean not null default false,
  -- Whoever is taken off the list keeps the lessons that are booked.
  listed boolean not null default true
);

create table if not exists live_lesson (
  id integer generated always as identity primary key,
  offer_id integer not null references lesson_offer,
  kind text not null check (kind in ('trial', 'regular')),
  slot_at timestamptz not null,
  minutes integer not null,
  -- SHA-256 of the key in the learner's link, in hex digits.
  key_hash text not null,
  join_code text not null,
  wrong_codes integer not null default 0,
  -- As the learner has entered it at the door of the room.
  learner_name text,
  confirmed_at timestamptz,
  cancelled_by text check (cancelled_by in ('learner', 'teacher')),
  -- When each was last known to be in the room.
  learner_seen_at timestamptz,
  teacher_seen_at timestamptz,
  -- While both are there: up to when that time is counted.
  met_until timestamptz,
  met_seconds numeric not null default 0,
  recording_url text,
  created_at timestamptz not null default now()
);
-- One time for one learner. What the learner cancels is free again; what the teacher cancels is not.
create unique index if not exists lesson_time on live_lesson (offer_id, slot_at)
  where cancelled_by is distinct from 'learner';

-- Who has booked a lesson, or has shown its key.
create table if not exists lesson_login (
  lesson_id integer not null references live_lesson,
  login text not null,
  primary key (lesson_id, login)
);

-- Whether a learner agrees to be recorded, how old they are, and what their guardian says. Pages only ever add to them.
create table if not exists class_consent (
  id bigint generated always as identity primary key,
  login text default caller_login(),
  created_at timestamptz not null default now(),
  booking_id integer,
  offer_id integer,
  class_session text check (length(class_session) <= 100),
  role text not null check (length(role) <= 20),
  consent_version text not null check (length(consent_version) <= 40),
  text_sha text not null check (text_sha ~ '^[0-9a-f]{64}$'),
  granted boolean not null,
  granted_at timestamptz,
  revoked_at timestamptz,
  device text check (device in ('mobile', 'tablet', 'desktop')),
  lang text check (lang in ('fr', 'en', 'zh'))
);
create table if not exists student_declaration (
  id bigint generated always as identity primary key,
  login text default caller_login(),
  created_at timestamptz not null default now(),
  booking_id integer,
  offer_id integer,
  birth_year integer,
  is_minor boolean not null,
  lang text check (lang in ('fr', 'en', 'zh'))
);
create table if not exists guardian_consent (
  id bigint generated always as identity primary key,
  login text default caller_login(),
  created_at timestamptz not null default now(),
  booking_id integer,
  offer_id integer,
  relation text check (relation in ('parent', 'tuteur', 'autre')),
  contact text check (length(contact) <= 80),
  consent_version text not null check (length(consent_version) <= 40),
  text_sha text not null check (text_sha ~ '^[0-9a-f]{64}$'),
  granted boolean not null,
  granted_at timestamptz,
  revoked_at timestamptz,
  lang text check (lang in ('fr', 'en', 'zh'))
);
create index if not exists guardian_consent_of_lesson on guardian_consent (booking_id, id);

-- Without a rule nobody gets a row, whatever the host grants.
alter table lesson_offer enable row level security;
alter table live_lesson enable row level security;
alter table lesson_login enable row level security;

create or replace function is_admitted(p_lesson integer) returns boolean
language sql stable security definer set search_path = public as $$
  select exists (
    select from lesson_login where lesson_id = p_lesson and login = caller_login())
$$;

-- Who is in a room says so every 20 seconds; a crash leaves nobody there.
create or replace function is_there(p_seen_at timestamptz) returns boolean
language sql stable as $$ select coalesce(p_seen_at > now() - interval '45 seconds', false) $$;

grant execute on function is_admitted, is_there to learner, visitor;

-- Consent for a lesson comes from those who belong to it: nobody else answers for its learner or withdraws what was said.
do $$
declare
  name text;
begin
  foreach name in array array['class_consent', 'student_declaration', 'guardian_consent'] loop
    execute format('alter table %I enable row level security', name);
    execute format('drop policy if exists own_lessons on %I', name);
    execute format(
      'create policy own_lessons on %I for insert to learner, visitor with check (booking_id is null or is_admitted(booking_id))',
      name);
    execute format('create index if not exists %I on %I (login, created_at)', name || '_of_login', name);
    execute format(
      'create or replace trigger few before insert on %I for each row
        when (caller_login() is not null) execute function few(''login'', 100)',
      name);
  end loop;
end $$;
grant insert (booking_id, offer_id, class_session, role, consent_version, text_sha, granted, granted_at, revoked_at,
  device, lang) on class_consent to learner, visitor;
grant insert (booking_id, offer_id, birth_year, is_minor, lang) on student_declaration to learner, visitor;
grant insert (booking_id, offer_id, relation, contact, consent_version, text_sha, granted, granted_at, revoked_at, lang)
  on guardian_consent to learner, visitor;

-- Lessons with what follows from the present moment. For the server alone.
create or replace view live_lesson_now as
select live_lesson.*,
  offer.name,
  offer.email,
  offer.sample,
  offer.token,
  refused,
  -- The first that holds counts.
  case
    when cancelled_by is not null then 'cancelled'
    when is_there(teacher_seen_at) then 'live'
    when now() > ends_at and met_seconds > 0 then 'done'
    when now() > ends_at + interval '10 minutes' then 'missed'
    when confirmed_at is not null and now() >= slot_at - interval '20 minutes' then 'ready'
    when confirmed_at is not null then 'confirmed'
    else 'pending'
  end as status
from live_lesson
join lesson_offer as offer on offer.id = offer_id
cross join lateral (select slot_at + make_interval(mins => live_lesson.minutes) as ends_at) as planned
-- Whether the guardian's last word is a no.
cross join lateral (select coalesce(
  (select not granted from guardian_consent where booking_id = live_lesson.id order by id desc limit 1), false) as refused
) as guardian;

-- The caller's lessons.
create or replace view lesson_public with (security_barrier) as
select id, kind,
  name || case when not sample then '' else case caller_language()
    when 'en' then ' (example)' when 'zh-CN' then '（示例）' else ' (exemple)' end end as teacher_name,
  slot_at, status
from live_lesson_now where is_admitted(id);

create or replace view lesson_room with (security_barrier) as
select id as booking_id, status, join_code, minutes as duration_min,
  nullif(round(met_seconds), 0)::integer as real_seconds, recording_url
from live_lesson_now where is_admitted(id);

grant select on lesson_public, lesson_room to learner, visitor;

-- The lesson of a link, for whoever has its key. From then on the caller's login is admitted.
create or replace function lesson_by_key(p_id integer, p_key text) returns setof lesson_public
language plpgsql security definer set search_path = public as $$
begin
  insert into lesson_login (lesson_id, login)
  select id, caller_login() from live_lesson where id = p_id and key_hash = p_key
  on conflict do nothing;
  if exists (select from live_lesson where id = p_id and key_hash = p_key) then
    return query select * from lesson_public where id = p_id;
  end if;
end $$;
grant execute on function lesson_by_key to learner, visitor;
