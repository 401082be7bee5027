// A championship: a bracket that the server runs round by round. The player attacks the opponent of
// each round; others ask the manager opened last by which rules. Its kinds are that of players, who
// fight for a base, and those of pets, within one server and across all.
#pragma once

#include "game/objects/QELObjectID.h"
#include "modes/championship/SeasonInfo.h"

class ZVSnsEvent;
namespace QelPet {
class SendPetChampionCmdcallsEvent;
class SendPetChampionEnterEvent;
class SendPetChampionResultEvent;
class SendPetChampionStartEvent;
struct PickupEmModePets;
struct PlayerInfo;
}  // namespace QelPet

namespace Championship {

struct ChampionBattleData;
struct ChampionBuyData;
struct ChampionshipScoreBoardData;
struct PetChampionResultData;
struct PetQualifierBattleData;
struct PetQualifierOppoData;
struct PetQualifierScoreBoardData;
struct PlayerPosition;

class ChampionshipManager {
 public:
  // Each is called once, when the server has agreed.
  using BuyDlg = Delegate<void(const std::shared_ptr<ChampionBuyData>&)>;
  using MapViewDlg = Delegate<void(const std::shared_ptr<ChampionBattleData>&)>;
  using OppoDlg = Delegate<void(const std::shared_ptr<PetQualifierOppoData>&)>;
  using ScoreDlg = Delegate<void(const std::shared_ptr<PetQualifierScoreBoardData>&)>;
  using BoardDlg = Delegate<void(const std::shared_ptr<ChampionshipScoreBoardData>&)>;
  using ResultDlg = Delegate<void(const std::shared_ptr<PetChampionResultData>&)>;
  using SnsDlg = Delegate<void(const std::shared_ptr<ZVSnsEvent>& evt)>;

  static constexpr const char* AB_Res = "championship";  // the bundle of its screens

  virtual ~ChampionshipManager() = default;

  static ChampionshipManager* Current();  // the one opened last, or none
  static void SetChampion(ChampionshipManager* inst);

  // What a kind does not have does nothing here.
  virtual void SendBuyChallengeData(const BuyDlg& /*dlg*/) {}
  virtual void LoadMapViewData(const std::string& /*tgtUid*/, const MapViewDlg& /*dlg*/) {}
  virtual void LoadQualifierOppoData(const OppoDlg& /*dlg*/) {}
  virtual void LoadBattleData(const std::shared_ptr<PlayerPosition>& /*dt*/,
                              const Action& /*begun*/, bool /*isFriend*/) {}
  virtual void LoadQualifierScoreData(const ScoreDlg& /*dlg*/) {}
  virtual void LoadChampionshipData(const BoardDlg& /*dlg*/) {}
  virtual bool IsNeedCheckArmy() const { return false; }
  virtual bool HasBattleViewUi() const { return false; }
  virtual bool IsPetBattle() const { return false; }
  virtual std::shared_ptr<QelPet::SendPetChampionStartEvent> NewStartEvent() { return nullptr; }
  virtual std::shared_ptr<QelPet::SendPetChampionEnterEvent> NewEnterEvent() { return nullptr; }
  virtual std::shared_ptr<QelPet::SendPetChampionCmdcallsEvent> NewCmdEvent() { return nullptr; }
  virtual std::shared_ptr<QelPet::SendPetChampionResultEvent> NewResultEvent() { return nullptr; }

  const std::shared_ptr<SeasonInfo>& Season() const { return mCfg; }
  const std::shared_ptr<PetQualifierBattleData>& QBattleData() const { return mQBattleData; }
  bool ConsumeArmy() const { return mCfg && mCfg->consume_army > 0; }
  bool ConsumeSupport() const { return mCfg && mCfg->consume_support > 0; }
  bool IsGiveup() const { return mIsGiveup; }
  void IsGiveup(bool isGiveup) { mIsGiveup = isGiveup; }
  int LeftTime() const { return mLTime; }  // seconds, of the last battle
  void LeftTime(int time) { mLTime = time; }

  std::shared_ptr<PlayerPosition> GetPlayerPosition(const std::string& pid) const;
  std::shared_ptr<QelPet::PlayerInfo> GetPlayerInfo(const std::string& uid) const;
  bool CanShowReplay(const std::string& myid, const std::string& replay_uid) const;
  // The season's rules about troops.
  std::shared_ptr<RuleConf> GetIncludeConf(QELObjectID aid) const;
  std::shared_ptr<RuleConf> GetIncludeConf(int iid) const;
  const SeasonInfo::RuleList& GetMustConf() const;
  std::shared_ptr<RuleConf> GetArmyConf(const std::string& ckey, int iid) const;

  // Requests of a battle between pets. None when this kind has none.
  std::shared_ptr<ZVSnsEvent> SendBattleStartEvent(
      const std::shared_ptr<QelPet::PickupEmModePets>& bDt, const SnsDlg& dlg);
  std::shared_ptr<ZVSnsEvent> SendBattleEnterEvent();
  std::shared_ptr<ZVSnsEvent> SendBattleCmdEvent(int star, int attack_pet_dead,
                                                 int defence_pet_dead);
  std::shared_ptr<ZVSnsEvent> SendChampionResult(const ResultDlg& dlg);

 protected:
  // Takes over what was bought; the callback is called in any case.
  void OnBuyChallengeReceived(const std::shared_ptr<ChampionBuyData>& dt);

  std::shared_ptr<ChampionshipScoreBoardData> mBoardData;
  std::shared_ptr<SeasonInfo> mCfg;
  std::shared_ptr<PetQualifierBattleData> mQBattleData;
  BuyDlg mBuyDlg;
  MapViewDlg mMapViewDlg;

 private:
  void OnChampionResultReceived(const std::shared_ptr<ZVSnsEvent>& evt);

  bool mIsGiveup = false;
  int mLTime = 0;
  ResultDlg mResultDlg;
  DESCRIBED(ChampionshipManager)
};

}  // namespace Championship
