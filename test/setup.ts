import '../tools/navigator.mjs';
