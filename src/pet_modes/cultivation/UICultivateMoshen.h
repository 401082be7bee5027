// The tab for transformed pets: evolve them, raise their level and star.
#pragma once

#include "pet_modes/cultivation/UIPetCultivateLevelDescView.h"
#include "pet_modes/cultivation/UIPetCultivateManager.h"

class Label;
class Node;
class UIItemRef;
class ZVSnsEvent;

namespace QelPet {
class UIPetCultivateTempleteView;
class UIPetItemRef;
class UIRequiredSoulCard;
struct PetCultivateData;
struct UIRequiredSoulCard_RequiredSoulData;
}  // namespace QelPet

namespace QelPet {

// A property row that can also show the factor by which stars raise the bonus.
struct UICultivateMoshen_UIMoshenPropertyRef : UIPetCultivateLevelDescView_UIPropertyRef {
  Ref<Label> txtProp;

  // Does nothing if txtProp is not bound.
  void SetPropDesc(const std::string& text);
  DESCRIBED(UICultivateMoshen_UIMoshenPropertyRef)
};

// One selected icon drives the tab: the Show methods redraw parts of it from that icon's pet, and
// the click handlers act on the same pet. After anything that changes the pet, call OnPetItemClick
// again so that costs and buttons match.
class UICultivateMoshen : public UIPetCultivateManager_ACultivate {
 public:
  using UIMoshenPropertyRef = UICultivateMoshen_UIMoshenPropertyRef;

  Ref<UIPetItemRef> pfbItem;
  // Moved onto the selected icon by OnPetItemClick.
  Ref<Node> goSelBox;
  Ref<UIPetCultivateTempleteView> uiSelPet;
  Ref<Label> txtTitle, txtHint, txtNewRequired;
  Ref<Node> btnNewMoshen, btnMoshenUpStar, btnUpMoshen;
  Ref<UIRequiredSoulCard> pfbReqCard;
  Ref<UIPetItemRef> uiDescPet;
  Ref<Label> txtMoshenName, txtMoshenLevel, txtNextDesc;
  Ref<Node> uiMoshenDesc;
  UIMoshenPropertyRef uiPrtHp, uiPrtAtk;
  UIPetCultivateLevelDescView_UIPropertyRef rtHpProp, rtAtkProp;
  Ref<UIPetCultivateTempleteView> mAwardView;

  void Enter() override;
  void onDestroy() override;
  // Keeps the present selection if there is one.
  void InitView();
  void OnMoshenCompoundClick();
  void OnUpLevelClick();
  void OnUpgradeMoshenStarClick();
  void OnGemUpClick() {}
  void OnMoshenDescClick();
  void OnMoshenDescCloseClick();
  void OnPetItemClick(UIItemRef* icon);
  Ref<UIPetItemRef> GetUIPetItemRef(const std::string& pet_id) const;

 private:
  void ShowEvolution(const PetItem& pet);
  // Runs after ShowEvolution, whose hint and cost texts it may replace.
  void ShowAwakening(const PetItem& pet);
  void ShowLevelCost(const PetItem& pet);
  void ShowDesc(const std::shared_ptr<PetItem>& pet);
  void ShowProperties(const PetItem& pet);
  Vec3 ViewCenter();  // where successes fly to
  // The award waits for the given seconds.
  Routine ShowAward(float delay, std::shared_ptr<PetItem> pet);
  void OnEvolutionReceived(const std::shared_ptr<PetCultivateData>& reply);
  void OnPetUpMoshenLevel(const std::shared_ptr<ZVSnsEvent>& request);
  void OnUpMoshenStarReceived(const std::shared_ptr<PetCultivateData>& reply);

  Icons mItems;
  // Null until a pet is selected; the click handlers return early then.
  Ref<UIPetItemRef> mSelPet;
  // Whether the costs shown for evolution and for the next star can be paid; each is valid only
  // while its button is visible.
  bool mCanCompound = false, mCanUpStar = false;
  // The needs of the next level, shared with mCards; empty if the pet is not an owned moshen.
  std::vector<std::shared_ptr<UIRequiredSoulCard_RequiredSoulData>> mReqItems;
  std::vector<Ref<UIRequiredSoulCard>> mCards;
  // Found by name in ViewCenter and kept from then on.
  Ref<Node> uiViewCenter;
  DESCRIBED(UICultivateMoshen)
};

}  // namespace QelPet
