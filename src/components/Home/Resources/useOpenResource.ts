import { use, useCallback, useState } from 'react';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { navigation, openScenes, router } from '@/navigation/router';
import { telemetryContext } from '@/telemetry';
import type { DocumentResource, MythOrFact, ResourceItem } from './resources';

/** What opens over the page instead of on a page of its own. */
export type ShownResource = MythOrFact | DocumentResource;

/** Calls back once the scene on top has been left, by whatever way. */
const whenLeft = (then: () => void): void => {
  const scene = router.current()?.id;
  const stop = navigation.addListener('state', () => {
    if (openScenes().some(({ id }) => id === scene)) return;
    stop();
    then();
  });
};

/** Opens a resource the way its kind asks for, and reports how long it stayed open. */
export const useOpenResource = () => {
  const telemetry = use(telemetryContext);
  const [shown, setShown] = useState<ShownResource>();

  const openResource = (resource: ResourceItem): void => {
    const push = (...scene: Parameters<typeof router.push>) => {
      const before = router.current()?.id;
      router.push(...scene);
      if (router.current()?.id === before) return;
      telemetry.startTrackPage(resource.trackTime);
      whenLeft(() => telemetry.stopTrackPage(resource.trackTime));
    };
    switch (resource.type) {
      case 'Destination':
        return resource.destination === Scenes.COPING_CRISIS_FIRST
          ? push(resource.destination)
          : push(resource.destination, { volunteers: resource.volunteers });
      case 'External Links':
        return push(Scenes.RESOURCES_EXTERNAL_LINKS);
      case 'Video':
        return push(Scenes.RESOURCES_VIDEOS_YOUTUBE, { title: resource.title, video: resource.video });
      case 'Myth or Fact':
      case 'Faqs':
        telemetry.startTrackPage(resource.trackTime);
        setShown(resource);
    }
  };

  const close = useCallback(() => {
    if (shown) telemetry.stopTrackPage(shown.trackTime);
    setShown(undefined);
  }, [shown, telemetry]);

  return { openResource, shown, close };
};
