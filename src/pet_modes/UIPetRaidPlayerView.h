/*
 * Declares a scroll item for one raid player and the component that views them.
 */
#pragma once

#include "engine/object/Component.h"
#include "ui/ScrollItem.h"

namespace QelPet {

class UIPetRaidPlayerCard : public ZVTools::ScrollItem {
 public:
  DESCRIBED(UIPetRaidPlayerCard)
};

class UIPetRaidPlayerView : public Component {
 public:
  DESCRIBED(UIPetRaidPlayerView)
};

}  // namespace QelPet
