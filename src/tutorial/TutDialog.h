#pragma once

#include "engine/object/Component.h"

class TutDialog : public Component {
 public:
  enum class Mode : int {};
  enum class Status : int {};
  DESCRIBED(TutDialog)
};
