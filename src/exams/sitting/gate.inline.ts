import { isOpen } from './paper';

// Before anything else of the page loads.
if (!isOpen(location.search)) location.replace('exams.html?level=1');
