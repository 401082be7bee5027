#pragma once

#include "engine/object/Component.h"

class EditPlus : public Component {
 public:
  DESCRIBED(EditPlus)
};

class UserIDEditor : public Component {
 public:
  DESCRIBED(UserIDEditor)
};
