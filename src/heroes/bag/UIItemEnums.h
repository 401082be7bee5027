// How far a page that loads its items one by one has come.
#pragma once

enum class UIItemEnums_EnumSk : int {
  None = 0,
  Init = 1,
  RearrangeItems = 2,
  Loading = 3,
  Ready = 4,
  Done = 5
};

struct UIItemEnums {
  using EnumSk = UIItemEnums_EnumSk;
  DESCRIBED(UIItemEnums)
};
