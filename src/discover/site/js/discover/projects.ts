/*
 * Starts the project library as soon as it runs.
 */
import { startProjects } from '@/discover/projects/library';

startProjects();
