// Write names and levels of objects anew when the language changes.
#pragma once

#include "engine/object/Component.h"

class UpdateObjectNameLabel : public Component {
 public:
  int level = -1;
  std::string name;  // a text key

  void OnUpdateLanguage();
  DESCRIBED(UpdateObjectNameLabel)
};

class UpdateObjectLevelLabel : public Component {
 public:
  int level = -1;

  void OnUpdateLanguage();
  DESCRIBED(UpdateObjectLevelLabel)
};
