/*
 * Describes a component with ten parts and one handler, bound by name. Each method body is
 * NOT_BUILT() alone, and the three that fill cards are not called from here.
 */
#include "base_ui/UILegionManager.h"

namespace QuvUI {

DESCRIBE(UILegionManager, Component) {
  PARTS(goUITotal, gdCampCard, pfbCampCard, gdEmpireCard, pfbEmpireCard, gdMagicCard, pfbMagicCard,
        gdBtnBarrack, pfbBtnBarrack, goUIBarrack);
  HANDLERS(OnCloseClick);
}

void UILegionManager::Open() { NOT_BUILT(); }

void UILegionManager::OnCloseClick() { NOT_BUILT(); }

void UILegionManager::onStart() { NOT_BUILT(); }

void UILegionManager::InitCampCards() { NOT_BUILT(); }

void UILegionManager::InitEmpireCards() { NOT_BUILT(); }

void UILegionManager::InitMagicCards() { NOT_BUILT(); }

}  // namespace QuvUI
