// Hides the title picture for some sites, and places it for others.
#pragma once

#include "engine/object/Component.h"

class Node;

class UITitleHelper : public Component {
 public:
  Ref<Node> goTitle;  // by default its own node
  bool isNativeSize = false;
  Vec3 texturePos, textureSize = Vec3::one();

  void onStart() override;

 private:
  Routine Place();
  DESCRIBED(UITitleHelper)
};
