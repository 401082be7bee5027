/*
 * Lists the parts and handlers of GodOfBlessing, an event dispatcher with two separate click
 * handlers, OnClick and OnSummonClick.
 */
#include "inventory/GodOfBlessing.h"

// The lists use the C++ member names, so a part or handler that is renamed has to be renamed here
// too.
DESCRIBE(GodOfBlessing, NewEventDispatcher) {
  PARTS(Button, GodIcon, ResIcon, GodName, Money, BtnSummon, BoardEffectParent);
  HANDLERS(OnClick, OnSummonClick);
}

void GodOfBlessing::init(const std::shared_ptr<Conf::GodData>& /*row*/) { NOT_BUILT(); }

void GodOfBlessing::setStatus(bool /*open*/) { NOT_BUILT(); }

void GodOfBlessing::SetGodEffect(int /*status*/) { NOT_BUILT(); }

void GodOfBlessing::OnClick() { NOT_BUILT(); }

void GodOfBlessing::OnSummonClick() { NOT_BUILT(); }

void GodOfBlessing::setNormalBoardEffect(bool /*show*/) { NOT_BUILT(); }

Ref<Node> GodOfBlessing::createBoardEffect(const std::string& /*name*/) { NOT_BUILT(); }
