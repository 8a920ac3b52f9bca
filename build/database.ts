/** Writes the database of a release, `database.sql`. */
import { writeFileSync } from 'node:fs';
import { releaseScript } from '../backend/release.ts';

writeFileSync('database.sql', await releaseScript());
