/*
 * Finds or creates the one manager in the scene, then hands out components on its node, one for
 * each requested type.
 */
#include "ui/windows/UISingletonManager.h"

#include "engine/object/Scene.h"

DESCRIBE(UISingletonManager, Component) {}

UISingletonManager* UISingletonManager::Instance() {
  if (!*live<UISingletonManager>) *live<UISingletonManager> = Scene::first<UISingletonManager>();
  if (!*live<UISingletonManager>)
    *live<UISingletonManager> = Node::create(SingletonName)->add<UISingletonManager>();
  return *live<UISingletonManager>;
}

bool UISingletonManager::IsCreated() { return bool(*live<UISingletonManager>); }

void UISingletonManager::onWake() { node().survivesScenes = true; }

Component* UISingletonManager::Singleton(const Type& type) {
  // A component of a derived type also answers a request for its base, so the order of requests
  // can matter.
  for (const Ref<Component>& one : mSingletons) {
    if (one && typeOf(*one)->is(type)) return one;
  }
  Component* const found = node().get(type);
  return mSingletons.emplace_back(found ? found : node().add(type));
}
