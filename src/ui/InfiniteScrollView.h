/*
 * Declares the scrolling list, and outside its namespace the pivot enum and the prefab callback
 * type.
 */
#pragma once

#include "engine/object/Component.h"

enum class ItemPivot : int {};

struct ScrollPrefabDlg {
  DESCRIBED(ScrollPrefabDlg)
};

namespace ZVTools {

class InfiniteScrollView : public Component {
 public:
  DESCRIBED(InfiniteScrollView)
};

}  // namespace ZVTools
