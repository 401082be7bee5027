// Feeds souls to a pet: pick them and see which level they bring.
#pragma once

#include "pet_modes/cultivation/UIPetCultivateLevelDescView.h"

class Image;
class Label;
class Slider;

namespace QelPet {
class UIPetItemRef;
class UIPetSoulRef;
class UIRequiredSoulCard;
struct PetItem;
struct UIRequiredSoulCard_RequiredSoulData;
}  // namespace QelPet

namespace QelPet {

// Serves as both input and result of GetNextExpRef. Going in, leftExp is all the experience
// counted from the start of curLv; coming out, it is the rest after the levels climbed, and
// upgrade_exp is the cost of the next step.
struct UIPetCultivateLevelUpView_ExpRef {
  int curLv = 0;
  int leftExp = 0;
  int upgrade_exp = 0;
  DESCRIBED(UIPetCultivateLevelUpView_ExpRef)
};

class UIPetCultivateLevelUpView : public Component, public Gof::IQelObserver {
 public:
  using ExpRef = UIPetCultivateLevelUpView_ExpRef;
  using RequiredData = std::shared_ptr<UIRequiredSoulCard_RequiredSoulData>;

  Ref<Node> uiRoot;
  Ref<UIPetItemRef> uiTitlePet;
  Ref<Slider> curExpBar;
  Ref<Image> addExpBar;
  Ref<Label> txtExp;
  Ref<UIPetSoulRef> uiManna;
  Ref<Label> txtReq;
  Ref<UIRequiredSoulCard> pfbReqCard;
  // In these rows the second text is a gain, while the description view puts a full value there.
  UIPetCultivateLevelDescView_UIPropertyRef uiPrtAtk, uiPrtHp, uiPrtAtkHp, uiPrtAtkCd;
  // May stay unbound; SetBattleDesc then leaves it out.
  Ref<Label> txtNewLv;

  void onDestroy() override;
  void InitView(const std::shared_ptr<PetItem>& pet, const std::vector<RequiredData>& entries);
  const std::shared_ptr<PetItem>& Data() const { return mData; }
  const std::vector<RequiredData>& RequiredItems() const { return mItems; }
  void OnDataChanged() override;
  bool OnCheckSoulExpReceived(const RequiredData& entry);
  int SelectedExp() const;
  ExpRef GetNextExpRef(ExpRef ref) const;  // after all levels that its experience gives
  ExpRef RefreshExpBar();
  void SetBattleDesc(int level);
  void SetManna(const ExpRef* ref);
  int GetPetLevelupMannaNum(const ExpRef* ref) const;
  void ClearView();

 private:
  std::shared_ptr<PetItem> mData;
  // Written by OnDataChanged and read by RefreshExpBar, which on its own would show the former
  // sum.
  int exp = 0;  // of the picked souls
  // The picked counts live in these shared entries and are read afresh for each sum.
  std::vector<RequiredData> mItems;
  // Built from mItems in InitView, so the two lists have to be renewed together.
  std::vector<Ref<UIRequiredSoulCard>> mCards;
  DESCRIBED(UIPetCultivateLevelUpView)
};

}  // namespace QelPet
