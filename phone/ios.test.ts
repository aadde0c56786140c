import { phones } from './support/phones';
import { tryScreens } from './support/tryScreens';

tryScreens(phones.ios);
