#include "heroes/data/SkinDataManager.h"

#include "heroes/data/RuntimeBenefitData.h"

namespace QuvData {

DESCRIBE(SkinDataManager) {}

bool SkinDataManager::IsSkinsReleased() const { NOT_BUILT(); }

bool SkinDataManager::NewSkinSystem() const { NOT_BUILT(); }

const SkinList& SkinDataManager::PlayerSkinList() const { NOT_BUILT(); }

void SkinDataManager::SetPlayerSkinData(const MapPtr& /*map*/) { NOT_BUILT(); }

void SkinDataManager::SetBattleLogSkinData(const MapPtr& /*map*/) { NOT_BUILT(); }

void SkinDataManager::SetOppoRoleVarSkinData(const MapPtr& /*map*/) { NOT_BUILT(); }

void SkinDataManager::SetOppoOrNpcSkinData(const MapPtr& /*map*/) { NOT_BUILT(); }

void SkinDataManager::ReadMailData(const MapPtr& /*map*/) { NOT_BUILT(); }

bool SkinDataManager::SyncServerSkinList(const SkinList& /*list*/) { NOT_BUILT(); }

void SkinDataManager::SyncServerSkinDataForLua(const MapPtr& /*map*/) { NOT_BUILT(); }

std::shared_ptr<ServerSkinData> SkinDataManager::DoServerBaseSkinEvent(
    const std::shared_ptr<InvBaseSkinEvent>& /*evt*/) {
  NOT_BUILT();
}

SkinDataManager::SkinPtr SkinDataManager::FindSkinDataByHero(int /*heroId*/, EConfig_Parts /*part*/,
                                                             bool /*isPlayer*/) const {
  NOT_BUILT();
}

SkinDataManager::SkinPtr SkinDataManager::FindSkinDataByBagPos(int /*cell*/,
                                                               bool /*isPlayer*/) const {
  NOT_BUILT();
}

SkinList SkinDataManager::FindSkinListByHero(int /*heroId*/, bool /*isPlayer*/) const {
  NOT_BUILT();
}

RuntimeBenefitData SkinDataManager::CalculateSkinBenefits(int /*heroId*/, bool /*isPlayer*/) const {
  NOT_BUILT();
}

SkinDataManager::SkinPtr SkinDataManager::FindSkinDataByUid(const std::string& /*guid*/) const {
  NOT_BUILT();
}

SkinDataManager::SkinPtr SkinDataManager::RemoveSkinDataByUid(const std::string& /*guid*/) {
  NOT_BUILT();
}

int SkinDataManager::EmptyPos() const { NOT_BUILT(); }

int SkinDataManager::GetLastBagPosition() const { NOT_BUILT(); }

const std::shared_ptr<SkinDataManager::ObserverList>& SkinDataManager::ObserverProxy() {
  NOT_BUILT();
}

const std::shared_ptr<LuaObserverProxy>& SkinDataManager::LuaProxy() { NOT_BUILT(); }

void SkinDataManager::DoClientNotify(const std::shared_ptr<ServerSkinData>& /*data*/,
                                     const MapPtr& /*replyMap*/) {
  NOT_BUILT();
}

void SkinDataManager::ForceDoClientNotify(int /*code*/) { NOT_BUILT(); }

void SkinDataManager::DoClientNotifyLegacy(int /*code*/) { NOT_BUILT(); }

void SkinDataManager::DoLuaNotify(const std::shared_ptr<ServerSkinData>& /*data*/,
                                  const MapPtr& /*replyMap*/) {
  NOT_BUILT();
}

void SkinDataManager::SendMoveSkinsEvent() { NOT_BUILT(); }

void SkinDataManager::SendEquipSkinEvent(const ItemPtr& /*item*/, int /*heroId*/) { NOT_BUILT(); }

void SkinDataManager::SendUnequipSkinEvent(const ItemPtr& /*item*/, int /*cell*/) { NOT_BUILT(); }

void SkinDataManager::SendDeleteSkinEvent(const ItemPtr& /*item*/) { NOT_BUILT(); }

void SkinDataManager::SendCompoundSkinEvent(const ItemPtr& /*soul*/) { NOT_BUILT(); }

bool SkinDataManager::SendEnhanceLevelSkinEvent(const ItemPtr& /*target*/,
                                                const ItemPtr& /*used*/) {
  NOT_BUILT();
}

void SkinDataManager::SendSacrificeSkinEvent(const ItemPtr& /*target*/,
                                             const std::vector<ItemPtr>& /*usedList*/) {
  NOT_BUILT();
}

void SkinDataManager::SendIntegrateSkinEvent(const ItemPtr& /*book*/, const ItemPtr& /*used*/) {
  NOT_BUILT();
}

void SkinDataManager::SendRefineSkinEvent(const ItemPtr& /*target*/, const ItemPtr& /*used*/) {
  NOT_BUILT();
}

bool SkinDataManager::SendDecomposeSkinsEvent(const std::vector<ItemPtr>& /*list*/) { NOT_BUILT(); }

std::shared_ptr<InvLuaSkinEvent> SkinDataManager::SendLuaSkinEvent(
    const std::string& /*apiName*/, const std::shared_ptr<ScriptFunction>& /*function*/,
    const std::shared_ptr<ScriptTable>& /*table*/) {
  NOT_BUILT();
}

void SkinDataManager::MoveItem(const ItemPtr& /*item*/, int /*cell*/) { NOT_BUILT(); }

void SkinDataManager::SwapItems(const ItemPtr& /*a*/, const ItemPtr& /*b*/) { NOT_BUILT(); }

void SkinDataManager::SortBagSkins() { NOT_BUILT(); }

void SkinDataManager::SendCompoundSkin(const ItemPtr& /*soul*/) { NOT_BUILT(); }

void SkinDataManager::AddClientSkin(const std::string& /*itemCode*/) { NOT_BUILT(); }

void SkinDataManager::SendEnhanceSkin(const ItemPtr& /*skin*/, const ItemPtr& /*used*/) {
  NOT_BUILT();
}

void SkinDataManager::RemoveClientSkin(int /*cell*/) { NOT_BUILT(); }

const PlayerSkinData* SkinDataManager::RuntimeSkinData(bool /*isPlayer*/) const { NOT_BUILT(); }

void SkinDataManager::SetRuntimePlayerSkinData(const MapPtr& /*map*/, bool /*isPlayer*/,
                                               bool /*inReplay*/) {
  NOT_BUILT();
}

void SkinDataManager::SetRoleVarSkinDataByKey(const MapPtr& /*map*/, const std::string& /*key*/,
                                              bool /*isPlayer*/, bool /*inReplay*/) {
  NOT_BUILT();
}

bool SkinDataManager::DoCompoundSkin(const ItemPtr& /*soul*/) { NOT_BUILT(); }

void SkinDataManager::Send(const std::shared_ptr<InvBaseSkinEvent>& /*evt*/, bool /*tellFailure*/) {
  NOT_BUILT();
}

}  // namespace QuvData
