import './Data_heroToken.ts';
