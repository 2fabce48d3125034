import './dig/index.ts';
import './eggs/index.ts';
import './manor/index.ts';
