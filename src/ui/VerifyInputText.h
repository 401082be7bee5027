/*
 * Declares three sibling components, each derived straight from Component, so none shares fields
 * through another.
 */
#pragma once

#include "engine/object/Component.h"

class NameInputText : public Component {
 public:
  DESCRIBED(NameInputText)
};

class VerifyInputText : public Component {
 public:
  DESCRIBED(VerifyInputText)
};

class VerifyInputText2 : public Component {
 public:
  DESCRIBED(VerifyInputText2)
};
