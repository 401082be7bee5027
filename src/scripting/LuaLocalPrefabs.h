#pragma once

#include "engine/object/Component.h"

namespace QuvLua {

class LuaGameSound : public Component {
 public:
  DESCRIBED(LuaGameSound)
};

class LuaLocalPrefabs : public Component {
 public:
  DESCRIBED(LuaLocalPrefabs)
};

class QuvAutoStrings : public Component {
 public:
  DESCRIBED(QuvAutoStrings)
};

}  // namespace QuvLua
