import './eggs/index.ts';
