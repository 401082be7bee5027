// What the HUD offers for a building, and the defence item that is mounted on it.
#include "alliance/guild/GuildInfoData.h"
#include "alliance/guild/QelJoinUnionManager.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/ZVGlobalDataManager.h"
#include "base/walls_and_items/ApplyDefenseItemEvent.h"
#include "base/walls_and_items/DefenseItemManager.h"
#include "base/walls_and_items/DefenseProductiveData.h"
#include "base/walls_and_items/EquipDefenseItem.h"
#include "battle/effects/EffectManager.h"
#include "battle/units/AttackComponent.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/DefenseItemBombConf.h"
#include "config/buildings/TownLimitedConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/shop/NewShopConfManager.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/buildings/OperateType.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/MessageRouter.h"
#include "game/player/PlayerData.h"
#include "game/scenes/FriendSceneManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "pets/collection/PetManager.h"
#include "scripting/QelCsProxy.h"
#include "ui/controls/GoLaterHideHelper.h"
#include "ui/dialogs/DialogUI.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

namespace {

// Gives null when either node is missing, so a caller must test the result. The copy's offset,
// turn and scale are reset, so it sits exactly on its holder whatever values the original carries.
Node* copyBelow(const Node* original, Node* holder) {
  if (!original || !holder) return nullptr;
  Node* made = Node::instantiate(original, holder);
  made->localPosition({});
  made->localRotation({});
  made->localScale(Vec3::one());
  return made;
}

}  // namespace

Ref<BuildSceneManager> QELBuilding::BuildMgr() const {
  return QELCamera::ActiveScene<BuildSceneManager>();
}

// Hands out the building's own list, not a copy: whoever changes it changes what the building
// offers. It stays null until InitCodes has made it.
QELBuilding::OperateList QELBuilding::OperateCodes() { return mOps; }

void QELBuilding::InitCodes() {
  if (!mOps) mOps = std::make_shared<std::vector<BuildingOperate_OperateType>>();
}

void QELBuilding::ClearCodes() {
  if (mOps) mOps->clear();
}

// Starts the list over, so it has to run before InitUpgradeCode and InitPetDefensePost, whose
// codes it would wipe out. The vector is emptied in place, and holders of the list see the new
// content.
void QELBuilding::InitBaseCode() {
  InitCodes();
  ClearCodes();
  AddOperateCode(OPERATE_Info);
  // The script hook comes after Info is entered, so a script that calls AddLuaOperateCode or
  // RemoveLuaOperateCode finds a list to work on.
  QuvLua::QelCsProxy::Instance()->OnInitBaseCode(this);
}

// Keeps the order of adding and drops a code that is already there. Without a list the code is
// lost silently, hence InitCodes first.
void QELBuilding::AddOperateCode(BuildingOperate_OperateType code) {
  if (mOps && std::find(mOps->begin(), mOps->end(), code) == mOps->end()) mOps->push_back(code);
}

QELBuilding::OperateList QELBuilding::ClearOperateCodeEx(BuildingOperate_OperateType code) {
  if (mOps) std::erase(*mOps, code);
  return mOps;
}

void QELBuilding::AddLuaOperateCode(BuildingOperate_OperateType code) { AddOperateCode(code); }

void QELBuilding::RemoveLuaOperateCode(BuildingOperate_OperateType code) {
  ClearOperateCodeEx(code);
}

// Works on a bit mask, not on mOps: codes 7 without bit 2 gives 5, and a bit that is not set
// changes nothing.
int QELBuilding::ClearOperateCode(int codes, int bit) { return codes & ~bit; }

// Adds to the present list without emptying it. A running upgrade gets the codes for busy
// buildings; otherwise the upgrade button needs both level checks to pass. With a maximum level of
// 10, level 9 passes the first check and level 10 does not.
void QELBuilding::InitUpgradeCode() {
  InitCodes();
  if (mCurState == STATE_Upgrade) {
    InitBusyCodes();
  } else if (mLevel < Conf::BuildingConfManager::Instance()->GetMaxLevel(objectID) &&
             mLevel <=
                 Conf::TownLimitedConfManager::Instance()->GetBuildingMaxUpgradeLevel(objectID)) {
    AddOperateCode(OPERATE_Upgrade);
  }
  SetDefenseItems();
  QuvLua::QelCsProxy::Instance()->OnUpgradeCode(this);
}

void QELBuilding::InitBusyCodes() {
  // An upgrade paid with diamonds cannot be cancelled from here.
  if (mUpgradeResource != RESOURCE_Diamond) AddOperateCode(OPERATE_Cancel);
  AddOperateCode(OPERATE_FinishNow);
  if (QelTut::QelJoinUnionManager::Instance()->HasNewbieSystem() && player().GuildInfo->HasGuild) {
    AddOperateCode(OPERATE_UnionHelp);
  }
  using Speedups = Conf::GameplayConfManager::BuildAccTimeConf;
  const auto speedups = Conf::GameplayConfManager::Instance()->GetConfig<Speedups>();
  // A single speed-up item in stock is enough for the button; the search stops at the first one
  // found.
  const auto owned = [](const std::string& code) {
    return ItemDataManager::Instance()->getLeftNumber(code) > 0;
  };
  if (speedups && std::ranges::any_of(speedups->ItemCodes(), owned)) {
    AddOperateCode(OPERATE_MoreUpgrades);
  }
}

// Nothing is put on a construction: it may be given up.
void QELBuilding::SetDefenseItems() {
  if (mLevel < 1 || Conf::NewShopConfManager::Instance()->DefenseItems().empty() ||
      !Conf::BuildingConfManager::Instance()->FindItemBombConfByTgtId(objectID)) {
    return;
  }
  // A building offers either to sell its item or to mount one, never both.
  AddOperateCode(mItemData ? OPERATE_Sell : OPERATE_SetDefenseItems);
  // Repairs make no sense without an item, nor for one that is used only once.
  if (!mItemData || mItemData->ItCf()->once_only >= 1) return;
  if (!mItemData->IsEffective()) AddOperateCode(OPERATE_Repair);
  // This asks about all defence items, so the button can appear although the item here still
  // works.
  if (QuvData::DefenseItemManager::Instance()->HasRepairDefenseItem()) {
    AddOperateCode(OPERATE_RepairAll);
  }
}

// Every condition must hold: the building is finished, the feature is on, there is room for
// defending pets and a pet to fill it. The list must exist already, since this method does not
// make it.
void QELBuilding::InitPetDefensePost() {
  auto* pets = QelPet::PetManager::Instance();
  if (mLevel > 0 && QelPet::PetManager::IsRelease() && pets->MaxDefensePetNum() > 0 &&
      pets->MoshenNum() > 0) {
    AddOperateCode(OPERATE_PetDefense);
  }
}

void QELBuilding::RefreshDefenseItemStatus() {
  if (const auto home = BuildMgr()) home->UpdateBuildingOperate();
}

// What has changed is not looked at; each notice from the item leads to the same refresh, which
// does nothing outside the home base.
void QELBuilding::OnDataChanged(const Value& /*sub*/) { RefreshDefenseItemStatus(); }

bool QELBuilding::IsDefenseItemEffective() const { return mItemData && mItemData->IsEffective(); }

// Not the opposite of IsDefenseItemEffective: without an item both are false.
bool QELBuilding::IsDefenseItemNeedRepair() const { return mItemData && !mItemData->IsEffective(); }

// Needs uID to be set. When nothing is found, null is passed on, which takes down an item shown
// before.
void QELBuilding::AutoLoadItemData() {
  const auto item = QuvData::DefenseItemManager::Instance()->FindDefenseItem(uID);
  SetDefenseItemData(item && item->ItCf() ? item : nullptr);  // the tables may not know it
}

// The early return for the same item keeps the building from observing it twice. An old item must
// be left while mItemData still points to it, or its notices would go on arriving here.
void QELBuilding::SetDefenseItemData(const std::shared_ptr<QuvData::EquipDefenseItem>& item) {
  if (item == mItemData) return;
  if (mItemData) {
    mItemData->Observer()->RemoveObserver(this);
    HideDefenseItem();
  }
  mItemData = item;
  if (!item) return;
  item->Observer()->AddObserver(this);
  ShowDefenseItem();
}

// The nodes are only switched off, so ShowDefenseItem can use them again.
void QELBuilding::HideDefenseItem() {
  if (mCfxHelper) mCfxHelper->StopEffect();
  if (mGoDefenseItem) mGoDefenseItem->active(false);
}

void QELBuilding::ShowDefenseItem() {
  if (mGoDefenseItem) {
    mGoDefenseItem->active(true);
  } else {
    mGoDefenseItem = Node::create("DefenseItemRoot", &node());
    if (buildingRoot) {
      // The root takes over the model's layer and turn, so that what hangs below it is drawn and
      // aligned with the model.
      mGoDefenseItem->layer = buildingRoot->layer;
      mGoDefenseItem->localRotation(buildingRoot->localRotation());
    }
  }
  // Elsewhere the root stays without an icon, but SetEquipItemAttacks still needs it to hold the
  // thorns.
  if (!QuvData::ZVGlobalDataManager::Instance()->InTheHome()) return;
  if (!mGoIconRoot) {
    mGoIconRoot = copyBelow(EffectManager::instance()->IconGroundThorn, mGoDefenseItem);
    if (mGoIconRoot) mGoTimeOver = mGoIconRoot->find("TimeOver");
  }
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  // On a friend's base the icon is made but kept hidden.
  if (mGoIconRoot) mGoIconRoot->active(!dynamic_cast<FriendSceneManager*>(scene.get()));
}

void QELBuilding::UpdateDefenseItems() {
  if (mItemData && mGoTimeOver && BuildMgr()) mGoTimeOver->active(!mItemData->IsEffective());
}

// True means that the item has struck, even if nobody was in range; the callers play their effects
// only then.
bool QELBuilding::SetEquipItemDamages(ItemDamageSk kind) {
  if (!IsDefenseItemEffective()) return false;
  mItemData->SetBeAttacked(true);
  // Asked again after the item was told of the attack: if it no longer works, nobody is hurt and
  // the result is false.
  const auto row = mItemData->IsEffective() ? mItemData->UpConf() : nullptr;
  if (!row) return false;
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  for (const Ref<QELObject>& hit :
       scene->GetAreaAttackTargetList(this, node().position(), row->attack_range)) {
    const bool blast = kind == ItemDamageSk::Blast;
    const int damage = blast ? row->GetBlastVal(hit->objectID) : row->GetAttackVal(hit->objectID);
    const auto attack = hit->attackComponent();
    MessageRouter::instance()->SendAttackMessage({.damage = damage,
                                                  .receiver = hit->uID,
                                                  .sender = uID,
                                                  .antiArmor = attack ? attack->antiArmor() : 0});
  }
  return true;
}

// The damage goes out first, and the thorns show only if the building still stands. The effect is
// made once and replayed on later attacks.
void QELBuilding::SetEquipItemAttacks() {
  if (!SetEquipItemDamages(ItemDamageSk::Attack) || !IsAlive()) return;
  if (mCfxHelper) return mCfxHelper->PlayEffect();
  const auto effects = EffectManager::instance();
  Node* thorns =
      copyBelow(mWidth == 3 ? effects->GroundThorn3x3 : effects->GroundThorn2x2, mGoDefenseItem);
  if (thorns) mCfxHelper = ZVTools::GoLaterHideHelper::StartEffectEx(thorns, cfxDuration);
}

void QELBuilding::SetEquipItemBlasts() {
  if (!mItemData) return;
  if (SetEquipItemDamages(ItemDamageSk::Blast)) {
    const auto effects = EffectManager::instance();
    effects->EffectTowerHit(effects->petTowerHitPrefab, node().position());
  }
  // The item disappears from view even when the blast struck nobody, but mItemData is kept.
  HideDefenseItem();
}

void QELBuilding::SellDefenseItem() {
  if (!mItemData) return;
  const auto conf = mItemData->ItCf();
  const std::string question =
      text::format(LangMappingKeys::MSG_SUREFORSELL(),
                   {QELUtility::GetItemName(mItemData->item_code), conf->sell_cost,
                    QuvUIUtility::ConvertResourceType(conf->sell_type)});
  const int building = mItemData->build_id;
  const DialogUI::deResult sell{
      this, [building](bool ok) {
        if (ok) QuvData::DefenseItemManager::Instance()->SendRemoveDefenseItemEvent(building);
      }};
  askPlayer(sell, question, LangMappingKeys::MSG_SUREFORSELLTITLE());
}
