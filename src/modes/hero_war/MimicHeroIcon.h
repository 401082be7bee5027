// Heroes that are dragged onto roads: the icon of one, and the place on a road that takes it.
#pragma once

#include "engine/object/Component.h"

class Image;
class UiRoot;
struct HeroData;

namespace MimicWar {

class MimicHeroIcon : public Component {
 public:
  using DragDlg = Delegate<void(MimicHeroIcon* icon)>;  // none at the end of a drag

  Ref<Image> iconBox, iconAvatar;

  void SetHero(const std::shared_ptr<HeroData>& dt, const DragDlg& dlg);
  const std::shared_ptr<HeroData>& Data() const { return mData; }
  void RefreshUI();
  void OnPress(bool isPressed);
  void OnDrag(Vec2 delta);

 private:
  bool mIsDragging = false;
  std::shared_ptr<HeroData> mData;
  Vec3 mCachedPos;  // before the drag
  Ref<UiRoot> mRoot;
  DragDlg mDragDlg;
  DESCRIBED(MimicHeroIcon)
};

class MimicPathSelector : public Component {
 public:
  using SelectorDlg = Delegate<void(MimicPathSelector* sel)>;

  int road = 0;  // below 0: takes heroes off the roads

  const std::shared_ptr<HeroData>& Data() const { return mData; }  // dropped last
  void SetSelectorDlg(const SelectorDlg& dlg) { mDlg = dlg; }
  void OnDrop(Node* goDrag);

 private:
  std::shared_ptr<HeroData> mData;
  SelectorDlg mDlg;
  DESCRIBED(MimicPathSelector)
};

}  // namespace MimicWar
