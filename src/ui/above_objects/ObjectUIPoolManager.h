// The widgets that float above objects, ready to be taken. Those that are given back are used
// again.
#pragma once

#include "engine/object/Component.h"
#include "ui/above_objects/ObjectUI.h"

class Node;

struct ObjectUIPrefab {
  ObjectUIType type = ObjectUIType::HealthBar;
  Ref<Node> prefab;
  int num = 0;  // made in advance
  DESCRIBED(ObjectUIPrefab)
};

class ObjectUIPoolManager : public Component {
 public:
  std::vector<ObjectUIPrefab> prefabs;

  static Ref<ObjectUIPoolManager> instance();
  std::shared_ptr<ObjectUI> GetUI(ObjectUIType type);  // none without a template

  void onWake() override;

 private:
  void InitList(const ObjectUIPrefab& prefab);
  std::shared_ptr<ObjectUI> CreateObjectUI(ObjectUIType type, const Node* prefab);
  Ref<Node> LoadObjectUiFromRes(ObjectUIType type);

  std::vector<std::shared_ptr<ObjectUI>> mPool;
  DESCRIBED(ObjectUIPoolManager)
};
