#pragma once

#include "engine/object/Component.h"

class NovelTreeUI : public Component {
 public:
  DESCRIBED(NovelTreeUI)
};

class QELNovelManager : public Component {
 public:
  DESCRIBED(QELNovelManager)
};
