// Moves on to `teachers.html` one level up, with query and hash kept and this address replaced in
// the history, so that Back skips it.
location.replace(`../teachers.html${location.search}${location.hash}`);
