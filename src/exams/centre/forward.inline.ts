// Keeps query and fragment, and leaves no history entry behind.
location.replace(`exam-prep.html${location.search}${location.hash}`);
