// Changes of the player's skins: what the backend is asked for, and what is changed here at once.
#include "config/items/SkinConf.h"
#include "engine/time/Clock.h"
#include "heroes/data/InvBaseSkinEvent.h"
#include "heroes/data/SkinDataManager.h"
#include "heroes/data/cSkinType.h"
#include "inventory/items/Equipment.h"
#include "net/requests/AskBackend.h"
#include "scripting/QelCsProxy.h"

using Conf::SkinConf;
using Inv::Item;
using Inv::SkinData;

namespace QuvData {

static std::shared_ptr<SkinConf> rowOf(const Item& item) {
  return std::dynamic_pointer_cast<SkinConf>(item.ItCf());
}

// The backend puts new skins into cells that are free as far as it knows.
void SkinDataManager::Send(const std::shared_ptr<InvBaseSkinEvent>& evt, bool tellFailure) {
  SendMoveSkinsEvent();
  askBackendForAnyAnswer(
      this, evt, [this, tellFailure](const auto& answered) { OnAnswered(answered, tellFailure); });
}

// Each answer that arrives here passes through DoServerBaseSkinEvent first, refusals included. A
// nonzero code is a failure, told from here only when tellFailure is set; moves and changes of
// equipment are put back by their WhenRefused calls instead.
void SkinDataManager::OnAnswered(const std::shared_ptr<InvBaseSkinEvent>& evt, bool tellFailure) {
  const auto data = DoServerBaseSkinEvent(evt);
  if (data->code != 0 && tellFailure) DoClientNotify(data, evt->ReplyMap());
}

// They are put where they are now when the backend refuses.
void SkinDataManager::RestoreWhenRefused(InvBaseSkinEvent& evt, const SkinList& skins) {
  for (const SkinPtr& skin : skins) {
    // Place, position and hero are copied into the callback at this moment, so this must run
    // before the caller changes them. Called later, it would restore the new values.
    evt.WhenRefused(
        {this, [skin, place = skin->place, position = skin->position, hero = skin->hero_id] {
           skin->place = place;
           skin->position = position;
           skin->hero_id = hero;
         }});
  }
  // Screens have been told of the change already, so a refusal needs another notice for them to
  // show the restored places.
  evt.WhenRefused({this, [this] { ForceDoClientNotify(0); }});
}

void SkinDataManager::SendMoveSkinsEvent() {
  SkinList moved;
  std::ranges::copy_if(PlayerSkinList(), std::back_inserter(moved),
                       [](const SkinPtr& skin) { return skin->OpType() == Item::CType::Moved; });
  if (moved.empty()) return;
  const auto request = std::make_shared<InvMoveSkinsEvent>();
  request->SetData(moved);
  for (const SkinPtr& skin : moved) {
    // The mark is cleared on sending, not on the answer: a second call sends nothing twice, and a
    // move made in the meantime sets the mark again. A refusal puts it back, so the skin joins the
    // next attempt.
    skin->OpType(Item::CType::None);
    request->WhenRefused({this, [skin] { skin->OpType(Item::CType::Moved); }});
  }
  askInBackground(this, request, [this](const auto& answered) { OnAnswered(answered, false); });
}

// What the hero wears there goes into the cell that becomes free.
void SkinDataManager::SendEquipSkinEvent(const ItemPtr& item, int heroId) {
  // Send does this as well, but only after the fields below have changed. Called here, the pending
  // moves go out with the bag cells they were made for, and the later call finds no marks left.
  SendMoveSkinsEvent();
  const auto skin = std::dynamic_pointer_cast<SkinData>(item);
  if (!skin || skin->place == Item::InTheHero) return;
  const EConfig::Parts part = skin->EquipParts();
  const SkinPtr old = FindSkinDataByHero(heroId, part, true);
  // A skin from cell 7 that replaces another sends that one to cell 7, so both are in the list,
  // the old one first.
  const SkinList changed = old ? SkinList{old, skin} : SkinList{skin};
  const auto request = std::make_shared<InvEquipSkinEvent>();
  RestoreWhenRefused(*request, changed);
  if (old) {
    old->place = Item::InTheBag;
    old->position = skin->position;
    old->hero_id = -1;
  }
  skin->place = Item::InTheHero;
  // Position is a cell in the bag but the number of the part on a hero, so it must change together
  // with place.
  skin->position = static_cast<int>(part);
  skin->hero_id = heroId;
  request->SetData(heroId, changed);
  Send(request, false);
  ForceDoClientNotify(0);
}

void SkinDataManager::SendUnequipSkinEvent(const ItemPtr& item, int cell) {
  SendMoveSkinsEvent();
  const auto skin = std::dynamic_pointer_cast<SkinData>(item);
  if (!skin || skin->place == Item::InTheBag) return;
  if (cell < 0) cell = EmptyPos();
  // A full bag gives -1 again: the skin stays on the hero, and nothing is asked.
  if (cell < 0) return;
  const auto request = std::make_shared<InvEquipSkinEvent>();
  RestoreWhenRefused(*request, {skin});
  skin->place = Item::InTheBag;
  skin->position = cell;
  // The hero is read for the request before hero_id becomes -1; the other way round the backend
  // would be told hero -1.
  request->SetData(skin->hero_id, {skin});
  skin->hero_id = -1;
  Send(request, false);
  ForceDoClientNotify(0);
}

void SkinDataManager::SendDeleteSkinEvent(const ItemPtr& item) {
  if (!item) return;
  const auto request = std::make_shared<InvDeleteSkinEvent>();
  request->SetData(item->item_guid);
  Send(request, false);
}

void SkinDataManager::SendCompoundSkinEvent(const ItemPtr& soul) {
  const auto row = soul ? rowOf(*soul) : nullptr;
  if (!row) return;
  const auto request = std::make_shared<InvExchangeSkinEvent>();
  request->SetData(row->tgt_skin_id);
  Send(request, true);
}

// True means that the request went out, not that the level has risen.
bool SkinDataManager::SendEnhanceLevelSkinEvent(const ItemPtr& target, const ItemPtr& used) {
  if (!target || !used) return false;
  const auto request = std::make_shared<InvEnhanceLevelSkinEvent>();
  request->SetData(target->item_guid, used->item_guid);
  Send(request, true);
  return true;
}

static std::vector<std::string> guidsOf(const std::vector<std::shared_ptr<Item>>& items) {
  std::vector<std::string> guids;
  for (const std::shared_ptr<Item>& item : items) guids.push_back(item->item_guid);
  return guids;
}

void SkinDataManager::SendSacrificeSkinEvent(const ItemPtr& target,
                                             const std::vector<ItemPtr>& usedList) {
  const auto request = std::make_shared<InvSacrificeSkinEvent>();
  request->SetData(target->item_guid, guidsOf(usedList));
  Send(request, true);
}

void SkinDataManager::SendIntegrateSkinEvent(const ItemPtr& book, const ItemPtr& used) {
  const auto row = rowOf(*book);
  if (!row) return;
  const auto request = std::make_shared<InvIntegrateSkinEvent>();
  request->SetData(row->tgt_item_code, book->item_guid, used->item_guid);
  Send(request, true);
}

void SkinDataManager::SendRefineSkinEvent(const ItemPtr& target, const ItemPtr& used) {
  const auto request = std::make_shared<InvRefineSkinEvent>();
  request->SetData(target->item_guid, used->item_guid);
  Send(request, true);
}

bool SkinDataManager::SendDecomposeSkinsEvent(const std::vector<ItemPtr>& list) {
  if (list.empty()) return false;
  const auto request = std::make_shared<InvDecomposeSkinsEvent>();
  request->SetData(guidsOf(list));
  Send(request, true);
  return true;
}

std::shared_ptr<InvLuaSkinEvent> SkinDataManager::SendLuaSkinEvent(
    const std::string& apiName, const std::shared_ptr<ScriptFunction>& function,
    const std::shared_ptr<ScriptTable>& table) {
  const auto request = std::make_shared<InvLuaSkinEvent>();
  request->SetData(apiName, function, table);
  // This goes past Send, so pending moves stay pending. The caller gets the request back without
  // waiting for the answer.
  askInBackground(this, request, [this](const auto& answered) { OnAnswered(answered, true); });
  return request;
}

void SkinDataManager::MoveItem(const ItemPtr& item, int cell) {
  if (!item || item->place == Item::InTheHero) return;
  // A taken cell turns the move into a swap, which keeps two skins from sharing it.
  if (const SkinPtr there = FindSkinDataByBagPos(cell, true)) return SwapItems(there, item);
  item->position = cell;
  item->OpType(Item::CType::Moved);
  ForceDoClientNotify(0);
}

// Both must be in the bag and not null: only position is exchanged, while place and hero_id stay
// as they are. The marks let SendMoveSkinsEvent find the pair later.
void SkinDataManager::SwapItems(const ItemPtr& a, const ItemPtr& b) {
  std::swap(a->position, b->position);
  a->OpType(Item::CType::Moved);
  b->OpType(Item::CType::Moved);
  ForceDoClientNotify(0);
}

void SkinDataManager::SortBagSkins() {
  SkinList sorted;
  std::ranges::copy_if(PlayerSkinList(), std::back_inserter(sorted),
                       [](const SkinPtr& skin) { return skin->place == Item::InTheBag; });
  // Higher quality comes first, then the higher level; a skin without a row counts as None. Levels
  // 2, 5 and 5 of one quality end up as 5, 5, 2, and the two fives keep their order from the list.
  std::ranges::stable_sort(sorted, std::greater(), [](const SkinPtr& skin) {
    const auto row = skin->ItCf();
    return std::pair(row ? row->quality : EConfig::QType::None, skin->level);
  });
  for (int cell = 0; cell < static_cast<int>(sorted.size()); ++cell) {
    // Skins already in the right cell are not marked, so sorting a sorted bag adds nothing to the
    // request.
    if (sorted[cell]->position == cell) continue;
    sorted[cell]->position = cell;
    sorted[cell]->OpType(Item::CType::Moved);
  }
  QuvLua::QelCsProxy::Instance()->CallModuleMethod(cLuaModuleName, "SortBagSkins",
                                                   {Value::from(sorted)});
  SendMoveSkinsEvent();
}

bool SkinDataManager::DoCompoundSkin(const ItemPtr& soul) {
  const auto row = soul ? rowOf(*soul) : nullptr;
  if (!row || row->skin_type != static_cast<int>(cSkinType::Soul) ||
      soul->stack < row->required_skin_stack) {
    return false;
  }
  // With 10 required, a stack of 25 falls to 15 for one skin; a stack of 9 has been turned down
  // above.
  soul->stack -= row->required_skin_stack;
  AddClientSkin(row->tgt_skin_id);
  return true;
}

void SkinDataManager::SendCompoundSkin(const ItemPtr& soul) {
  DoClientNotifyLegacy(DoCompoundSkin(soul) ? 0 : -1);
}

void SkinDataManager::AddClientSkin(const std::string& itemCode) {
  const int cell = EmptyPos();
  if (cell < 0) {
    Log::error("Skin bag is full!");
    return;
  }
  const auto skin = std::make_shared<SkinData>();
  skin->item_code = itemCode;
  skin->position = cell;
  skin->stack = 1;
  // No server has named this skin, so its guid is made from the clock.
  skin->item_guid = "skin" + std::to_string(Clock::ticks());
  Own().CheckChangedSkin(skin);
  DoClientNotifyLegacy(0);
}

void SkinDataManager::SendEnhanceSkin(const ItemPtr& skin, const ItemPtr& used) {
  const auto row = skin && used ? rowOf(*skin) : nullptr;
  const SkinPtr own = row && row->skin_type == static_cast<int>(cSkinType::Skin)
                          ? FindSkinDataByUid(skin->item_guid)
                          : nullptr;
  // The level rises on the player's own skin, found by guid, and by one whatever was used: 4
  // becomes 5.
  if (own) {
    ++own->level;
    RemoveSkinDataByUid(used->item_guid);
  }
  DoClientNotifyLegacy(own ? 0 : -1);
}

void SkinDataManager::RemoveClientSkin(int cell) {
  DoClientNotifyLegacy(Own().RemovedByPos(cell) ? 0 : -1);
}

}  // namespace QuvData
