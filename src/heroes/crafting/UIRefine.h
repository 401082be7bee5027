#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

struct UIRefine_RefineItemConf;

class UIRefine : public Component {
 public:
  using RefineItemConf = UIRefine_RefineItemConf;
  DESCRIBED(UIRefine)
};

struct UIRefine_RefineItemConf {
  DESCRIBED(UIRefine_RefineItemConf)
};

}  // namespace QuvUI
