// The map of the pet dungeon: pages of stages, the challenges of a stage, and the third map, which
// is opened with fragments.
#pragma once

#include "engine/object/Component.h"
#include "pet_modes/cards/UIPetCard.h"

class Image;
class Label;

namespace Conf {
// PetStageConf is used below only by reference and through a shared_ptr, so these declarations
// suffice and the header stays free of the configuration includes.
struct PetDungeonConf;
struct PetStageConf;
}  // namespace Conf

namespace QelPet {
class UIStageNavigator;
struct PetSingleMapOpenStatus;
}  // namespace QelPet

namespace QelPet {

// The widgets that show one stage, bundled as references. It owns no behaviour: whoever holds it
// fills the fields, and UIPetMap keeps one such bundle by value as its template.
struct UIStageCardsRef {
  Ref<Node> uiRoot;
  Ref<Image> sprStageName;
  std::vector<Ref<UIPetCard>> cards;
  Ref<Image> masterIcon;
  Ref<Image> masterName;
  Ref<Node> masterFlag;
  DESCRIBED(UIStageCardsRef)
};

// It is also an IPetCardLister, so a card can report its click through OnPetCardClick without
// knowing the map's concrete type.
class UIPetMap : public Component, public IPetCardLister {
 public:
  static constexpr const char* UIResName = "UIPetMap";
  static constexpr const char* cStageStart = "StageStartIndex";

  Ref<Node> goMap, goStage;
  Ref<UIPetCard> pfbCard;
  UIStageCardsRef uiTemplateStage;
  Ref<Label> txtScName;
  Ref<UIStageNavigator> pageNav;
  Ref<Image> sprChapter;
  Ref<Node> btnOnePageClick, btnTwoPageClick, btnThreePageClick;
  Ref<Node> btnLeft, btnRight;
  Ref<Node> btnOpenThirdDungeonCode, PopupThirdDungeonCodeDesc, btnPopupClose;
  Ref<Node> btnUnlockThirdDungeon;

  static Ref<UIPetMap> Open();
  static void OnCultivateOpen();
  void InitData();
  void InitDungeons();
  void OnPetCardClick(UIPetCard* card) override;

  void OnCloseClick();
  void OnInfoDescClick();
  void OnInfoCloseClick();
  void OnCultivateClick();
  void OnLeftClick(Node* button);
  void OnRightClick(Node* button);
  void OnOnePageClick(Node* button);
  void OnTwoPageClick(Node* button);
  void OnThreePageClick(Node* button);
  void OnOpenThirdDungeonCodeDesc(Node* button);
  // This name has two overloads, one with the button and one without. Taking the address of the
  // method needs a target type that picks one, so changing either signature can make a binding
  // ambiguous or bind it to the other.
  void OnThirdDungeonCodeDescCloseClick(Node* button);
  void OnThirdDungeonCodeDescOpenClick();
  void OnThirdDungeonCodeDescCloseClick();
  void OnUnlockThirdDungeonCodeClick(Node* button);

 private:
  void SetButtonEvents();
  void HideNativePageNav();
  void RequestThirdDungeonStatus();
  void RefreshUnlockDesc();
  void OnLoadDungeonDataReceived();
  void BeginTutorial();
  // This and OnUnlockDataReceived take the same reply type, so the compiler does not notice if the
  // two callbacks are swapped.
  void OnGetDataReceived(const std::shared_ptr<PetSingleMapOpenStatus>& status);
  void OnUnlockDataReceived(const std::shared_ptr<PetSingleMapOpenStatus>& status);
  void ShowChallenges(const Conf::PetStageConf& stage);
  void ShowMaster(const Conf::PetStageConf& stage);
  void TurnTo(int start);
  void GoToPage(int start, bool isLeft);
  void SetMapPageNav();
  void SetCfxAwards(bool show);

  std::vector<Ref<UIPetCard>> mMapCards;
  // Begins at 0, the first stage. TurnTo and GoToPage take a start as well, not a page number.
  int mStageStart = 0;
  // Empty until a stage has been set, so test it before use.
  std::shared_ptr<Conf::PetStageConf> mLastStage;
  std::string mStageName;
  DESCRIBED(UIPetMap)
};

}  // namespace QelPet
