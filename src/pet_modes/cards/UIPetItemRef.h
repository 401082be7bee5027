// The icon of a pet: stars, level, and whether it is owned, transformed or on guard.
#pragma once

#include "core/patterns/QelObserverProxy.h"
#include "heroes/bag/UIItemRef.h"

class Label;

namespace QelPet {
struct PetItem;
}  // namespace QelPet

namespace QelPet {

class UIPetItemRef : public UIItemRef, public Gof::IQelObserver {
 public:
  bool showMoshen = false, showDefense = false;
  Ref<Node> goNotGet;
  Ref<Node> pfbStar;
  Ref<Label> txtDefense;

  void onDestroy() override;
  void refresh(int exNum = 0) override;
  void SetCustomLevel() override;
  void SetToPosition(Node* parent, Vec3 position) override;
  void OnDataChanged() override;

  std::shared_ptr<PetItem> Pet() const;
  void SetPickedStatus(bool picked);
  void SetSpriteStatus(float grey);
  void AddPetViewNotify();
  void RemovePetViewNotify();

 private:
  void ShowPet(const PetItem& pet);

  std::vector<Ref<Node>> mStars;
  DESCRIBED(UIPetItemRef)
};

}  // namespace QelPet
