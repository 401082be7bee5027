// The way into the championships and the war of heroes. Scripts bring buttons of their own for
// them.
#pragma once

#include "engine/object/Component.h"

class Node;

class ActivitiesUI : public Component {
 public:
  static constexpr const char* UIResName = "ActivitiesUI";

  static void Open();
  void OnActivityClick(Node* go);  // named as scripts call the activity
  void OnMimicWarClick();
  void OnCloseClick();
  DESCRIBED(ActivitiesUI)
};
