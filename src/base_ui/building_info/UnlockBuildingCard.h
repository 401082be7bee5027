// A building that the next level of the town centre allows, with how many more.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class Node;

class UnlockBuildingCard : public Component {
 public:
  Ref<Node> m_BuildingIconRoot;
  Ref<Label> m_Count;
  Ref<Image> m_RootBounds;  // its scale is the room for the picture

  void Init(int buildingId, const std::string& count);
  DESCRIBED(UnlockBuildingCard)
};
