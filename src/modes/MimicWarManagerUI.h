/*
 * Declares the main mimic war screen as both a Component and an observer, together with the struct
 * for one player's panel.
 */
#pragma once

#include "core/QelObserverProxy.h"
#include "engine/object/Component.h"

namespace MimicWar {

// Needed ahead of the class because the UIPlayerRef alias names it. A struct outside the class can
// also be forward-declared elsewhere, which C++ does not allow for a nested type.
struct MimicWarManagerUI_UIPlayerRef;

class MimicWarManagerUI : public Component, public Gof::IQelObserver {
 public:
  enum class UIStatus : int {};
  using UIPlayerRef = MimicWarManagerUI_UIPlayerRef;
  DESCRIBED(MimicWarManagerUI)
};

struct MimicWarManagerUI_UIPlayerRef {
  DESCRIBED(MimicWarManagerUI_UIPlayerRef)
};

}  // namespace MimicWar
