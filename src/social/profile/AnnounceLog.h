#pragma once

#include "engine/object/Component.h"
#include "ui/QuvUIBase.h"

class AnnounceCardUI : public Component {
 public:
  DESCRIBED(AnnounceCardUI)
};

class AnnounceLog : public QuvUIBase {
 public:
  DESCRIBED(AnnounceLog)
};
