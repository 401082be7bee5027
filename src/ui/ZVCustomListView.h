/*
 * Declares ZVCustomListView on top of ZVItemView, with a scoped enum beside it.
 */
#pragma once

#include "ui/ZVItemView.h"

enum class eViewStatusSk : int {};

namespace QuvUI {

class ZVCustomListView : public ZVItemView {
 public:
  DESCRIBED(ZVCustomListView)
};

}  // namespace QuvUI
