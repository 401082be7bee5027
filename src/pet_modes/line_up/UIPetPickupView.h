// Picks a line-up: the pets on offer below, the places above. A click puts a pet into the next free
// place or takes it out again.
#pragma once

#include "engine/object/Component.h"
#include "pet_modes/cards/UIPetCard.h"

class UIItemRef;

namespace QelPet {
class UIPetItemRef;
struct PetItem;
struct PickupEmModePets;
}  // namespace QelPet

namespace QelPet {

class UIPetPickupView : public Component, public IPetCardLister {
 public:
  using ItemClickDlg = Delegate<void(UIItemRef* icon)>;

  void OnPetCardClick(UIPetCard* card) override;
  virtual void OnPetItemClick(UIItemRef* icon);
  virtual void SetPetItemPicked(const std::shared_ptr<PetItem>& pet);
  virtual void OnEmModeDataChanged() {}

  void SetMaxPickupNum(int maxNum);
  std::vector<Ref<UIPetCard>>& InitSelectCards(std::vector<Ref<UIPetCard>>& cards, Node* root,
                                               IPetCardLister* lister);
  std::vector<Ref<UIPetItemRef>>& InitPetItems(std::vector<Ref<UIPetItemRef>>& views,
                                               UIPetItemRef* pfb, const ItemClickDlg& onClick);
  void SetLocalEmModeData(const std::shared_ptr<PickupEmModePets>& record);
  void SaveEmModeDataToLocal(const std::string& key);
  const std::shared_ptr<PickupEmModePets>& LocalBattleData() const { return mLocalData; }
  int CurPickupNum() const;
  void onEnable() override;  // another line-up may have marked the pets since

 protected:
  int mMaxPickupNum = 0;
  std::vector<std::shared_ptr<PetItem>> mPetItems;
  std::vector<Ref<UIPetItemRef>> mUiItems;
  std::vector<Ref<UIPetCard>> mSelCards;
  std::shared_ptr<PickupEmModePets> mLocalData;

 private:
  bool PutIn(const std::shared_ptr<PetItem>& pet);
  bool TakeOut(const std::shared_ptr<PetItem>& pet);
  void ShowPicked(const PetItem& pet);
  void FreePlace(PetItem_EmbattleMode place);
  DESCRIBED(UIPetPickupView)
};

}  // namespace QelPet
