/*
 * Keeps widgets for reuse: the configured ones are made on waking, and GetUI hands out a free one
 * of the wanted kind or makes another. The taker sets the used flag and resets it when done, as
 * QELObjectUI does.
 */
#include "ui/above_objects/ObjectUIPoolManager.h"

#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"

DESCRIBE(ObjectUIPrefab) { FIELDS(type, prefab, num); }

DESCRIBE(ObjectUIPoolManager, Component) { PARTS(prefabs); }

Ref<ObjectUIPoolManager> ObjectUIPoolManager::instance() {
  if (!*live<ObjectUIPoolManager>) ZVTools::ZVGdb::L("No ObjectUIPoolManager in the scene!");
  return *live<ObjectUIPoolManager>;
}

void ObjectUIPoolManager::onWake() {
  *live<ObjectUIPoolManager> = this;
  for (const ObjectUIPrefab& prefab : prefabs) InitList(prefab);
}

void ObjectUIPoolManager::InitList(const ObjectUIPrefab& prefab) {
  for (int i = 0; i < prefab.num && prefab.prefab; ++i) CreateObjectUI(prefab.type, prefab.prefab);
}

std::shared_ptr<ObjectUI> ObjectUIPoolManager::GetUI(ObjectUIType type) {
  for (const std::shared_ptr<ObjectUI>& one : mPool) {
    // Two calls can return the same widget if used is not set in between. An entry whose node is
    // gone is passed over.
    if (one->type == type && !one->used && one->ui) return one;
  }
  for (const ObjectUIPrefab& prefab : prefabs) {
    if (prefab.type == type && prefab.prefab) return CreateObjectUI(type, prefab.prefab);
  }
  // The last resort is a template named after the kind, such as ObjectUI/HealthBar; without one
  // the caller gets null.
  const Ref<Node> prefab = LoadObjectUiFromRes(type);
  return prefab ? CreateObjectUI(type, prefab) : nullptr;
}

std::shared_ptr<ObjectUI> ObjectUIPoolManager::CreateObjectUI(ObjectUIType type,
                                                              const Node* prefab) {
  Node* const made = Node::instantiate(prefab, &node());
  made->localPosition({});
  made->localScale(prefab->localScale());
  // Hidden until its taker shows it, or it would appear at the pool's origin.
  made->active(false);
  return mPool.emplace_back(
      std::make_shared<ObjectUI>(ObjectUI{type, made, made->localScale(), false}));
}

Ref<Node> ObjectUIPoolManager::LoadObjectUiFromRes(ObjectUIType type) {
  return Resources::load<Node>("ObjectUI/" + enumText(type));
}
