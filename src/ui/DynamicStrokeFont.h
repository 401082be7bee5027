/*
 * Declares the font as a DataAsset, which is data and not part of a scene, beside two components
 * that go with it.
 */
#pragma once

#include "engine/object/Component.h"
#include "engine/store/DataAsset.h"

struct DynamicStrokeFont : DataAsset {
  DESCRIBED(DynamicStrokeFont)
};

class DynamicStrokeFontHelper : public Component {
 public:
  DESCRIBED(DynamicStrokeFontHelper)
};

class UIDynamicFontPlugins : public Component {
 public:
  DESCRIBED(UIDynamicFontPlugins)
};
