import './dig/index.ts';
import './eggs/index.ts';
import './lanterns/index.ts';
import './manor/index.ts';
import './pavilion/index.ts';
import './secretArea/index.ts';
import './treasureBoxes/index.ts';
