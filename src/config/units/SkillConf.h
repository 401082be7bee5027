#pragma once

namespace Conf {

struct SkillConf {
  virtual ~SkillConf() = default;
  DESCRIBED(SkillConf)
};

struct AuroraConf : SkillConf {
  DESCRIBED(AuroraConf)
};

struct FlashStormConf : SkillConf {
  DESCRIBED(FlashStormConf)
};

struct SkillUpgradeConf {
  virtual ~SkillUpgradeConf() = default;
  DESCRIBED(SkillUpgradeConf)
};

struct FlashStormUpgradeConf : SkillUpgradeConf {
  DESCRIBED(FlashStormUpgradeConf)
};

struct FollowSupportConf : SkillConf {
  DESCRIBED(FollowSupportConf)
};

struct ProductionConf : SkillConf {
  DESCRIBED(ProductionConf)
};

struct RockFallConf : SkillConf {
  DESCRIBED(RockFallConf)
};

struct RockFallUpConf : SkillUpgradeConf {
  DESCRIBED(RockFallUpConf)
};

struct Shockwave_01Conf : SkillConf {
  DESCRIBED(Shockwave_01Conf)
};

struct StonebowlerConf : SkillConf {
  DESCRIBED(StonebowlerConf)
};

struct StonebowlerUpgradeConf : SkillUpgradeConf {
  DESCRIBED(StonebowlerUpgradeConf)
};

struct Summon_01Conf : SkillConf {
  DESCRIBED(Summon_01Conf)
};

struct SupportCallConf : SkillConf {
  DESCRIBED(SupportCallConf)
};

struct SupportCallUpgradeConf : SkillUpgradeConf {
  DESCRIBED(SupportCallUpgradeConf)
};

struct ThunderstrikeConf : SkillConf {
  DESCRIBED(ThunderstrikeConf)
};

struct WhirlwindConf : SkillConf {
  DESCRIBED(WhirlwindConf)
};

struct WhirlwindUpgradeConf : SkillUpgradeConf {
  DESCRIBED(WhirlwindUpgradeConf)
};

struct Whirlwind_01Conf : SkillConf {
  DESCRIBED(Whirlwind_01Conf)
};

struct Whirlwind_02Conf : SkillConf {
  DESCRIBED(Whirlwind_02Conf)
};

}  // namespace Conf
