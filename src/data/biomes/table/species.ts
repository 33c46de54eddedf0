import type { SpeciesBiomeRow } from "../row";
import { generation1 } from "./generation-1";
import { generation2 } from "./generation-2";
import { generation3 } from "./generation-3";
import { generation4 } from "./generation-4";
import { generation5 } from "./generation-5";
import { generation6 } from "./generation-6";
import { generation7 } from "./generation-7";
import { generation8 } from "./generation-8";
import { generation9 } from "./generation-9";
import { relatives } from "./relatives";

/** Where every species lives. The order of the rows is the order in the pools. */
export const speciesBiomeTable: SpeciesBiomeRow[] = [
  ...generation1,
  ...generation2,
  ...generation3,
  ...generation4,
  ...generation5,
  ...generation6,
  ...generation7,
  ...generation8,
  ...generation9,
  ...relatives,
];
