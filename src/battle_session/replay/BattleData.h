// The record of the current battle, which everybody shares: what the server said before it, what it
// brought, its replay, and the values looked up while it runs. PlayerManager::battleData is made anew
// as game/player/Opponent.h tells; in between, whoever writes replaces only what is his.
#pragma once

#include "battle_session/replay/RecordData.h"
#include "core/json/JsonValue.h"
#include "game/player/IFindItemData.h"
#include "game/player/Resource.h"
#include "heroes/data/HeroData.h"
#include "pets/fighting/RelativeDamageData.h"

struct BattleResult;
struct RecordEvent;
struct SearchOpponentEvent_ChestAward;
struct SearchOpponentEvent_MedalAward;
struct SendGetEquipsEvent_EquipsData;
namespace QelPet {
struct PetData;
struct ReplayData;
}  // namespace QelPet
namespace QuvData {
struct IntegratedTrainingData;
struct PlayerDataExtra;
}  // namespace QuvData

// One of the two players of a recorded battle.
struct BattlePlayerInfo {
  std::string nickname;
  int exp = 0, achieve_point = 0;
  std::string name, union_id;  // of the alliance
  int flag = 0;                // its banner
  DESCRIBED(BattlePlayerInfo)
};

class BattleData {
 public:
  // What can be taken from one building, and what is left of it.
  struct RobData {
    int build_id = 0;    // unique id
    int build_type = 0;  // a QELObjectID
    Resource robRes = RESOURCE_Gold;
    int totalRob = 0, canRob = 0;
    DESCRIBED(RobData)
  };
  // What the smith did to the items of one side in a replay.
  struct BattleSmithAdapter : IFindSmithData {
    std::vector<std::shared_ptr<Inv::SmithData>> smithing_item_list;

    std::shared_ptr<Inv::SmithData> GetSmithData(const std::string& guid) const override;
    DESCRIBED(BattleSmithAdapter)
  };

  std::string BattleID;
  int LootGold = 0, LootOil = 0;  // taken by the attacker; oil is food
  // By the stars won: achievement points of the attacker and of the defender, war points.
  std::vector<int> AttackPoints, BeAttackPoints, WarPoints;
  std::shared_ptr<SearchOpponentEvent_MedalAward> ExtraAwards;
  std::shared_ptr<SearchOpponentEvent_ChestAward> ExtraChest;

  // The replay.
  int BattleTime = 0;  // steps
  std::vector<RecordData> BattleReplayData;
  std::shared_ptr<BattleResult> battleResult;
  std::vector<std::shared_ptr<RecordEvent>> battleReplayEvents;
  std::vector<HeroOrder> heroOrders;
  int RandSeed = 0;  // of the battle: the server time of its start
  int UsedRearchPos = 0;
  std::string replayVer;
  int total_battle_time = 0;  // seconds allowed
  int HeroExtraHpAttack = 0;  // that the recorded attacker's base gave to its heroes
  std::shared_ptr<SendGetEquipsEvent_EquipsData> BlessingAttData, BlessingDefData;
  std::shared_ptr<BattlePlayerInfo> attack_player, defence_player;
  std::vector<std::shared_ptr<QelPet::ReplayData>> petCmds;

  std::shared_ptr<QelPet::PetData> SelPet;                         // chosen on the screen
  std::shared_ptr<QuvData::IntegratedTrainingData> trainingQueue;  // of a player on a visit
  std::shared_ptr<QuvData::PlayerDataExtra> player_extra_attack, player_extra_defence;

  // By how much hits of one kind on another are reduced.
  int GetRelativeDamage(int atkId, int tgtId) const;
  void SetRelativeDamageData(const std::vector<std::shared_ptr<HeroData>>& heros);
  void SetRelativeDamageData(const std::vector<QelPet::RelativeDamageData>& list);
  const std::vector<QelPet::RelativeDamageData>& RelativeDamageDataList() const { return mRelLst; }

  // What was robbed.
  void AddRobData(int bid, int btp, Resource rc, int tRob, int cRob);
  RobData* FindRobData(int bid, Resource rc);
  void ClearRobData();
  std::shared_ptr<JsonList> ServerRotData() const;  // none before anything was ever robbed

  // Levels of the artifacts of the heroes, and of the skills that come with them.
  void SetRelativeArtifactSkillDatas();
  void SetReplayRelativeArtifactSkillDatas(const std::vector<std::shared_ptr<HeroData>>& attacks,
                                           const std::vector<std::shared_ptr<HeroData>>& defenses);
  int GetAttackArtifactLevel(int heroId) const;
  int GetDefenseArtifactLevel(int heroId) const;
  int GetAttackArtifactSkillLevel(int heroId) const;
  int GetDefenseArtifactSkillLevel(int heroId) const;

  // Ties the heroes of a battle log to what else its reply tells about them.
  void SetHeroRelationships(const std::vector<std::shared_ptr<HeroData>>& attacks,
                            const std::vector<std::shared_ptr<HeroData>>& defenses,
                            const std::shared_ptr<JsonMap>& reply);
  void SetExtraDataRelationships(const std::vector<std::shared_ptr<HeroData>>& attacks,
                                 const std::vector<std::shared_ptr<HeroData>>& defenses,
                                 const std::shared_ptr<JsonMap>& reply);
  void SetReplayHeroExtraDataRelationships(
      const std::vector<std::shared_ptr<HeroData>>& replayHeroes);
  const std::shared_ptr<BattleSmithAdapter>& AttackSmithAdapter();
  const std::shared_ptr<BattleSmithAdapter>& DefenseSmithAdapter();

  // The pets of both sides. Setting them also sets the side that each pet is on.
  const std::vector<std::shared_ptr<QelPet::PetData>>& BattlePets() const { return mBattlePets; }
  void BattlePets(std::vector<std::shared_ptr<QelPet::PetData>> pets);
  const std::vector<std::shared_ptr<QelPet::PetData>>& OppoPets() const { return mOppoPets; }
  void OppoPets(std::vector<std::shared_ptr<QelPet::PetData>> pets);
  std::shared_ptr<QelPet::PetData> GetBattlePetByEmbattle(int mode) const;
  std::shared_ptr<QelPet::PetData> GetSelectedBattlePet(int id) const;
  std::shared_ptr<QelPet::PetData> SetSelectedBattlePet(int id);

 private:
  std::vector<std::shared_ptr<QelPet::PetData>> mBattlePets, mOppoPets;
  std::vector<QelPet::RelativeDamageData> mRelLst;
  std::vector<HeroArtifactSkillLevel> mAtkArtSkillLeves, mDefArtSkillLeves;
  std::shared_ptr<std::vector<RobData>> mRobDatas;
  std::shared_ptr<BattleSmithAdapter> mAtkSmadapter, mDfsSmAdapter;
  DESCRIBED(BattleData)
};
