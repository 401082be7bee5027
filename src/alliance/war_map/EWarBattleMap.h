// The map of the war: the houses of one alliance, one below the other. From here the player visits
// and attacks members of the other alliance and sends troops to those of his own. It hides while he
// is away and returns with the home base.
//
// Its source is split: the map itself, _Selection (the selected house and what can be done with
// it).
#pragma once

#include "alliance/war/EWarBaseState.h"
#include "alliance/war/EWarBattleMember.h"
#include "alliance/war/UnionWarData.h"
#include "alliance/war_map/EWarAttackInfo.h"
#include "alliance/war_results/EWarResultUI.h"

class Grid;
class Image;
class Label;
class Node;
class Routine;
class Slider;
class SoldierCard_Camp;
class UICenterGrid;
class UIDraggableColliderPanel;
class UnionGetJoinMembersEvent;
struct ZVMessage;
namespace ZVChat {
class ASocket;
}
namespace EWarData {
struct EWarNewMapData;
}

namespace EWar {

class EWarSendSoldierController;

class EWarBattleMap : public EWarBaseState, public Gof::IObserver {
 public:
  struct TeamRef {
    Ref<Label> txtName;
    Ref<Image> sprFlag;
    Ref<Label> txtStar;
    Ref<Slider> sliderBar;
    Ref<Label> txtAtk;

    void RefreshUI(const EWarData::UnionData* team, int stars, int allStars, int used, int all);
    DESCRIBED(TeamRef)
  };
  // The strip above the map.
  struct SummaryRef {
    TeamRef myTeam, oppoTeam;
    Ref<Label> txtCurState, txtLeftTime;
    Ref<Label> lblBattleNumName, txtLeftAtkNum;

    void RefreshUI(const EWarData::EWarStateData& dt);
    DESCRIBED(SummaryRef)
  };
  struct BlockHouseRef {
    Ref<Node> trans;
    Vec3 pos;
    DESCRIBED(BlockHouseRef)
  };

  static constexpr float MapOutY = 300;           // room below the last house
  static constexpr float sAutoRefreshTime = 300;  // seconds

  SummaryRef title;
  Ref<UIDraggableColliderPanel> dragMapPanel;
  Ref<Image> sprBg, bgClder;  // the second one is as high as the map
  Color enemyBgColor = Color::white();
  Ref<UICenterGrid> opRoot;  // of the three buttons
  Ref<Node> btnView, btnBattle, btnSendSoldier;
  Ref<Label> txtName, txtCapacity;
  Ref<Node> btnViewOppo, btnReturn;
  std::vector<BlockHouseRef> preplacedHouses;  // where the houses stand
  Ref<EWarBlockHouse> pfbHouse;
  Ref<SoldierCard_Camp> pfbSoldierCard;
  Ref<EWarSendSoldierController> popSelectSoldier;
  Ref<Node> soldierRoot;
  EWarResultUI_UIResRef uiRes;     // what the selected member offers
  EWarResultUI_UIResRef myMaxRes;  // what the player has won
  Ref<Node> sprCursor;

  static void AsyncOpen(Node* root);  // behind the clouds, with its data
  static void Open(Node* root);       // bare
  static void ForceClose();
  static void Reopen();  // the home base is back

  void OnBlockhouseClick(Node* house);
  void OnPreBlockHouse();
  void OnNextBlockHouse();
  void OnViewOpponetMap();
  void OnReturnMap();
  void OnShowStatistics();
  void OnInfoClick();
  void OnClosedClick();
  void SendEWarViewEvent();
  void OnSendEWarBattleEvent();
  void OnRequestSoldier();
  void OnSendSoldierEvent() {}
  void OnEWarMapClick() {}

  void OnAttackInfoReceived(EWarAttackInfo::AtkInfoSK answer, EWarBlockHouse* house);
  void OnEWarMapViewTrigger(const std::shared_ptr<EWarData::EWarNewMapData>& dt);
  void OnEWarBattleTrigger();
  void OnReplayReceived();
  void OnRemovedSoldier(int aid, int level);
  void OnDataChanged(Gof::ASubject* dt) override;

  void MoveToCurrentBlockHouse(bool scroll);
  bool IsInOppoMap() const;
  std::shared_ptr<EWarData::EWarMemberData> MyEWarData() const;
  Ref<EWarBlockHouse> MyBlockHouse() const;
  std::shared_ptr<EWarData::EWarMemberData> GetMemberDataByUid(const std::string& uid) const;

  void OnEnterNextState() override;
  void OnCalendarDataChanged() override;
  void onEnable() override;
  void onFrame() override;
  void onDestroy() override;

 private:
  static void DoOpen(Node* root);
  static bool InPhase(std::string_view name);
  static bool IsPlayer(const EWarData::EWarMemberData& member);
  void AwaitNextPhase();
  void LoadOwnSide();
  void ShowSide(const EWarData::EWarBattleMember& side);
  void Choose(const std::string& alliance);  // the side that is shown
  void SwitchSide(const std::string& alliance, const std::function<void()>& show);
  void StayOnOwnSide();
  void ShowSummary();
  void FocusFirstHouse();
  bool OnTroopNotice(const std::shared_ptr<ZVMessage>& command, ZVChat::ASocket* socket);
  void Step(int by);  // to another house
  bool CanAttack() const;
  void ShowMember(EWarData::EWarMemberData& member);
  void LoadMembers(const std::string& union_id);
  void RefreshMembers(const std::string& union_id);
  void TakeNews(UnionGetJoinMembersEvent& request);
  void InitMembers(const EWarData::EWarBattleMember& dt);
  void ShowBlockHouseDetails(EWarBlockHouse* house, bool scroll);
  void SetOperationButtons();
  void EndPreparations();
  void MoveToBlockHouse(EWarBlockHouse* house, bool scroll, bool cursor);
  Routine ScrollMap(float delay, int steps, Vec3 to);
  void InitSoldierCards();
  void ClearSoldierCards();

  std::shared_ptr<EWarData::EWarBattleMember> mPlayerData, mOppData;
  Ref<EWarBlockHouse> mSelectedHouse;
  std::string mSelUnionId;  // whose side is shown
  std::vector<Ref<EWarBlockHouse>> mUiMembers;
  Ref<Grid> mSoldierGrid;
  std::vector<Ref<SoldierCard_Camp>> mSoldierCards;
  float mElapseRefreshTime = 0;
  std::vector<Ref<Image>> mBackSprites;
  bool mInited = false;
  DESCRIBED(EWarBattleMap)
};

}  // namespace EWar
