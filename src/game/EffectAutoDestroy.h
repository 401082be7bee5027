/*
 * Makes the four effect types components, so that each can be attached to a node on its own,
 * independent of the other three.
 */
#pragma once

#include "engine/object/Component.h"

class CFX_AutoDestruct : public Component {
 public:
  DESCRIBED(CFX_AutoDestruct)
};

class EffectAnimDestory : public Component {
 public:
  DESCRIBED(EffectAnimDestory)
};

class EffectAutoDestroy : public Component {
 public:
  DESCRIBED(EffectAutoDestroy)
};

class EffectAutoReset : public Component {
 public:
  DESCRIBED(EffectAutoReset)
};
