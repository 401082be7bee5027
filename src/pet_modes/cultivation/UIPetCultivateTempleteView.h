// A pet in full: its model, stars and level.
#pragma once

#include "core/patterns/QelObserverProxy.h"
#include "engine/object/Component.h"

class Image;
class Label;

namespace QelPet {
class UIQelPet;
struct PetItem;
}  // namespace QelPet

namespace QelPet {

class UIPetCultivateTempleteView : public Component, public Gof::IQelObserver {
 public:
  Ref<Node> uiRoot, md3Root;
  Ref<Image> icon, sprAlias;
  std::vector<Ref<Node>> stars;
  Ref<Label> txtMaxLv, txtLv;
  // Chooses the moshen side of the pet's data; read at each refresh.
  bool showMoshen = false;
  Ref<Node> btnGotoHeroBag;

  void onDestroy() override;
  void SetData(const std::shared_ptr<PetItem>& pet);
  void SetShowMoshen(bool show);
  void ClearView();
  void SetCloseDelegate(const Action& callback) { mCloseDlg = callback; }
  void OnAwardCloseClick();
  void OnShowSkillClick();
  void OnGotoHeroBag();
  void OnDataChanged() override;
  void RefreshUI();

 private:
  std::string ShownName() const;
  void ShowLevels();
  void SetModel3D();

  // While this is set, the view is subscribed to its observer; change it through SetData and
  // ClearView.
  std::shared_ptr<PetItem> mData;
  // Owned by this view, which destroys it before showing another kind.
  Ref<Node> mModel;
  int mModelId = -1;  // its object id
  // Found on mModel and replaced together with it; null if the model has none.
  Ref<UIQelPet> mMdTsf;
  Action mCloseDlg;
  DESCRIBED(UIPetCultivateTempleteView)
};

}  // namespace QelPet
