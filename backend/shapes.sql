-- What every function and view asks and gives. Where that has changed, neither can be replaced in its place.
select 'function' as kind, proname::text as name, oid::regprocedure::text as id,
  concat_ws(' returns ', pg_get_function_arguments(oid), pg_get_function_result(oid)) as shape
from pg_proc
where pronamespace = 'public'::regnamespace and not exists (select from pg_depend where objid = pg_proc.oid and deptype = 'e')
union all
select 'view', relname, pg_class.oid::regclass::text,
  string_agg(format('%I %s,', attname, format_type(atttypid, atttypmod)), ' ' order by attnum)
from pg_class
join pg_attribute on attrelid = pg_class.oid and attnum > 0
where relnamespace = 'public'::regnamespace and relkind = 'v'
group by pg_class.oid
