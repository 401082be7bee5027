/*
 * Describes a pool of object UIs and the entries that set it up.
 */
#include "ui/ObjectUIPoolManager.h"

// One entry pairs a UI type with its prefab and a number.
DESCRIBE(ObjectUIPrefab) { FIELDS(type, prefab, num); }

DESCRIBE(ObjectUIPoolManager, Component) { PARTS(prefabs); }

ObjectUIPoolManager* ObjectUIPoolManager::instance() { NOT_BUILT(); }

// Returns shared ownership, so a UI stays alive while a caller still holds it.
std::shared_ptr<ObjectUI> ObjectUIPoolManager::GetUI(ObjectUIType /*type*/) { NOT_BUILT(); }

void ObjectUIPoolManager::onWake() { NOT_BUILT(); }

void ObjectUIPoolManager::InitList(const ObjectUIPrefab& /*prefab*/) { NOT_BUILT(); }

// The prefab is const, so it serves as a pattern and cannot be altered through this pointer.
std::shared_ptr<ObjectUI> ObjectUIPoolManager::CreateObjectUI(ObjectUIType /*type*/,
                                                              const Node* /*prefab*/) {
  NOT_BUILT();
}

Ref<Node> ObjectUIPoolManager::LoadObjectUiFromRes(ObjectUIType /*type*/) { NOT_BUILT(); }
