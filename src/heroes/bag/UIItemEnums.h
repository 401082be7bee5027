#pragma once

enum class UIItemEnums_EnumSk : int;

enum class UIItemEnums_EnumSk : int {};

struct UIItemEnums {
  using EnumSk = UIItemEnums_EnumSk;
  DESCRIBED(UIItemEnums)
};
