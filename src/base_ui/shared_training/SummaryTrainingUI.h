// The first page of the window for the shared training queue: troops in the camps, finished spells,
// heroes, troops lent by the alliance. Troops can be dismissed here; the room that this makes is
// filled from the queue when the player leaves the page.
#pragma once

#include "engine/object/Component.h"

class EmpireCastle;
class HeroIcon;
class Label;
class MagicCard_Complete;
class Node;
class SoldierCard_Camp;
struct ArmyData;
namespace QuvUI {
class RequestArmyCard;
}

namespace QuvUI {

class SummaryTrainingUI : public Component {
 public:
  using ArmyList = std::vector<std::shared_ptr<ArmyData>>;
  using SoldierCards = std::vector<Ref<SoldierCard_Camp>>;
  using MagicCards = std::vector<Ref<MagicCard_Complete>>;
  using HeroCards = std::vector<Ref<HeroIcon>>;

  // Copied beside themselves, below grids.
  Ref<SoldierCard_Camp> pfbCampCard;
  Ref<MagicCard_Complete> pfbMagicCard;
  Ref<HeroIcon> pfbHeroCard;
  Ref<SoldierCard_Camp> pfbSupportCard;
  Ref<HeroIcon> pfbHeroFollowCard;
  Ref<Node> popupHeroFollowRoot;
  Ref<Node> bntFollowHeroes;
  Ref<Label> txtSoldider, txtMagic, txtSupport;
  Ref<RequestArmyCard> btnRequest;

  void InitViews();
  void SetToBackground();  // another page is shown, or the window closes
  void OnCampArmyRemoved();
  void OnHeroUIClick();
  void OnHeroFollowClick();
  void OnHeroFollowCloseClick();
  void SetHeroFollowView(bool show);

  void onWake() override;
  void onFrame() override;

 private:
  void ShowCampSpace();
  void InitCampList();
  void InitMagicList();
  void InitHeroList();
  void InitSupportList();
  void OnSupportRemoved();
  void ShowSupportSpace(EmpireCastle& castle);
  static void InitSoldierList(const Ref<SoldierCard_Camp>& pfb, SoldierCards& cards,
                              const ArmyList& armies, bool byLevel);
  static Ref<HeroIcon> NewHeroCard(HeroCards& cards, const Ref<HeroIcon>& pfb, int heroId,
                                   int index);

  SoldierCards mCampCards;
  MagicCards mMagicCards;
  HeroCards mHeroCards;
  SoldierCards mSupportCards;
  HeroCards mHeroFollowCards;
  int mSupportHoused = 0;      // room that the shown ones take
  bool mNeedFillCamp = false;  // troops have been dismissed
  DESCRIBED(SummaryTrainingUI)
};

}  // namespace QuvUI
