/*
 * Lets a hero's icon follow the pointer and hands the hero over where it is dropped. A press
 * switches the icon's collider off, the drag reports the icon through its delegate, and the
 * release puts it back and reports null. The selector reads the hero from the dropped icon, then
 * calls its own delegate.
 */
#include "modes/hero_war/MimicHeroIcon.h"

#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/UiRoot.h"
#include "game/QELUtility.h"
#include "heroes/data/HeroData.h"

namespace MimicWar {

DESCRIBE(MimicHeroIcon, Component) {
  PARTS(iconBox, iconAvatar);
  HANDLERS(OnPress, OnDrag);
}

void MimicHeroIcon::SetHero(const std::shared_ptr<HeroData>& dt, const DragDlg& dlg) {
  mData = dt;
  mDragDlg = dlg;
  RefreshUI();
}

void MimicHeroIcon::RefreshUI() {
  if (!mData) return;
  const auto row =
      Conf::HeroConfManager::Instance()->GetConf(static_cast<QELObjectID>(mData->objectID));
  if (!row) return;
  iconAvatar->picture(row->name);
  QELUtility::SetSpritePerfectScale(iconAvatar.get(), iconBox->size());
}

// While it is held, the road below the pointer must be found behind it.
void MimicHeroIcon::OnPress(bool isPressed) {
  mIsDragging = false;
  if (auto* const collider = get<BoxCollider>()) collider->enabled(!isPressed);
  if (isPressed) {
    mCachedPos = node().localPosition();
  } else {
    node().localPosition(mCachedPos);
    mDragDlg(nullptr);
  }
}

void MimicHeroIcon::OnDrag(Vec2 delta) {
  // The first call starts the drag and reports it without moving the icon; later calls move it.
  if (!mIsDragging) {
    mIsDragging = true;
    mRoot = node().parent()->nearestAbove<UiRoot>();
    mCachedPos = node().localPosition();
    return mDragDlg(this);
  }
  // Pointer pixels become UI units: at 0.5 units per pixel a delta of (10, 4) moves the icon by
  // (5, 2).
  const float scale = mRoot ? mRoot->unitsPerPixel() : 1;
  node().localPosition(node().localPosition() + Vec3{delta.x * scale, delta.y * scale, 0});
}

DESCRIBE(MimicPathSelector, Component) {
  PARTS(road);
  HANDLERS(OnDrop);
}

void MimicPathSelector::OnDrop(Node* goDrag) {
  if (const auto* const icon = goDrag ? goDrag->get<MimicHeroIcon>() : nullptr) {
    mData = icon->Data();
  }
  // Runs after mData is set, so the receiver can read the hero through Data().
  mDlg(this);
}

}  // namespace MimicWar
