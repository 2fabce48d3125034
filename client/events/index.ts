import './eggs/index.ts';
import './manor/index.ts';
