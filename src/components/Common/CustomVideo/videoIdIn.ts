import { isVideoId } from '@/platform/videoPage';

const place: Record<string, number | undefined> = { kn: 1, hi: 2 };

/** Reads a setting such as "WHY_PELORIN=english,kannada,hindi SMILE=english". What is no id counts as none. */
export const videoIdIn = (setting: string, name: string, locale: string): string | undefined => {
  const entries = setting.replace(/, +(?!\w+=)/g, ',').split(/\s+/);
  const entry = entries.find((written) => written.startsWith(`${name}=`));
  const ids = entry?.slice(name.length + 1).split(',') ?? [];
  return [ids[place[locale] ?? 0], ids[0]].find((id) => id && isVideoId(id));
};
