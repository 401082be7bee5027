// Pets that guard buildings and serve heroes, how pets grow, and the lucky draw.
#include "config/buildings/BuildingConfManager.h"
#include "config/pets/PetConf.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetTowerConf.h"
#include "game/AtHand.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PetSoul.h"
#include "pets/collection/PlayerPetData.h"
#include "pets/requests/EquipHeroPetEvent.h"
#include "pets/requests/PandoraBuySingleEvent.h"
#include "pets/requests/PetCultivateData.h"
#include "pets/requests/SendGetPetShopListEvent.h"
#include "pets/towers_and_posts/PetTowerData.h"
#include "pets/towers_and_posts/ServerDefensePet.h"
#include "shop/catalogue/NewshopBuyItem.h"

namespace QelPet {

namespace {

// Takes over the guards of a reply; a refusal is shown.
bool takeGuards(PlayerPetData& pets, const ServerDefensePet& reply) {
  if (reply.code != 0) {
    tellRefusal(reply.msg, reply.code);
    return false;
  }
  // The reply holds the whole list of guards, so the old list is replaced and not merged. A new
  // vector is built each time, which leaves anyone still holding the former list with it
  // unchanged.
  pets.pet_defense_list =
      std::make_shared<std::vector<std::shared_ptr<DefensePet>>>(reply.pet_defense_list);
  return true;
}

// Stays silent on a refusal and keeps the present list. The callers hand the answer on either way,
// so it is up to their callbacks to look at the code.
void takeServants(PlayerPetData& pets, const EquipHeroPetEvent_ServerData& reply) {
  if (reply.code != 0) return;
  pets.pet_equip_list =
      std::make_shared<std::vector<std::shared_ptr<EquipPet>>>(reply.pet_equip_list);
}

// A text with places for values; the built-in one where the tables have none.
std::string formOf(const char* key, const char* builtIn) {
  // An empty result counts as a missing text. The built-in form then goes through GetStringEx and
  // not straight to the caller.
  const std::string form = Conf::LangMappingKeys::GetString(key);
  return form.empty() ? Conf::LangMappingKeys::GetStringEx(builtIn) : form;
}

// A pet without a row gives an empty name, so texts built from it still come out, just with a gap
// where the name belongs.
std::string nameOf(const std::string& petId) {
  const auto row = Conf::PetConfManager::Instance()->GetConf(petId, false);
  return row ? Conf::LangMappingKeys::GetStringEx(row->alias) : "";
}

// Tells what is asked of a moshen, with the stored level lowered by one for display. A required
// level of 1 becomes 0 and asks only to obtain the pet; a required level of 4 is shown as level 3.
std::string moshenLevelDesc(const Conf::PetTowerUpgradeConf& row) {
  const std::string name = nameOf(row.required_pet_id);
  const int level = row.required_moshen_level - 1;  // shown levels count from 0
  if (level < 1) {
    // The form has two places but only one value to show, so the second is filled with an empty
    // text.
    return text::format(formOf("WM_PetTower_NeedObtainMoshen", "需要获取{0}{1}魔神"), {name, ""});
  }
  return text::format(formOf("WM_PetTower_NeedMoshenLevel", "需要{0}达到{1}级"), {name, level});
}

}  // namespace

// The callback gets the pet when the guard was set and null when the backend refused. By then the
// list of guards is already renewed, so the callback can read it.
void PetManager::SetDefensePet(const Pet& pet, int buildId,
                               const Delegate<void(const Pet&)>& callback) {
  const auto request = std::make_shared<SendSetDefensePetEvent>();
  request->SetData(pet->pet_id, buildId);
  askBackendForAnyAnswer(this, request, [this, pet, callback](const auto& answered) {
    callback(takeGuards(*mPlayer, *answered->Data()) ? pet : nullptr);
  });
}

void PetManager::SendClearDefensePetCd(int buildId, const Delegate<void(int buildId)>& callback) {
  const auto request = std::make_shared<SendClearDefensePetCdEvent>();
  request->SetData(buildId);
  askBackendForAnyAnswer(this, request, [this, buildId, callback](const auto& answered) {
    const auto reply = answered->Data();
    // A refusal ends here: it has been shown, no resources change, and the callback does not run.
    if (!takeGuards(*mPlayer, *reply)) return;
    player().SyncCheckServerData(reply->res);
    callback(buildId);
  });
}

// Without a guard at the building nothing is sent and the callback never runs, so a caller must
// not wait for it.
void PetManager::CancelDefensePet(int buildId, const ReplyDlg<DefensePet>& callback) {
  // Looked up before asking, because the answer may replace the list and the callback still needs
  // the guard that was removed.
  const auto guard = mPlayer->GetDefensePetByBuildId(buildId);
  if (!guard) return;
  const auto request = std::make_shared<SendCancelDefensePetEvent>();
  request->SetData(guard->pet_id, buildId);
  askBackendForAnyAnswer(this, request, [this, guard, callback](const auto& answered) {
    takeGuards(*mPlayer, *answered->Data());
    // Success is read from the list and not from the reply code: the callback runs once the pet no
    // longer guards anything.
    if (!mPlayer->GetDefensePetByPet(guard->pet_id)) callback(guard);
  });
}

// The servants are taken over before the callback runs, so it sees the new list. It receives the
// whole request, also after a refusal.
void PetManager::SendEquipHeroPet(const std::string& petId, int heroId,
                                  const RequestDlg& callback) {
  const auto request = std::make_shared<EquipHeroPetEvent>();
  request->SetData(petId, heroId);
  askBackendForAnyAnswer(this, request, [this, callback](const auto& answered) {
    takeServants(*GetPlayerPetData(), *answered->Data());
    callback(answered);
  });
}

// Sends the bindings together with the one that changed. The answer has the same form as that of
// SendEquipHeroPet and is taken over the same way, but the callback gets the reply data and not
// the request.
void PetManager::SendEquipSkill(const std::vector<std::shared_ptr<EquipPet>>& binds,
                                const std::shared_ptr<EquipPet>& changed,
                                const ReplyDlg<EquipHeroPetEvent_ServerData>& callback) {
  const auto request = std::make_shared<EquipMasterPetEvent>();
  request->SetData(binds, changed);
  askBackendForAnyAnswer(this, request, [this, callback](const auto& answered) {
    const auto reply = answered->Data();
    takeServants(*mPlayer, *reply);
    callback(reply);
  });
}

// May be given any building record: the cast yields null for other types, and the id must match as
// well. The record is shared and not copied, so a later change of its level shows in
// MaxDefensePetNum.
void PetManager::SetPetTowerdata(const std::shared_ptr<ObjectData>& record) {
  const auto tower = std::dynamic_pointer_cast<PetTowerData>(record);
  if (tower && tower->objectID == BID_PetTower) mPetTower = tower;
}

// Worked out afresh at each call from the tower's current level. Without a tower, a table or a row
// the limit is 0, so no pet may guard.
int PetManager::MaxDefensePetNum() {
  if (!mPetTower) return 0;
  const auto table = std::dynamic_pointer_cast<Conf::PetTowerConf>(
      Conf::BuildingConfManager::Instance()->GetData(BID_PetTower));
  const auto row = table ? table->GetNextUpConf(mPetTower->level) : nullptr;
  return row ? row->defense_pet_num : 0;
}

int PetManager::InDefensePetNum() {
  const auto guards = GetPlayerPetData()->pet_defense_list;
  return guards ? static_cast<int>(guards->size()) : 0;
}

// True while a requirement is still unmet, not whenever the row has one. It builds the full text
// to find out, which keeps the two answers in step.
bool PetManager::HasPetRequired(int buildingObjectId, int level) {
  return !PetRequiredDesc(buildingObjectId, level).empty();
}

// An empty text means that nothing stands in the way. The checks run in a fixed order, number of
// moshen first, then a moshen level or a pet level, and only the first unmet one is told. With 2
// moshen where 3 are needed, the text names 3 and the pet is not looked at.
std::string PetManager::PetRequiredDesc(int buildingObjectId, int level) {
  const auto table = std::dynamic_pointer_cast<Conf::PetTowerConf>(
      Conf::BuildingConfManager::Instance()->GetData(QELObjectID(buildingObjectId)));
  const auto row = table ? table->GetNextUpConf(level) : nullptr;
  if (!row) return "";
  if (MoshenNum() < row->required_moshen_num) {
    return text::format(formOf("WM_PetTower_NeedMoshenNUm", "需要魔神数量：{0}"),
                        {row->required_moshen_num});
  }
  const Pet pet = GetPetItem(row->required_pet_id);
  // A required moshen level of 1 or more settles the matter here; the pet level below is then not
  // considered.
  if (row->required_moshen_level >= 1) {
    // A pet that is not owned or not yet a moshen counts as -1, below every level that can be
    // required here. With 3 required, a moshen at 3 passes and one at 2 does not.
    const int reached = pet && pet->IsMoshen() ? pet->moshen_level : -1;
    return reached < row->required_moshen_level ? moshenLevelDesc(*row) : "";
  }
  // A required level below 1 asks for nothing, even if the pet is not owned. From 1 upwards a
  // missing pet counts as unmet.
  if (row->required_pet_level < 1 || (pet && pet->pet_level >= row->required_pet_level)) return "";
  return text::format(formOf("WM_PetTower_NeedPetLevel", "需要魔器{0}达到{1}级"),
                      {Conf::LangMappingKeys::GetStringEx("独眼巨人"), row->required_pet_level});
}

// The common path of the growth requests whose callbacks take the request itself. The pets of the
// reply are saved first, so a callback that looks up the pet finds its new state. Any Request will
// do whose Data() SaveServerPetItems accepts.
template <class Request>
void PetManager::SendGrowth(const std::shared_ptr<Request>& request, const RequestDlg& callback) {
  askBackendForAnyAnswer(this, request, [this, callback](const auto& answered) {
    SaveServerPetItems(*answered->Data());
    callback(answered);
  });
}

void PetManager::SendPetCompound(const std::string& petId, const Items& items,
                                 const RequestDlg& callback) {
  const auto request = std::make_shared<PetCompoundEvent>();
  request->SetData(petId, items);
  SendGrowth(request, callback);
}

void PetManager::SendPetUpStar(const std::string& petId, const Items& items,
                               const RequestDlg& callback) {
  const auto request = std::make_shared<SendPetUpStarEvent>();
  request->SetData(petId, items);
  SendGrowth(request, callback);
}

// Besides the items, the request carries the exp as the caller worked it out; nothing is computed
// or checked here.
void PetManager::SendPetUpLevel(const std::string& petId, const Items& items, int exp,
                                const RequestDlg& callback) {
  const auto request = std::make_shared<SendPetUpLevelEvent>();
  request->SetData(petId, items, exp);
  SendGrowth(request, callback);
}

void PetManager::SendPetUpMagic(const std::string& petId, const std::string& magicId,
                                const Items& items, const RequestDlg& callback) {
  const auto request = std::make_shared<SendPetUpMagicEvent>();
  request->SetData(petId, magicId, items);
  SendGrowth(request, callback);
}

void PetManager::SendPetUpMosheLevel(const std::string& petId, const Items& items,
                                     const RequestDlg& callback) {
  const auto request = std::make_shared<SendPetUpMoshenLevelEvent>();
  request->SetData(petId, items);
  SendGrowth(request, callback);
}

// Does the same as SendGrowth but hands over the reply data, which is why it cannot go through
// that method.
void PetManager::SendEvolutionPet(const std::string& petId,
                                  const ReplyDlg<PetCultivateData>& callback) {
  const auto request = std::make_shared<SendPetEvolutionEvent>();
  request->SetData(petId);
  askBackendForAnyAnswer(this, request, [this, callback](const auto& answered) {
    const auto reply = answered->Data();
    SaveServerPetItems(*reply);
    callback(reply);
  });
}

void PetManager::SendUpgradeMoshenStar(const Pet& pet, const ReplyDlg<PetCultivateData>& callback) {
  const auto request = std::make_shared<UpgradeMoshenStarEvent>();
  request->SetData(pet);
  askBackendForAnyAnswer(this, request, [this, callback](const auto& answered) {
    const auto reply = answered->Data();
    if (reply->code == 0) {
      // The lookup is made only when the reply has a pet, and it may find none. The star is set on
      // the object the player already owns, so that those who hold it see the change.
      if (const Pet owned = reply->pet ? GetPetItem(reply->pet->pet_id) : nullptr) {
        owned->moshen_star = reply->pet->moshen_star;
        // Comes after the new star is set, so that whatever is fetched for the next star goes by
        // the new value.
        owned->ClearMoshenStarUpCfg();
      }
      SaveServerPetItems(*reply);
    }
    callback(reply);
  });
}

// Resources and souls change only when the purchase went through, but the callback runs in both
// cases and must check the code itself.
void PetManager::SendBuyPetShopItem(const std::string& itemCode, const RequestDlg& callback) {
  const auto request = std::make_shared<SendBuyPetShopItemEvent>();
  request->SetData(itemCode);
  askBackendForAnyAnswer(this, request, [this, callback](const auto& answered) {
    const auto reply = answered->Data();
    if (reply->code == 0) {
      player().ChangeResByServerData(reply->res);
      for (const std::shared_ptr<PetSoul>& soul : reply->pet_soul) SetSoul(soul);
    }
    callback(answered);
  });
}

void PetManager::LoadPandoraStatus(const RequestDlg& callback) {
  askBackend(this, std::make_shared<GetPandoraStatusEvent>(),
             [callback](const auto& answered) { callback(answered); });
}

// All draws meet here. The requests derive from PandoraBuySingleEvent and so share its reply type,
// and the winnings are booked before the callback shows them.
void PetManager::SendDraw(const std::shared_ptr<PandoraBuySingleEvent>& request,
                          const DrawDlg& callback) {
  askBackendForAnyAnswer(this, request, [this, callback](const auto& answered) {
    const auto reply = answered->Data();
    SyncPandoraData(*reply);
    callback(reply);
  });
}

void PetManager::SendBuySinglePandora(const DrawDlg& callback) {
  SendDraw(std::make_shared<PandoraBuySingleEvent>(), callback);
}

void PetManager::SendBuyTenPandora(const DrawDlg& callback) {
  SendDraw(std::make_shared<PandoraBuyTenEvent>(), callback);
}

void PetManager::SendBuyFreePandora(const DrawDlg& callback) {
  SendDraw(std::make_shared<PandoraBuyFreeEvent>(), callback);
}

void PetManager::SendBuyResLotteryPandora(int index, const DrawDlg& callback) {
  const auto request = std::make_shared<PandoraBuyResLotteryEvent>();
  // The index must be set while the pointer still has its own type, as SendDraw sees only the
  // base.
  request->SetData(index);
  SendDraw(request, callback);
}

// The reply is that of a shop purchase and not of a draw, so this goes past SendDraw and lets the
// item manager book it.
void PetManager::SendBuyExtraKeyPandora(
    const ReplyDlg<Conf::NewshopBuyItem_ServerNewShopData>& callback) {
  askBackendForAnyAnswer(this, std::make_shared<PandoraBuyExtraKeyEvent>(),
                         [callback](const auto& answered) {
                           const auto reply = answered->Data();
                           if (reply->code == 0)
                             ItemDataManager::Instance()->ReadBuyNewShopItemData(*reply);
                           callback(reply);
                         });
}

// A refused draw changes nothing. Otherwise the cost, the used item, the souls and the pet are
// booked in turn; the used item and the pet may be absent, and each is tested before use.
void PetManager::SyncPandoraData(const PandoraBuySingleEvent_ServerData& reply) {
  if (reply.code != 0) return;
  player().SyncCheckServerData(reply.res);
  if (reply.use_item) ItemDataManager::Instance()->setRecvItem(reply.use_item);
  AddItemsToBag(reply.drop_soul_list);
  if (reply.extra && reply.extra->pet) SetPetItem(reply.extra->pet);
}

}  // namespace QelPet
