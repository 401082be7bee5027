#include "config/units/HeroConfManager.h"

namespace Conf {

DESCRIBE(RestrictionConf) { FIELDS(cityLevel, heroLevel); }

DESCRIBE(HeroFollowRestrictionConf) { FIELDS(hero_id, hp_ratio, atk_ratio, battle_delay); }

DESCRIBE(SlotConf) { FIELDS(slotUnlockReqs); }

DESCRIBE(HeroConfManager, Conf::AConf) {}

void HeroConfManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) { NOT_BUILT(); }

void HeroConfManager::Init() { NOT_BUILT(); }

void HeroConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<HeroConf> HeroConfManager::GetConf(QELObjectID /*id*/) { NOT_BUILT(); }

int HeroConfManager::GetMaxLevel(QELObjectID /*objectID*/) { NOT_BUILT(); }

int HeroConfManager::GetMaxHeroLevel(int /*objID*/, int /*townLv*/) { NOT_BUILT(); }

std::shared_ptr<HeroFollowRestrictionConf> HeroConfManager::GetFollowRestrictionConf(
    QELObjectID /*hid*/) {
  NOT_BUILT();
}

const std::vector<int>& HeroConfManager::SlotUnlockReqs() { NOT_BUILT(); }

void HeroConfManager::ParseHeroConfs(const JsonList& /*rows*/) { NOT_BUILT(); }

void HeroConfManager::CopySrcDataToConfs(const JsonList& /*rows*/) { NOT_BUILT(); }

void HeroConfManager::ParseRestrictionConfs(const JsonList& /*rows*/) { NOT_BUILT(); }

}  // namespace Conf
