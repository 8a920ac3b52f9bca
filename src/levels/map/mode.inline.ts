/* Runs before anything shows: the page is the map, a village to practise in, or the full test. */
const address = new URLSearchParams(location.search);
document.documentElement.dataset['show'] = address.has('village') || address.has('test') ? 'run' : 'map';
