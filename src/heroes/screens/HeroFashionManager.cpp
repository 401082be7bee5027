/*
 * Keeps the list of looks that the player owns and the textures for them. LoadFashionData has to
 * bring the list before GetFashions can answer; NextLook and WearChosenLooks build on that answer.
 * The look in use lives in the hero's fashion_index and, through Wear, in the device settings,
 * from which WearChosenLooks restores it. Textures have a cache of their own and come from one
 * bundle that is loaded when first needed.
 */
#include "heroes/screens/HeroFashionManager.h"

#include "base/scene/BuildSceneManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/items/FashionConfManager.h"
#include "engine/draw/Texture.h"
#include "engine/store/Bundle.h"
#include "engine/store/Settings.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "heroes/data/HeroData.h"
#include "net/requests/AskBackend.h"
#include "net/requests/Reply.h"
#include "scripting/AssetbundleManager.h"

namespace QuvData {

DESCRIBE(GetFashionDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

DESCRIBE(HeroFashionManager) {}

bool HeroFashionManager::HasFashion() const {
  return Conf::GameplayConfManager::Instance()->GetConfField(cFashionKey) > 0;
}

void HeroFashionManager::LoadFashionData(const Action& onDone) {
  // When fashions are switched off, onDone is not called at all, so nothing vital may wait for it.
  if (!HasFashion()) return;
  if (mData) return onDone();
  mFashionDlg = onDone;
  const auto request = std::make_shared<GetFashionDataEvent>();
  askInBackground(this, request,
                  [this](const auto& answered) { OnFashionDataReceived(*answered); });
}

std::shared_ptr<HeroFashionManager::FashionList> HeroFashionManager::GetFashions(int heroId) const {
  // Null means that nothing is known yet or fashions are off; a hero without any looks gets an
  // empty list instead.
  if (!HasFashion() || !mData || !mData->hero_fashion_list) return nullptr;
  const auto own = std::make_shared<FashionList>();
  std::ranges::copy_if(*mData->hero_fashion_list, std::back_inserter(*own),
                       [&](const auto& fashion) { return fashion->hero_id == heroId; });
  return own;
}

Ref<Texture> HeroFashionManager::GetTexture(const std::string& name) {
  // An entry may have lost its texture; it is then loaded again and put back into the same entry,
  // so a name is not listed twice.
  const auto known = std::ranges::find(mLoadedRefs, name, &TexRef::name);
  if (known != mLoadedRefs.end() && known->tex) return known->tex;
  if (!mAbAssets) {
    mAbAssets = ZVTools::AssetbundleManager::Instance()->LoadAssetBundleImmediate(AB_Name);
  }
  const Ref<Texture> texture = mAbAssets ? mAbAssets->load<Texture>(name) : nullptr;
  // A failed load is not remembered, so the next call tries again.
  if (!texture) return {};
  if (known != mLoadedRefs.end()) {
    known->tex = texture;
  } else {
    mLoadedRefs.push_back({name, texture});
  }
  return texture;
}

int HeroFashionManager::NextLook(const HeroData& hero) const {
  std::set<int> looks = {0};
  if (const auto owned = GetFashions(hero.objectID)) {
    for (const auto& fashion : *owned) looks.insert(fashion->fashion_index);
  }
  // The set is sorted and 0 is the usual look. With looks 2 and 5 owned, the steps go from 0 to 2,
  // to 5 and back to 0.
  const auto next = looks.upper_bound(hero.fashion_index);
  return next == looks.end() ? 0 : *next;
}

static std::string lookKey(const HeroData& hero) {
  // The player's GUID is part of the key, so accounts on one device keep separate choices.
  return fmt::format("HeroLook_{}_{}", player().GUID, hero.objectID);
}

void HeroFashionManager::Wear(HeroData& hero, int look) {
  // Changes the record and the settings but does not redraw the hero in the base; that is left to
  // the caller.
  hero.fashion_index = look;
  Settings::set(lookKey(hero), look);
  Settings::save();
}

void HeroFashionManager::WearChosenLooks() {
  const Ref<BuildSceneManager> home = ownCity();
  if (!home) return;  // the player has logged out meanwhile
  for (const auto& [id, hero] : player().heroDict) {
    const auto owned = GetFashions(id);
    const int chosen = Settings::integer(lookKey(*hero));
    const bool isOwned = owned && std::ranges::any_of(*owned, [&](const auto& fashion) {
                           return fashion->fashion_index == chosen;
                         });
    // A look that is not owned, or a list that is not loaded, gives 0. The stored choice stays
    // untouched, so it returns once the look is owned again.
    hero->fashion_index = isOwned ? chosen : 0;
    home->UpdateHeroFashion(hero);
  }
}

// A refused list is asked for again the next time.
void HeroFashionManager::OnFashionDataReceived(GetFashionDataEvent& answered) {
  if (answered.code == ServerErrorCode::OK) SetFashionData(answered.Data());
  // The callback is taken out before it runs, so it may itself call LoadFashionData without its
  // new callback being wiped afterwards.
  std::exchange(mFashionDlg, nullptr)();
}

void HeroFashionManager::SetFashionData(const std::shared_ptr<JsonMap>& map) {
  mData = recordOf<HeroFashionData>(map);
}

DESCRIBE(HeroFashionManager::FashionData) { FIELDS(hero_id, fashion_index, expire_time); }

const std::shared_ptr<Conf::FashionUpConf>& HeroFashionManager::FashionData::UpConf() {
  // Looked up on first use; if the table has no row, the pointer stays null and the next call
  // looks again.
  if (!mUpCfg) {
    mUpCfg = Conf::FashionConfManager::Instance()->GetFashionUp(hero_id, fashion_index);
  }
  return mUpCfg;
}

DESCRIBE(HeroFashionManager::HeroFashionData) { FIELDS(hero_fashion_list); }

}  // namespace QuvData
