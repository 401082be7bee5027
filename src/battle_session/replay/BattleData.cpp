#include "battle_session/replay/BattleData.h"
#include "config/pets/PetMoshenConf.h"
#include "pets/PetItem.h"

DESCRIBE(BattlePlayerInfo) { FIELDS(nickname, exp, achieve_point, name, union_id, flag); }

DESCRIBE(BattleData) {
  FIELDS(BattleID, LootGold, LootOil, AttackPoints, BeAttackPoints, WarPoints, ExtraAwards,
         ExtraChest, BattleTime, BattleReplayData, battleResult, battleReplayEvents, RandSeed,
         UsedRearchPos, replayVer, total_battle_time, BlessingAttData, BlessingDefData,
         attack_player, defence_player, petCmds, SelPet, trainingQueue, player_extra_attack,
         player_extra_defence);
}

int BattleData::GetRelativeDamage(int atkId, int tgtId) const {
  for (const QelPet::RelativeDamageData& pair : mRelLst) {
    if (pair.relativeAttack == atkId && pair.relativeTarget == tgtId) return pair.damageReduce;
  }
  return 0;
}

// Pets of the highest rank protect their hero's side.
void BattleData::SetRelativeDamageData(const std::vector<std::shared_ptr<HeroData>>& heros) {
  if (heros.empty()) return;
  mRelLst.clear();
  for (const auto& hero : heros) {
    const auto pet = hero->PItem();
    const auto row = pet && pet->IsMoshen() ? pet->MoshenUpCnf() : nullptr;
    if (!row) continue;
    for (const auto& pair : row->RelativeDamageDataList()) mRelLst.push_back(*pair);
  }
}

void BattleData::SetRelativeDamageData(const std::vector<QelPet::RelativeDamageData>& list) {
  mRelLst = list;
}

void BattleData::AddRobData(int /*bid*/, int /*btp*/, Resource /*rc*/, int /*tRob*/, int /*cRob*/) {
  NOT_BUILT();
}

BattleData::RobData* BattleData::FindRobData(int /*bid*/, Resource /*rc*/) { NOT_BUILT(); }

void BattleData::ClearRobData() { NOT_BUILT(); }

std::shared_ptr<JsonList> BattleData::ServerRotData() const { NOT_BUILT(); }

void BattleData::SetRelativeArtifactSkillDatas() { NOT_BUILT(); }

void BattleData::SetReplayRelativeArtifactSkillDatas(
    const std::vector<std::shared_ptr<HeroData>>& /*attacks*/,
    const std::vector<std::shared_ptr<HeroData>>& /*defenses*/) {
  NOT_BUILT();
}

int BattleData::GetAttackArtifactLevel(int /*heroId*/) const { NOT_BUILT(); }

int BattleData::GetDefenseArtifactLevel(int /*heroId*/) const { NOT_BUILT(); }

int BattleData::GetAttackArtifactSkillLevel(int /*heroId*/) const { NOT_BUILT(); }

int BattleData::GetDefenseArtifactSkillLevel(int /*heroId*/) const { NOT_BUILT(); }

void BattleData::SetHeroRelationships(const std::vector<std::shared_ptr<HeroData>>& /*attacks*/,
                                      const std::vector<std::shared_ptr<HeroData>>& /*defenses*/,
                                      const std::shared_ptr<JsonMap>& /*reply*/) {
  NOT_BUILT();
}

void BattleData::SetExtraDataRelationships(
    const std::vector<std::shared_ptr<HeroData>>& /*attacks*/,
    const std::vector<std::shared_ptr<HeroData>>& /*defenses*/,
    const std::shared_ptr<JsonMap>& /*reply*/) {
  NOT_BUILT();
}

void BattleData::SetReplayHeroExtraDataRelationships(
    const std::vector<std::shared_ptr<HeroData>>& /*replayHeroes*/) {
  NOT_BUILT();
}

const std::shared_ptr<BattleData::BattleSmithAdapter>& BattleData::AttackSmithAdapter() {
  NOT_BUILT();
}

const std::shared_ptr<BattleData::BattleSmithAdapter>& BattleData::DefenseSmithAdapter() {
  NOT_BUILT();
}

void BattleData::BattlePets(std::vector<std::shared_ptr<QelPet::PetData>> /*pets*/) { NOT_BUILT(); }

void BattleData::OppoPets(std::vector<std::shared_ptr<QelPet::PetData>> /*pets*/) { NOT_BUILT(); }

std::shared_ptr<QelPet::PetData> BattleData::GetBattlePetByEmbattle(int /*mode*/) const {
  NOT_BUILT();
}

std::shared_ptr<QelPet::PetData> BattleData::GetSelectedBattlePet(int /*id*/) const { NOT_BUILT(); }

std::shared_ptr<QelPet::PetData> BattleData::SetSelectedBattlePet(int /*id*/) { NOT_BUILT(); }

DESCRIBE(BattleData::RobData) { FIELDS(build_id, build_type, robRes, totalRob, canRob); }

DESCRIBE(BattleData::BattleSmithAdapter, IFindSmithData) { FIELDS(smithing_item_list); }

std::shared_ptr<Inv::SmithData> BattleData::BattleSmithAdapter::GetSmithData(
    const std::string& /*guid*/) const {
  NOT_BUILT();
}
