/*
 * Declares the info page and its message as components.
 */
#pragma once

#include "engine/object/Component.h"

class TrainingInfoMessage : public Component {
 public:
  DESCRIBED(TrainingInfoMessage)
};

class TrainingInfoUI : public Component {
 public:
  DESCRIBED(TrainingInfoUI)
};
