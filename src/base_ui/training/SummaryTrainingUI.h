// The first page of the window for the shared training queue: troops in the camps, finished spells,
// heroes, troops lent by the alliance. Troops can be dismissed here; the room that this makes is
// filled from the queue when the player leaves the page.
#pragma once

#include "engine/object/Component.h"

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

 private:
  void InitCampList();
  void InitCampListV2();  // while the camps' troops are one list
  void InitCampListView(const ArmyList& armies);
  void InitSoldierList(SoldierCard_Camp* pfb, SoldierCards& cards, const ArmyList& armies,
                       bool byLevel);
  void InitSupportList();
  void InitMagicList();
  void InitHeroList();
  void InitHeroFollowList();
  void InitFollowView();
  Ref<HeroIcon> NewHeroCard(HeroCards& cards, HeroIcon* pfb, int heroId, int index);
  static void ClearSoldierCards(SoldierCards& cards);
  static void HideSoldierCards(const SoldierCards& cards);
  static void HideSoldierCards(const MagicCards& cards);
  static void SetGridReposition(Node* grid);
  static Ref<SoldierCard_Camp> GetSoldierCard(const SoldierCards& cards, int id);
  static Ref<SoldierCard_Camp> GetSoldierCard(const SoldierCards& cards, int id, int level);
  static Ref<MagicCard_Complete> GetMagicCardForUis(const MagicCards& cards, int id);
  static Ref<HeroIcon> GetHeroCardFromUis(const HeroCards& cards, int heroId);

  SoldierCards mCampCards;
  MagicCards mMagicCards;
  HeroCards mHeroCards;
  SoldierCards mSupportCards;
  HeroCards mHeroFollowCards;
  bool mNeedFillCamp = false;  // troops have been dismissed
  DESCRIBED(SummaryTrainingUI)
};

}  // namespace QuvUI
