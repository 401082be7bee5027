// The tab for pets: summon them, raise level, star and magics.
#pragma once

#include "pet_modes/cultivation/UIPetCultivateManager.h"

class Image;
class Label;
class Node;
class UIItemRef;
class ZVSnsEvent;

namespace Inv {
struct Item;
}  // namespace Inv

namespace QelPet {
class UIPetCultivateLevelDescView;
class UIPetCultivateLevelUpView;
class UIPetCultivateTempleteView;
class UIPetItemRef;
class UIPetMagicCard;
class UIRequiredSoulCard;
struct PetItem;
struct PetMagic;
struct UIRequiredSoulCard_RequiredSoulData;
}  // namespace QelPet

namespace QelPet {

// Pairs a label with its colour for an owned pet, so that ShowOwned can restore it after
// notGotClr.
struct UICultivatePet_UILabelColorRef {
  Ref<Label> lbl;
  Color normalClr;
  DESCRIBED(UICultivatePet_UILabelColorRef)
};

// Pop-up for raising one magic. InitView remembers the pet and the magic's id, and ReInitView
// redraws from those two after a level has been gained.
struct UICultivatePet_UIUpMagicRef {
  Ref<Node> uiRoot;
  Ref<UIRequiredSoulCard> pfbSoul;
  Ref<Image> sprMagIcon;
  Ref<Label> txtName, txtLevel, txtDesc, txtHero, txtNextDesc;

  void InitView(const std::shared_ptr<PetItem>& pet, const std::string& magicId);
  void ReInitView();
  // Empties the cost cards but leaves the pet and the magic's id in place.
  void ClearView();
  const std::shared_ptr<PetItem>& Pet() const { return mData; }
  // Null before InitView, or when the pet lacks this magic.
  std::shared_ptr<PetMagic> Magic() const;
  std::vector<std::shared_ptr<Inv::Item>> Souls() const;  // that the next level takes

 private:
  // Needs a pet that has the magic, since the result of the lookup is used without a test. It
  // serves both the real pet and the copy from WithNextLevel.
  std::string Desc(const PetItem& pet, bool withBonus) const;
  std::shared_ptr<PetItem> WithNextLevel() const;

  // Cards are reused from one redraw to the next, so there may be more of them than entries in
  // mItems.
  std::vector<Ref<UIRequiredSoulCard>> mCards;
  std::shared_ptr<PetItem> mData;
  std::string mMagicId;
  std::vector<std::shared_ptr<UIRequiredSoulCard_RequiredSoulData>> mItems;
  DESCRIBED(UICultivatePet_UIUpMagicRef)
};

class UICultivatePet : public UIPetCultivateManager_ACultivate {
 public:
  using UILabelColorRef = UICultivatePet_UILabelColorRef;
  using UIUpMagicRef = UICultivatePet_UIUpMagicRef;
  using RequiredData = std::shared_ptr<UIRequiredSoulCard_RequiredSoulData>;
  using Cards = std::vector<Ref<UIRequiredSoulCard>>;

  // Template for the icons; without it InitView builds no list and selects nothing.
  Ref<UIPetItemRef> pfbItem;
  Ref<Label> txtReqDesc;
  Ref<Node> btnNewPet, btnUpStarPet;
  Ref<UIPetCultivateTempleteView> uiSelPet;
  Ref<Node> goSelBox;
  Ref<UIPetCultivateLevelDescView> upLevelDescView;
  Ref<UIPetCultivateLevelUpView> upLevelView;
  Ref<UIPetMagicCard> pfbMagicCard;
  UIUpMagicRef upMagicView;
  Ref<Node> upStarDescView;
  // Pop-ups that exclude each other: SetPopUpUi closes those in this list except the one it opens.
  std::vector<Ref<Node>> popupUis;
  // Shown after a summoning, once the success animation is over.
  Ref<UIPetCultivateTempleteView> mAwardView;
  std::vector<UILabelColorRef> lblColors;
  // One shared colour for pets not owned, while the normal colour is kept per label.
  Color notGotClr;
  std::vector<Ref<Image>> sprIsGots;

  void Enter() override;
  void onDestroy() override;
  void InitView();

  void OnNewPetClick();
  void OnUpStarPetClick();
  void OnUpLevelClick();
  void OnUpgradeClick();
  void OnUpLevelBack();
  void OnMagicUpClick();
  void OnUpMagicBack();
  void OnStarDescClick();
  void OnStarDescBackClick();
  static void OnGotoHeroBag();
  void OnPetItemClick(UIItemRef* icon);
  void OnMagicCardClick(UIPetMagicCard* card);
  // Finds the icon by pet id, which is how the replies get back to the list; callers must expect
  // null.
  Ref<UIPetItemRef> GetUIPetItemRef(const std::string& pet_id) const;
  void SetPopUpUi(Node* root);

  void InitUpLevelView(UIPetItemRef* icon);
  // Called when the pop-up opens and again after a level has been gained, so that the soul counts
  // are read afresh.
  void InitRequiredView(const std::shared_ptr<PetItem>& pet);
  std::vector<RequiredData> GetRequiredSoulList(const std::shared_ptr<PetItem>& pet) const;
  void OnUpLevelReceived(const std::shared_ptr<ZVSnsEvent>& request);

  // Cards of what something needs.
  static std::vector<RequiredData> NewRequiredDataList(
      const std::vector<std::shared_ptr<Inv::Item>>& items);
  // Writes into the entries passed in. Those whose soul the player does not own keep their old
  // number.
  static void AutoFillRequiredDataList(std::vector<RequiredData>& entries);
  // Refills the given cards and returns the same list. The entries are shared with the cards, not
  // copied.
  static Cards& NewRequiredCardList(Cards& cards, const std::vector<RequiredData>& entries,
                                    UIRequiredSoulCard* pfb, bool selectMode);
  static Ref<UIRequiredSoulCard> GetRequiredCard(Cards& cards, const RequiredData& entry,
                                                 UIRequiredSoulCard* pfb);
  static void ClearRequiredCardList(Cards& cards);

 private:
  void ShowSummoning(const PetItem& pet);
  void ShowStar(const PetItem& pet);
  void ShowMagics(const std::shared_ptr<PetItem>& pet);
  void ShowOwned(bool owned);
  Vec3 PicturePosition() const;  // where successes fly to
  Routine ShowAward(float delay, std::shared_ptr<PetItem> pet);
  void OnPetCompoundReceived(const std::shared_ptr<ZVSnsEvent>& request);
  void OnPetUpStarReceived(const std::shared_ptr<ZVSnsEvent>& request);
  void OnPetUpMagicReceived(const std::shared_ptr<ZVSnsEvent>& request);

  // The icons as ShowPets made them; the first is selected on entry.
  Icons mUiPetItems;
  // Null until a pet is selected. The handlers for level and magic test for that, those for
  // summoning and star do not.
  Ref<UIPetItemRef> mSelPet;
  // Worked out when a pet is selected, and valid for that pet only: mCanCompound for a sample,
  // mCanStar for the others.
  bool mCanCompound = false, mCanStar = false;
  std::vector<Ref<UIPetMagicCard>> mMagCards;
  DESCRIBED(UICultivatePet)
};

}  // namespace QelPet
