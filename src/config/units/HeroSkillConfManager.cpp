#include "config/units/HeroSkillConfManager.h"

#include "config/core/QuvIDAttribute.h"

namespace Conf {

DESCRIBE(SkillValUpgradeConf) { FIELDS(army_level, probability, objectID, count); }

DESCRIBE(SkillValConf) { FIELDS(hero_level, skill_type, upgradeData); }

DESCRIBE(ArtifactRestricionConf) { FIELDS(dif_level, effect_blesss_ratio); }

DESCRIBE(HeroSkillConfManager, Conf::AConf) {
  FIELDS(whirlwind, aurora, supportCall, footCall, summon_01, shockwave_01, whirlwind_01,
         whirlwind_02, flashStorm, production, thump, stonebowler, rockFall, followSupport);
  MARK(whirlwind, QuvSkillIDAttribute{QELSkillID::Whirlwind});
  MARK(aurora, QuvSkillIDAttribute{QELSkillID::Aurora});
  MARK(supportCall, QuvSkillIDAttribute{QELSkillID::SupportCall});
  MARK(footCall, QuvSkillIDAttribute{QELSkillID::FootCall});
  MARK(summon_01, QuvSkillIDAttribute{QELSkillID::Summon_01});
  MARK(shockwave_01, QuvSkillIDAttribute{QELSkillID::Shockwave_01});
  MARK(whirlwind_01, QuvSkillIDAttribute{QELSkillID::Whirlwind_01});
  MARK(whirlwind_02, QuvSkillIDAttribute{QELSkillID::Whirlwind_02});
  MARK(flashStorm, QuvSkillIDAttribute{QELSkillID::FlashStorm});
  MARK(production, QuvSkillIDAttribute{QELSkillID::Production});
  MARK(thump, QuvSkillIDAttribute{QELSkillID::Thunderstrike});
  MARK(stonebowler, QuvSkillIDAttribute{QELSkillID::Stonebowler});
  MARK(rockFall, QuvSkillIDAttribute{QELSkillID::RockFall});
  MARK(followSupport, QuvSkillIDAttribute{QELSkillID::FollowSupport});
}

void HeroSkillConfManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) {
  NOT_BUILT();
}

void HeroSkillConfManager::Init() { NOT_BUILT(); }

void HeroSkillConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<SkillConf> HeroSkillConfManager::GetData(QELSkillID /*sId*/) { NOT_BUILT(); }

std::shared_ptr<SkillValConf> HeroSkillConfManager::GetSkillValConf(int /*hero_level*/,
                                                                    QELSkillID /*sId*/) {
  NOT_BUILT();
}

int HeroSkillConfManager::GetSkillRConf(int /*difLv*/) { NOT_BUILT(); }

void HeroSkillConfManager::InitDict() { NOT_BUILT(); }

void HeroSkillConfManager::FillSkillDataToDict(const JsonList& /*rows*/) { NOT_BUILT(); }

void HeroSkillConfManager::FillValDataToList(const JsonList& /*rows*/) { NOT_BUILT(); }

void HeroSkillConfManager::ParseArtifactRestrictions(const JsonMap& /*tables*/) { NOT_BUILT(); }

}  // namespace Conf
