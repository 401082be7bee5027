#include "ui/windows/UISingletonManager.h"

#include "engine/object/Scene.h"

DESCRIBE(UISingletonManager, Component) {}

static Static<Ref<UISingletonManager>> instance;

UISingletonManager* UISingletonManager::Instance() {
  if (!*instance) *instance = Scene::first<UISingletonManager>();
  if (!*instance) *instance = Node::create(SingletonName)->add<UISingletonManager>();
  return *instance;
}

bool UISingletonManager::IsCreated() { return bool(*instance); }

void UISingletonManager::onWake() { node().survivesScenes = true; }

Component* UISingletonManager::Singleton(const Type& type) {
  for (const Ref<Component>& one : mSingletons) {
    if (one && typeOf(*one)->is(type)) return one;
  }
  Component* const found = node().get(type);
  return mSingletons.emplace_back(found ? found : node().add(type));
}
