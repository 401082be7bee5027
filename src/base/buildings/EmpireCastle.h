// Keeps the troops that other members of the alliance have sent. At home it takes them in and knows
// when the next can be asked for. In a battle it lets them out, one every half second, as soon as
// an attacker comes near. At level 0 it is a ruin.
#pragma once

#include "game/buildings/QELBuilding.h"

class Army;
class EmpireBadge;
class OperateHint;
struct ArmyData;
struct GuildCastleData;

class EmpireCastle : public QELBuilding {
 public:
  using CastleFullEventHandler = Action;
  using ArmyList = std::vector<std::shared_ptr<ArmyData>>;

  static constexpr float SEND_ARMY_INTERVAL = 0.5f;

  static inline Static<ArmyList> mMilitaryBuf;  // came while no castle stood in the scene
  CastleFullEventHandler castleFullEventHandler;

  void onWake() override;
  void Clear() override;
  void InitWithPredefinedData() override;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void Init(const std::shared_ptr<ObjectData>& data,
            const std::shared_ptr<PlayerData>& owner) override;
  void FindTarget() override;
  void StateIdle() override;
  void StateSeek() override;
  void StateDestory(int senderID) override;
  void StateReplayDestroy(QELMessage* message) override;
  void Reset() override;
  void ConfirmBuild() override;
  void CompleteUpgrade() override;
  void Select() override;
  void UnSelect() override;
  QELBuilding::OperateList OperateCodes() override;
  void onStep() override;
  void StateAttack();

  const ArmyList& militaryList() const { return mMilitaryList; }
  void militaryList(const ArmyList& troops);  // of the level editor; its map keeps them
  int housingSpace() const { return mHousingSpace; }
  int curHoursed() const { return mCurHoused; }
  bool fullHoused() const { return mCurHoused == mHousingSpace; }
  float attackRange() const { return mAttackRange; }
  MapPos birthPoint() const;
  int lastRequestTime() const;  // server time
  void lastRequestTime(int time);
  int requestInterval() const { return mRequestInterval; }  // seconds

  void GetArmy(const std::shared_ptr<ArmyData>& data);  // takes them in
  void ConsumeArmy(Army* army);                         // used up in a battle
  void ConsumeAllArmy();
  void RefillCastleArmy();  // from the player's record
  void InitCastleArmy();
  void ClearMilitary() { mMilitaryList.clear(); }  // it takes no part in this battle

  void UpdateEmpireBadge(int bannerId);
  void Join();
  void Leave();

 private:
  void InitOperateHint();
  void ShowRange(bool appears);
  void Rebuilt();
  void RefreshButtons();  // of the selected castle
  void TroopsHaveLeft();
  void SendNextTroop();
  int CalculateHoused() const;

  std::shared_ptr<GuildCastleData> mEmpireCastleData;  // the building's record
  int mHousingSpace = 0, mCurHoused = 0;
  int mRequestInterval = 0;
  float mAttackRange = 0;  // in which it notices attackers
  Ref<OperateHint> mOperateHint;
  Ref<EmpireBadge> mEmpireBadge;
  // Letting troops out: the entry whose turn it is, seconds since the last one.
  int mSendArmyIndex = 0;
  float mSendArmyTimer = 0;
  bool mSendArmy = false;
  ArmyList mMilitaryList;   // what it holds in this scene
  int battleArmySpace = 0;  // housing space that has left it in this battle
  DESCRIBED(EmpireCastle)
};
