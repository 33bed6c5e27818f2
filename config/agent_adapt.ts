/** What a package may show; a package without a row shows everything, a missing 1 hides the entry. */
export interface AgentAdaptTable {
  agent_adapt: {
    spid: string;
    /** The settings. */
    yxq_xs: number;
    /** Inviting friends. */
    yqhy_xs: number;
    /** Customer service and game club. */
    sz_kefu: number;
  }[];
}

export const agent_adapt: AgentAdaptTable = { agent_adapt: [{ spid: 'dev', yxq_xs: 1, yqhy_xs: 1, sz_kefu: 1 }] };
