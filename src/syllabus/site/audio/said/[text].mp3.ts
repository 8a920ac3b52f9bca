import { recordingFiles, recordings } from '@/syllabus/at-build/recordings';

export const reads = recordingFiles;
export default recordings();
