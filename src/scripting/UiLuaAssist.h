#pragma once

#include "engine/object/Component.h"

namespace QuvLua {

enum class cCustomBtnSk : int {};

enum class cUiCellSk : int {};

enum class cUiItemSk : int {};

class UiLuaAssist : public Component {
 public:
  DESCRIBED(UiLuaAssist)
};

class CheckBoxLuaAssist : public UiLuaAssist {
 public:
  DESCRIBED(CheckBoxLuaAssist)
};

class UIPageNavigatorLuaAssist : public UiLuaAssist {
 public:
  DESCRIBED(UIPageNavigatorLuaAssist)
};

class UiCellLuaAssist : public UiLuaAssist {
 public:
  DESCRIBED(UiCellLuaAssist)
};

class UiCustomButtonLuaAssist : public UiLuaAssist {
 public:
  DESCRIBED(UiCustomButtonLuaAssist)
};

class UiItemRefLuaAssist : public UiLuaAssist {
 public:
  DESCRIBED(UiItemRefLuaAssist)
};

}  // namespace QuvLua
