#include "heroes/screens/HeroFashionManager.h"

namespace QuvData {

DESCRIBE(GetFashionDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

DESCRIBE(HeroFashionManager) {}

bool HeroFashionManager::HasFashion() const { NOT_BUILT(); }

void HeroFashionManager::LoadFashionData(const Action& /*onDone*/) { NOT_BUILT(); }

std::shared_ptr<HeroFashionManager::FashionList> HeroFashionManager::GetFashions(
    int /*heroId*/) const {
  NOT_BUILT();
}

Ref<Texture> HeroFashionManager::GetTexture(const std::string& /*name*/) { NOT_BUILT(); }

void HeroFashionManager::OnFashionDataReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void HeroFashionManager::SetFashionData(const std::shared_ptr<JsonMap>& /*map*/) { NOT_BUILT(); }

DESCRIBE(HeroFashionManager::FashionData) { FIELDS(hero_id, fashion_index, expire_time); }

const std::shared_ptr<Conf::FashionUpConf>& HeroFashionManager::FashionData::UpConf() {
  NOT_BUILT();
}

DESCRIBE(HeroFashionManager::HeroFashionData) { FIELDS(hero_fashion_list); }

}  // namespace QuvData
