import { z } from 'zod';

import type { Feature, Reply } from '../http/calls';
import { readTelemetry } from './reports';

/** One call as it was answered. A dropped connection has status 0. */
export type CallRecord = { call: string; status: number; body: string };

const planShape = z.object({
  /** Method and path, for example "PUT /pelorin/api/states/mine". */
  call: z.string(),
  /** 0 drops the connection, as a phone without a network sees it. Without one, the call is answered as usual. */
  status: z.int().min(0).max(599).optional(),
  times: z.int().positive().default(1),
  body: z.unknown().optional(),
  delayMs: z.int().nonnegative().default(0),
});

type Plan = z.infer<typeof planShape>;

/** Lets a test make calls fail and read what reached the backend. Exists only when started for tests. */
export class TestControls {
  private plans: Plan[] = [];
  private calls: CallRecord[] = [];

  record(call: CallRecord) {
    this.calls.push(call);
  }

  /** The planned answer to a call, or nothing when the call is to be answered as usual. */
  async intercept(call: string): Promise<Reply | undefined> {
    const plan = this.plans.find((one) => one.call === call && one.times > 0);
    if (!plan) return undefined;
    plan.times -= 1;
    await new Promise((resolve) => setTimeout(resolve, plan.delayMs));
    if (plan.status === undefined) return undefined;
    return { status: plan.status, body: plan.body ?? { error: 'Planned failure' } };
  }

  readonly feature: Feature = {
    routes: [
      {
        method: 'POST',
        path: '/test/answers',
        open: true,
        answer: async ({ json }) => {
          this.plans.push(await json(planShape));
          return { status: 204 };
        },
      },
      {
        method: 'DELETE',
        path: '/test/answers',
        open: true,
        answer: () => {
          this.plans = [];
          return { status: 204 };
        },
      },
      { method: 'GET', path: '/test/calls', open: true, answer: () => ({ body: this.calls }) },
      {
        method: 'GET',
        path: '/test/telemetry',
        open: true,
        answer: ({ services }) => ({ body: readTelemetry(services) }),
      },
    ],
  };
}
