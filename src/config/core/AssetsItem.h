// An amount of an item, as settings of daily gifts and achievements list them.
#pragma once

struct AssetsItem {
  std::string item_code;
  int level = 0;
  int stack = 1;
  DESCRIBED(AssetsItem)
};
