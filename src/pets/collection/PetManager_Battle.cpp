// Kinds of pet battles, the line-ups that go into them, and what pets add to other battles.
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "config/core/GameplayConfManager.h"
#include "config/core/Rows.h"
#include "config/pets/PetConf.h"
#include "config/pets/PetConfManager.h"
#include "core/json/JsonDataReflector.h"
#include "game/scenes/QELCamera.h"
#include "modes/championship/ChampionshipManager.h"
#include "pets/collection/MaxPetsConf.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerPetData.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"

namespace QelPet {

// The member pointer chooses which size to read, so the three limits share one look-up. Without a
// MaxPetsConf the size is 0.
static int lineUpSize(int MaxPetsConf::*kind) {
  const auto sizes = Conf::GameplayConfManager::Instance()->GetConfig<MaxPetsConf>();
  return sizes ? (*sizes).*kind : 0;
}

void PetManager::EnterRaid() {
  mIsRaidGiveup = false;
  mBattleSk = EBattleSk::Raid;
}

// The raid size is fixed in code, while the other three come from the config. A new kind of battle
// needs its own case here, or it gets 0.
int PetManager::GetMaxPets(EBattleSk kind) {
  switch (kind) {
    case EBattleSk::Pvp:
      return PetPvpMax();
    case EBattleSk::Champion:
      return PetChampionMax();
    case EBattleSk::CrossChampion:
      return PetCrossChampionMax();
    case EBattleSk::Raid:
      return 3;
    default:
      return 0;
  }
}

int PetManager::PetPvpMax() { return lineUpSize(&MaxPetsConf::MaxPvpPets); }

int PetManager::PetChampionMax() { return lineUpSize(&MaxPetsConf::MaxChampionPets); }

int PetManager::PetCrossChampionMax() { return lineUpSize(&MaxPetsConf::MaxCrossChampionPets); }

// Takes only pets that have a place in the line-up and wraps each in a new PetData, so the list
// itself can be changed without touching the owned pets.
PetManager::BattlePetList PetManager::BattlePets() {
  BattlePetList lineUp;
  for (const Pet& pet : PlayerBattlePetItems()) {
    if (pet->EmMode() == PetItem::EmbattleMode::None) continue;
    lineUp.push_back(std::make_shared<PetData>(pet));
    lineUp.back()->eMode = pet->EmMode();
  }
  // Puts the pets in order of their places; being stable, it keeps the list order for pets with
  // equal places.
  std::ranges::stable_sort(lineUp, {}, [](const auto& pet) { return pet->eMode; });
  return lineUp;
}

// The chosen line-up comes first and the remaining pets follow in random order. With 2 chosen and
// 3 in reserve, the reserve gets places 3, 4 and 5.
PetManager::BattlePetList PetManager::RaidBattlePets() {
  BattlePetList lineUp = BattlePets();
  Pets reserve;
  std::ranges::copy_if(PlayerBattlePetItems(), std::back_inserter(reserve),
                       [](const Pet& pet) { return pet->EmMode() == PetItem::EmbattleMode::None; });
  // Counts on the chosen pets filling places from 1 without gaps, so that the next number is free.
  int place = static_cast<int>(lineUp.size()) + 1;
  // Each drawn pet leaves the reserve, so no pet comes twice and the loop ends.
  while (!reserve.empty()) {
    const auto drawn = reserve.begin() + Random::below(0, static_cast<int>(reserve.size()));
    lineUp.push_back(std::make_shared<PetData>(*drawn));
    lineUp.back()->eMode = PetItem::EmbattleMode(place++);
    reserve.erase(drawn);
  }
  return lineUp;
}

// Builds its single pet from the table and not from the player's list, so the tutorial works
// whatever he owns. Without a table row the pet has an empty pet_id.
PetManager::BattlePetList PetManager::TutorialPets() {
  constexpr int kind = 4001;
  const auto item = std::make_shared<PetItem>();
  const auto row = Conf::PetConfManager::Instance()->GetConf(kind, false);
  item->pet_id = row ? row->pet_id : "";
  item->pet_level = 1;
  item->EmMode(PetItem::EmbattleMode::Main);
  const auto pet = std::make_shared<PetData>(item, kind);
  pet->level = 1;
  pet->eMode = item->EmMode();
  return {pet};
}

// Like the two counts of dead pets below, this is 0 when no HighLimitSceneManger scene is active,
// so ask before leaving the battle.
int PetManager::Star() const {
  const auto battle = QELCamera::ActiveScene<HighLimitSceneManger>();
  return battle ? battle->star() : 0;
}

int PetManager::AttackDeadNum() const {
  const auto battle = QELCamera::ActiveScene<HighLimitSceneManger>();
  return battle ? GetDeadPetNum(battle->GetBattlePets(true)) : 0;
}

int PetManager::DefenseDeadNum() const {
  const auto battle = QELCamera::ActiveScene<HighLimitSceneManger>();
  return battle ? GetDeadPetNum(battle->GetBattlePets(false)) : 0;
}

// Null references and dummies don't count. Both destroyed states do, so the number is right in a
// replay as well as in a live battle.
int PetManager::GetDeadPetNum(const std::vector<Ref<UIQelPet>>& pets) {
  return static_cast<int>(std::ranges::count_if(pets, [](const Ref<UIQelPet>& pet) {
    return pet && !pet->Data()->IsDummy() &&
           (pet->State() == STATE_Destroy || pet->State() == STATE_ReplayDestroy);
  }));
}

void PetManager::SendBattleCmds() {
  auto* const champion = Championship::ChampionshipManager::Current();
  // It stays current after the championship; duels are none of its battles.
  const bool championship =
      mBattleSk == EBattleSk::Champion || mBattleSk == EBattleSk::CrossChampion;
  if (champion && championship)
    champion->SendBattleCmdEvent(Star(), AttackDeadNum(), DefenseDeadNum());
}

// Decodes the cell once and keeps the rows for later calls. If the text is no list, nothing is
// kept and the next call tries again.
const std::vector<std::shared_ptr<PetManager::MainSkillConf>>* PetManager::EquipSkillConf() {
  if (mEquipSkillConf) return mEquipSkillConf.get();
  const std::string cell = Conf::GameplayConfManager::Instance()->GetFieldVal(cMainSkillKey);
  using Rows = std::vector<std::shared_ptr<MainSkillConf>>;
  if (cell.empty()) {
    mEquipSkillConf = std::make_shared<Rows>();
  } else if (const JsonValue table = VqJson::RuntimeJSON::jsonDecode(cell); table.list()) {
    mEquipSkillConf = std::make_shared<Rows>(
        VqJson::JsonDataReflector::Instance()->getCustomGenericObjectFromArray<Rows>(table));
  }
  return mEquipSkillConf.get();
}

std::shared_ptr<PetManager::MainSkillConf> PetManager::GetMainSkillConfBySkillNum(int n) {
  const auto* const rows = EquipSkillConf();
  return rows ? Conf::FirstRow(*rows, &MainSkillConf::skill_num, n) : nullptr;
}

// Finds the open row with the most skills, whatever the order of the table. With rows (0, 1), (2,
// 2) and (5, 3) as moqi_num and skill_num, m = 3 gives (2, 2). Null if no row is open.
std::shared_ptr<PetManager::MainSkillConf> PetManager::GetMainSkillConfByMoqiNum(int m) {
  std::shared_ptr<MainSkillConf> best;
  const auto* const rows = EquipSkillConf();
  if (!rows) return best;
  for (const std::shared_ptr<MainSkillConf>& row : *rows) {
    if (row->moqi_num <= m && (!best || row->skill_num > best->skill_num)) best = row;
  }
  return best;
}

// One skill is allowed even when the table is missing or no row is open.
int PetManager::MaxMainPetSkills() {
  const auto row = GetMainSkillConfByMoqiNum(MoqiNum());
  return row ? row->skill_num : 1;
}

// The record from GetDefensePetByPet() serves only as proof that the pet is on guard; the fighter
// is built from the pet itself.
std::shared_ptr<PetData> PetManager::NewDefensePet(const Pet& pet, bool isPlayer) {
  if (!pet || !GetDefensePetByPet(pet->pet_id, isPlayer)) return nullptr;
  const auto guard = std::make_shared<PetData>(pet);
  guard->Role(PetData::PetRoleSk::Defense);
  guard->friend_ = isPlayer;
  guard->IsFollow(false);
  return guard;
}

// The config holds hundredths: 250 becomes 2.5. It is read once, so later changes to the config
// are not noticed.
float PetManager::PetPatrolRange() {
  if (mPetPatrolRange < -1) {
    auto* const settings = Conf::GameplayConfManager::Instance();
    mPetPatrolRange = float(settings->GetConfField("DefensePetPatrolRange")) / 100.0f;
  }
  return mPetPatrolRange;
}

}  // namespace QelPet
