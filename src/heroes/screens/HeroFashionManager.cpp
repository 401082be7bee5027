#include "heroes/screens/HeroFashionManager.h"

#include "config/core/GameplayConfManager.h"
#include "config/items/FashionConfManager.h"
#include "core/files/AssetbundleManager.h"
#include "engine/draw/Texture.h"
#include "engine/store/Bundle.h"
#include "net/requests/AskBackend.h"
#include "net/requests/Reply.h"

namespace QuvData {

DESCRIBE(GetFashionDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

DESCRIBE(HeroFashionManager) {}

bool HeroFashionManager::HasFashion() const {
  return Conf::GameplayConfManager::Instance()->GetConfField(cFashionKey) > 0;
}

void HeroFashionManager::LoadFashionData(const Action& onDone) {
  if (!HasFashion()) return;
  if (mData) return onDone();
  mFashionDlg = onDone;
  const auto request = std::make_shared<GetFashionDataEvent>();
  askInBackground(this, request,
                  [this](const auto& answered) { OnFashionDataReceived(*answered); });
}

std::shared_ptr<HeroFashionManager::FashionList> HeroFashionManager::GetFashions(int heroId) const {
  if (!HasFashion() || !mData || !mData->hero_fashion_list) return nullptr;
  const auto own = std::make_shared<FashionList>();
  std::ranges::copy_if(*mData->hero_fashion_list, std::back_inserter(*own),
                       [&](const auto& fashion) { return fashion->hero_id == heroId; });
  return own;
}

Ref<Texture> HeroFashionManager::GetTexture(const std::string& name) {
  const auto known = std::ranges::find(mLoadedRefs, name, &TexRef::name);
  if (known != mLoadedRefs.end() && known->tex) return known->tex;
  if (!mAbAssets) {
    mAbAssets = ZVTools::AssetbundleManager::Instance()->LoadAssetBundleImmediate(AB_Name);
  }
  const Ref<Texture> texture = mAbAssets ? mAbAssets->load<Texture>(name) : nullptr;
  if (!texture) return {};
  if (known != mLoadedRefs.end()) {
    known->tex = texture;
  } else {
    mLoadedRefs.push_back({name, texture});
  }
  return texture;
}

// A refused list is asked for again the next time.
void HeroFashionManager::OnFashionDataReceived(GetFashionDataEvent& answered) {
  if (answered.code == ServerErrorCode::OK) SetFashionData(answered.Data());
  std::exchange(mFashionDlg, nullptr)();
}

void HeroFashionManager::SetFashionData(const std::shared_ptr<JsonMap>& map) {
  mData = recordOf<HeroFashionData>(map);
}

DESCRIBE(HeroFashionManager::FashionData) { FIELDS(hero_id, fashion_index, expire_time); }

const std::shared_ptr<Conf::FashionUpConf>& HeroFashionManager::FashionData::UpConf() {
  if (!mUpCfg) {
    mUpCfg = Conf::FashionConfManager::Instance()->GetFashionUp(hero_id, fashion_index);
  }
  return mUpCfg;
}

DESCRIBE(HeroFashionManager::HeroFashionData) { FIELDS(hero_fashion_list); }

}  // namespace QuvData
