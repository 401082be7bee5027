// Nothing makes one here.
// Layouts that a screen can switch between: places of its parts by number, or by name.
#pragma once

#include "engine/object/Component.h"

class Node;

namespace QuvUI {

class CustomUISettings : public Component {
 public:
  struct UISettings {
    Vec3 position, scale = Vec3::one();
    DESCRIBED(UISettings)
  };
  struct UIUnitDataRef {
    Ref<Node> uiRoot;
    std::vector<UISettings> settings;
    DESCRIBED(UIUnitDataRef)
  };

  std::vector<UIUnitDataRef> uiElements;

  void SetUIIndex(int index);
  DESCRIBED(CustomUISettings)
};

class NewCustomUISettings : public Component {
 public:
  struct UISettings {
    bool bActive = false;
    Ref<Node> go;
    bool bPosition = false;  // it also moves
    Vec3 position, scale = Vec3::one();
    DESCRIBED(UISettings)
  };
  struct UIUnitDataRef {
    std::string name;
    std::vector<UISettings> settings;
    DESCRIBED(UIUnitDataRef)
  };

  std::vector<UIUnitDataRef> uiLayouts;

  void SetUIIndex(const std::string& name);
  DESCRIBED(NewCustomUISettings)
};

}  // namespace QuvUI
