/*
 * Defines both ends of a hero drag: MimicHeroIcon holds the hero and handles press and drag, while
 * MimicPathSelector stands for a road and handles the drop.
 */
#include "modes/MimicHeroIcon.h"

namespace MimicWar {

DESCRIBE(MimicHeroIcon, Component) {
  PARTS(iconBox, iconAvatar);
  HANDLERS(OnPress, OnDrag);
}

void MimicHeroIcon::SetHero(const std::shared_ptr<HeroData>& /*dt*/, const DragDlg& /*dlg*/) {
  NOT_BUILT();
}

void MimicHeroIcon::RefreshUI() { NOT_BUILT(); }

void MimicHeroIcon::OnPress(bool /*isPressed*/) { NOT_BUILT(); }

void MimicHeroIcon::OnDrag(Vec2 /*delta*/) { NOT_BUILT(); }

DESCRIBE(MimicPathSelector, Component) {
  PARTS(road);
  HANDLERS(OnDrop);
}

// The dropped object arrives as a plain Node, so the icon and its hero have to be looked up from
// that node.
void MimicPathSelector::OnDrop(Node* /*goDrag*/) { NOT_BUILT(); }

}  // namespace MimicWar
