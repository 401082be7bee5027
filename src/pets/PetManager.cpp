/*
 * Forms the central access point for pet state, reached through Instance. Lookups return pets,
 * souls and records; setters take raw JsonMap replies or typed records; request methods return
 * void and mostly take a delegate, so a caller learns of the outcome through that delegate and not
 * from the call itself. Many methods take an isPlayer flag, and its place in the argument list
 * varies.
 */
#include "pets/PetManager.h"

namespace QelPet {

// Unknow comes before None here, so None is not the first entry as it is in the pet enums.
DESCRIBE_ENUM(EBattleSk) { MEMBERS(Unknow, None, Dungeon, Pvp, Champion, CrossChampion, Raid); }

DESCRIBE_ENUM(PetManager_TutSk) {
  MEMBERS(None, Entrance, Pick, MoveControl, BattleSkill, CompoundPet, All);
}

// Pairs two counts, and the lookups further down search by either of them.
DESCRIBE(PetManager::MainSkillConf) { FIELDS(moqi_num, skill_num); }

DESCRIBE(PetManager) {}

// Returns a raw pointer, which gives the caller no ownership of the manager.
PetManager* PetManager::Instance() { NOT_BUILT(); }

void PetManager::Init() { NOT_BUILT(); }

bool PetManager::IsRelease() { NOT_BUILT(); }

std::shared_ptr<PlayerPetData> PetManager::GetPlayerPetData() { NOT_BUILT(); }

std::shared_ptr<PlayerPetData> PetManager::RuntimePlayerPetData(bool /*isPlayer*/) { NOT_BUILT(); }

// Has the same parameter and return type as RuntimePlayerPetData, so the compiler will not notice
// one called in place of the other.
std::shared_ptr<PlayerPetData> PetManager::GetRuntimePetData(bool /*isPlayer*/) { NOT_BUILT(); }

bool PetManager::IsReplayScene() const { NOT_BUILT(); }

void PetManager::ClearBattleRoleVarPetData() { NOT_BUILT(); }

// Returns a pointer, so null is possible by type and must be checked. PlayerBattlePetItems returns
// a reference and needs no such check.
const PetManager::Pets* PetManager::PlayerPetItems() { NOT_BUILT(); }

const std::vector<std::shared_ptr<PetSoul>>* PetManager::PlayerPetSouls() { NOT_BUILT(); }

PetManager::Pet PetManager::GetPetItem(const std::string& /*petId*/, bool /*isPlayer*/) {
  NOT_BUILT();
}

std::shared_ptr<PetSoul> PetManager::GetSoulByCode(const std::string& /*itemCode*/,
                                                   bool /*isPlayer*/) {
  NOT_BUILT();
}

// The vector is a separate copy, so adding or removing entries does not change its source, but its
// elements are shared pointers to soul objects.
std::vector<std::shared_ptr<PetSoul>> PetManager::GetSoulsBySk(int /*soulKind*/) { NOT_BUILT(); }

std::vector<std::shared_ptr<PetSoul>> PetManager::GetMoshenSouls() { NOT_BUILT(); }

std::shared_ptr<PetSoul> PetManager::GetMannaSoul() { NOT_BUILT(); }

std::vector<std::shared_ptr<PetSoul>> PetManager::GetSoulsByFillType(int /*fillType*/) {
  NOT_BUILT();
}

// The flag comes before the id here. bool and int convert silently, so GetPetItemByHero(7, true)
// compiles and asks for hero 1 with isPlayer true.
PetManager::Pet PetManager::GetPetItemByHero(bool /*isPlayer*/, int /*heroId*/) { NOT_BUILT(); }

std::shared_ptr<EquipPet> PetManager::GetEquipPetByHero(int /*heroId*/) { NOT_BUILT(); }

std::shared_ptr<EquipPet> PetManager::GetEquipPetByPet(const std::string& /*petId*/) {
  NOT_BUILT();
}

std::shared_ptr<DefensePet> PetManager::GetDefensePetByPet(const std::string& /*petId*/,
                                                           bool /*isPlayer*/) {
  NOT_BUILT();
}

// The id comes before the flag, the reverse of GetPetItemByHero, so check the order when copying a
// call from one to the other.
std::shared_ptr<DefensePet> PetManager::GetDefensePetByBuildId(int /*buildId*/, bool /*isPlayer*/) {
  NOT_BUILT();
}

std::shared_ptr<Inv::Item> PetManager::FindItemByGuid(const std::string& /*text*/) { NOT_BUILT(); }

// Returns a reference to the collection; copy it if it must survive later changes to the pets.
const PetManager::Pets& PetManager::PlayerBattlePetItems() { NOT_BUILT(); }

PetManager::Pet PetManager::GetBattlePet(const std::string& /*petId*/) { NOT_BUILT(); }

const PetManager::Pets& PetManager::LegacyItems() { NOT_BUILT(); }

int PetManager::MoshenNum() { NOT_BUILT(); }

int PetManager::MoqiNum() { NOT_BUILT(); }

bool PetManager::HasMoshen() const { NOT_BUILT(); }

PetManager::Pet PetManager::NewPetItem(const std::string& /*petId*/) { NOT_BUILT(); }

// Overload for callers that already hold the configuration row; the other takes an id.
PetManager::Pet PetManager::NewPetItem(const PetItemConf& /*row*/) { NOT_BUILT(); }

std::shared_ptr<Inv::Item> PetManager::NewSampleItem(const std::string& /*itemCode*/) {
  NOT_BUILT();
}

// The delegate receives the owned count before the required count. Both are int, so a handler with
// them reversed still compiles.
bool PetManager::IsRequiredItemEnough(
    const Items& /*lst*/,
    const Delegate<void(const std::shared_ptr<Inv::Item>&, int owned, int required)>& /*dlg*/) {
  NOT_BUILT();
}

// Resource counterpart of the item check, with the same order of owned and required counts.
bool PetManager::IsRequiredResEnough(
    const std::vector<std::shared_ptr<Inv::ResItem>>& /*lst*/,
    const Delegate<void(const std::shared_ptr<Inv::ResItem>&, int owned, int required)>& /*dlg*/) {
  NOT_BUILT();
}

// The reference is mutable, so a caller can change the stored numbers without going through
// SetTutVal.
std::vector<int>& PetManager::TutVals() { NOT_BUILT(); }

int PetManager::GetTutVal(TutSk /*step*/) { NOT_BUILT(); }

// step is a scoped enum and value an int, so reversed arguments are rejected at compile time.
void PetManager::SetTutVal(TutSk /*step*/, int /*value*/) { NOT_BUILT(); }

void PetManager::SetNormalRoleVarPetData(const JsonMap& /*reply*/, bool /*isPlayer*/) {
  NOT_BUILT();
}

// Takes no side flag, unlike SetNormalRoleVarPetData, which leaves the side to its caller.
void PetManager::SetOppoRoleVarPetData(const JsonMap& /*reply*/) { NOT_BUILT(); }

void PetManager::SetBattleLogPetData(const JsonMap& /*log*/) { NOT_BUILT(); }

// The key is an argument, so one reply holding several entries can be addressed by name.
void PetManager::SetRoleVarPetDataByKey(const JsonMap& /*reply*/, const std::string& /*key*/,
                                        bool /*isPlayer*/) {
  NOT_BUILT();
}

void PetManager::SetRuntimePlayerPetData(const JsonMap& /*pets*/, bool /*isPlayer*/) {
  NOT_BUILT();
}

void PetManager::SetSingleDungeonData(const JsonMap& /*dungeon*/) { NOT_BUILT(); }

// Returns a Pet as well as taking one; continue with the result instead of assuming it is the
// object passed in.
PetManager::Pet PetManager::SetPetItem(const Pet& /*pet*/) { NOT_BUILT(); }

std::shared_ptr<PetSoul> PetManager::SetSoul(const std::shared_ptr<PetSoul>& /*soul*/) {
  NOT_BUILT();
}

void PetManager::AddItemsToBag(const Items& /*items*/) { NOT_BUILT(); }

// Taking the base by reference lets both derived buy replies bind here without being sliced.
void PetManager::AddChallengeItemsToBag(const PetChallengeData& /*reply*/) { NOT_BUILT(); }

// Accepts the common reply of the growth events, so one method can serve all seven.
void PetManager::SaveServerPetItems(const PetCultivateData& /*reply*/) { NOT_BUILT(); }

// The collection is const, so the call cannot add or remove pets through this parameter.
void PetManager::SetPetRuntimePosition(const Pets& /*pets*/, const Pet& /*pet*/) { NOT_BUILT(); }

int PetManager::GetPetItemByPosition(const Pets& /*pets*/) const { NOT_BUILT(); }

void PetManager::EnterRaid() { NOT_BUILT(); }

int PetManager::GetMaxPets(EBattleSk /*kind*/) { NOT_BUILT(); }

// This and the next two limits take no argument, while GetMaxPets selects by battle kind.
int PetManager::PetPvpMax() { NOT_BUILT(); }

int PetManager::PetChampionMax() { NOT_BUILT(); }

int PetManager::PetCrossChampionMax() { NOT_BUILT(); }

PetManager::BattlePetList PetManager::BattlePets() { NOT_BUILT(); }

PetManager::BattlePetList PetManager::RaidBattlePets() { NOT_BUILT(); }

PetManager::BattlePetList PetManager::TutorialPets() { NOT_BUILT(); }

int PetManager::Star() const { NOT_BUILT(); }

int PetManager::AttackDeadNum() const { NOT_BUILT(); }

int PetManager::DefenseDeadNum() const { NOT_BUILT(); }

// Counts over the list the caller supplies, unlike AttackDeadNum and DefenseDeadNum, which take no
// input.
int PetManager::GetDeadPetNum(const std::vector<Ref<UIQelPet>>& /*pets*/) { NOT_BUILT(); }

void PetManager::SendBattleCmds() { NOT_BUILT(); }

// Both the vector pointer and its elements can be null by type, so there are two levels to check.
const std::vector<std::shared_ptr<PetManager::MainSkillConf>>* PetManager::EquipSkillConf() {
  NOT_BUILT();
}

std::shared_ptr<PetManager::MainSkillConf> PetManager::GetMainSkillConfBySkillNum(int /*n*/) {
  NOT_BUILT();
}

// Same signature shape as the lookup by skill number, so passing the wrong kind of count compiles
// without complaint.
std::shared_ptr<PetManager::MainSkillConf> PetManager::GetMainSkillConfByMoqiNum(int /*m*/) {
  NOT_BUILT();
}

int PetManager::MaxMainPetSkills() { NOT_BUILT(); }

// Crosses from the inventory side to the battle side: a Pet goes in and a PetData comes out.
std::shared_ptr<PetData> PetManager::NewDefensePet(const Pet& /*pet*/, bool /*isPlayer*/) {
  NOT_BUILT();
}

float PetManager::PetPatrolRange() { NOT_BUILT(); }

void PetManager::SetDefensePet(const Pet& /*pet*/, int /*buildId*/,
                               const Delegate<void(const Pet&)>& /*callback*/) {
  NOT_BUILT();
}

// The delegate receives the building id, whereas SetDefensePet hands back the pet and
// CancelDefensePet a DefensePet reply. Handlers are not interchangeable among the three.
void PetManager::SendClearDefensePetCd(int /*buildId*/,
                                       const Delegate<void(int buildId)>& /*callback*/) {
  NOT_BUILT();
}

void PetManager::CancelDefensePet(int /*buildId*/, const ReplyDlg<DefensePet>& /*callback*/) {
  NOT_BUILT();
}

void PetManager::SendEquipHeroPet(const std::string& /*petId*/, int /*heroId*/,
                                  const RequestDlg& /*callback*/) {
  NOT_BUILT();
}

// binds carries the whole list and changed a single entry, so the caller has to supply both.
void PetManager::SendEquipSkill(const std::vector<std::shared_ptr<EquipPet>>& /*binds*/,
                                const std::shared_ptr<EquipPet>& /*changed*/,
                                const ReplyDlg<EquipHeroPetEvent_ServerData>& /*callback*/) {
  NOT_BUILT();
}

void PetManager::SetPetTowerdata(const std::shared_ptr<ObjectData>& /*record*/) { NOT_BUILT(); }

int PetManager::MaxDefensePetNum() { NOT_BUILT(); }

int PetManager::InDefensePetNum() { NOT_BUILT(); }

// Both arguments are int and would compile if swapped; the building id comes first, as in
// PetRequiredDesc.
bool PetManager::HasPetRequired(int /*buildingObjectId*/, int /*level*/) { NOT_BUILT(); }

std::string PetManager::PetRequiredDesc(int /*buildingObjectId*/, int /*level*/) { NOT_BUILT(); }

// Uses the general RequestDlg, as do the star, level, magic and Moshe level requests that follow.
void PetManager::SendPetCompound(const std::string& /*petId*/, const Items& /*items*/,
                                 const RequestDlg& /*callback*/) {
  NOT_BUILT();
}

void PetManager::SendPetUpStar(const std::string& /*petId*/, const Items& /*items*/,
                               const RequestDlg& /*callback*/) {
  NOT_BUILT();
}

// exp is supplied separately from the items, matching the extra argument of
// SendPetUpLevelEvent::SetData.
void PetManager::SendPetUpLevel(const std::string& /*petId*/, const Items& /*items*/, int /*exp*/,
                                const RequestDlg& /*callback*/) {
  NOT_BUILT();
}

// The two leading ids are both strings, so a swap would go unnoticed by the compiler.
void PetManager::SendPetUpMagic(const std::string& /*petId*/, const std::string& /*magicId*/,
                                const Items& /*items*/, const RequestDlg& /*callback*/) {
  NOT_BUILT();
}

void PetManager::SendPetUpMosheLevel(const std::string& /*petId*/, const Items& /*items*/,
                                     const RequestDlg& /*callback*/) {
  NOT_BUILT();
}

// The delegate is typed with PetCultivateData, unlike the requests above.
void PetManager::SendEvolutionPet(const std::string& /*petId*/,
                                  const ReplyDlg<PetCultivateData>& /*callback*/) {
  NOT_BUILT();
}

// Takes the pet itself, in line with UpgradeMoshenStarEvent::SetData, which takes a PetItem.
void PetManager::SendUpgradeMoshenStar(const Pet& /*pet*/,
                                       const ReplyDlg<PetCultivateData>& /*callback*/) {
  NOT_BUILT();
}

void PetManager::SendBuyPetShopItem(const std::string& /*itemCode*/,
                                    const RequestDlg& /*callback*/) {
  NOT_BUILT();
}

int PetManager::SingleRainNum() const { NOT_BUILT(); }

// The result can be empty by type, so check it before reading the star or entry count.
std::shared_ptr<SinglePetDungeonData> PetManager::GetSingleData(
    const std::string& /*challengeId*/) const {
  NOT_BUILT();
}

bool PetManager::CheckChallengeClear(const std::string& /*challengeId*/) const { NOT_BUILT(); }

// Needs the configuration row, while CheckChallengeClear works from an id alone.
bool PetManager::CheckChallengeLocked(const Conf::PetDungeonConf& /*row*/) const { NOT_BUILT(); }

std::shared_ptr<PetSingleMapOpenStatus> PetManager::ParallelSpaceData() const { NOT_BUILT(); }

// The QelPet qualifier is required: inside this class, SetSingleDungeonData names the member
// function above and hides the struct.
void PetManager::SetPetDungeonDatas(const QelPet::SetSingleDungeonData& /*result*/) { NOT_BUILT(); }

void PetManager::LoadSingleDungeonData(const Action& /*callback*/) { NOT_BUILT(); }

// The delegate is typed on the reply base, so handlers see PetChallengeData and need a cast to use
// a derived type.
void PetManager::SetChallengeData(const std::string& /*challengeId*/, int /*star*/,
                                  const ReplyDlg<PetChallengeData>& /*callback*/) {
  NOT_BUILT();
}

void PetManager::SendBuyRaidDungeonEvent(const std::string& /*challengeId*/,
                                         const RequestDlg& /*callback*/) {
  NOT_BUILT();
}

void PetManager::SendBuyEnergyDungeonEvent(const RequestDlg& /*callback*/) { NOT_BUILT(); }

void PetManager::SendGetParallelSpaceData(const ReplyDlg<PetSingleMapOpenStatus>& /*callback*/) {
  NOT_BUILT();
}

// Shares its reply type with SendGetParallelSpaceData, so one handler can serve the query and the
// unlock.
void PetManager::SendUnlockParallelSpaceData(const ReplyDlg<PetSingleMapOpenStatus>& /*callback*/) {
  NOT_BUILT();
}

void PetManager::LoadPandoraStatus(const RequestDlg& /*callback*/) { NOT_BUILT(); }

// The four draw requests from here share DrawDlg, so a single handler can serve them; the lottery
// one also needs an index.
void PetManager::SendBuySinglePandora(const DrawDlg& /*callback*/) { NOT_BUILT(); }

void PetManager::SendBuyTenPandora(const DrawDlg& /*callback*/) { NOT_BUILT(); }

void PetManager::SendBuyFreePandora(const DrawDlg& /*callback*/) { NOT_BUILT(); }

void PetManager::SendBuyResLotteryPandora(int /*index*/, const DrawDlg& /*callback*/) {
  NOT_BUILT();
}

// Uses a shop reply instead of DrawDlg, so a draw handler does not fit here.
void PetManager::SendBuyExtraKeyPandora(
    const ReplyDlg<Conf::NewshopBuyItem_ServerNewShopData>& /*callback*/) {
  NOT_BUILT();
}

void PetManager::SyncPandoraData(const PandoraBuySingleEvent_ServerData& /*reply*/) { NOT_BUILT(); }

void PetManager::SetPlayerPetPvpData(const std::shared_ptr<PlayerPetPvpData>& /*side*/,
                                     bool /*isPlayer*/) {
  NOT_BUILT();
}

void PetManager::SendGetPetPvpStatus(const ReplyDlg<PetPvpStatusData>& /*callback*/) {
  NOT_BUILT();
}

// The star count is supplied by the caller, as it is in SetChallengeData.
void PetManager::SetPvpBattleResult(
    int /*star*/, const ReplyDlg<SendPetPvpResultEvent_ServerData>& /*callback*/) {
  NOT_BUILT();
}

void PetManager::SendPvpQueryResult(const ReplyDlg<SendQueryResultEvent_ServerData>& /*callback*/) {
  NOT_BUILT();
}

void PetManager::SendBuyPvpEnergy(const ReplyDlg<SendBuyPvpEnergyEvent_ServerData>& /*callback*/) {
  NOT_BUILT();
}

void PetManager::SendClearPvpCd(const ReplyDlg<SendClearPvpCdEvent_ServerData>& /*callback*/) {
  NOT_BUILT();
}

// The status, ready, enter and end requests share RaidDlg, so one handler type covers those
// stages.
void PetManager::SendGetPetRaidStatusEvent(const RaidDlg& /*callback*/) { NOT_BUILT(); }

void PetManager::SendPetRaidReadyEvent(const RaidDlg& /*callback*/) { NOT_BUILT(); }

void PetManager::SendPetRaidEnterEvent(const RaidDlg& /*callback*/) { NOT_BUILT(); }

// Has no delegate and returns nothing, so the caller gets no completion signal from this call.
void PetManager::SendPetRaidCmdCallsEvent() { NOT_BUILT(); }

void PetManager::SendPetRaidEndEvent(const RaidDlg& /*callback*/) { NOT_BUILT(); }

void PetManager::SendPetRaidGetUnionLeaderboardEvent(
    const ReplyDlg<ServerPetRaidLeaderboardData>& /*callback*/) {
  NOT_BUILT();
}

// The item is passed as a shared pointer, so the request and the bag can refer to the same object.
void PetManager::SendUsePetRaidGiftEvent(const std::shared_ptr<Inv::Item>& /*item*/,
                                         const ReplyDlg<ServerPetRaidGiftData>& /*callback*/) {
  NOT_BUILT();
}

int PetManager::CmdCallsTime() const { NOT_BUILT(); }

// Takes a float and returns a float, so a caller storing hit points as int has to decide how to
// round the result.
float PetManager::CalculateBossHpStepVal(float /*fraction*/) const { NOT_BUILT(); }

}  // namespace QelPet
