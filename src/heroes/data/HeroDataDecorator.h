// The rows that a hero's unit reads at every step, looked up once and again at each change of the
// hero's record.
#pragma once

#include "core/patterns/QelObserverProxy.h"

struct HeroData;
namespace Conf {
struct HeroConf;
struct HeroUpgradeConf;
struct RockFallConf;
struct RockFallUpConf;
struct SkillConf;
struct SkillUpgradeConf;
}  // namespace Conf

namespace QuvData {

struct HeroDataDecorator : Gof::IQelObserver {
  ~HeroDataDecorator() override;
  virtual void InitConfs();
  void OnDataChanged() override { InitConfs(); }

  void SetHero(const std::shared_ptr<HeroData>& hero);  // follows this one from now on
  const std::shared_ptr<Conf::HeroConf>& HeroCnf() const { return mHeroCfg; }
  const std::shared_ptr<Conf::HeroUpgradeConf>& HeroUpCnf() const { return mHeroUpCfg; }
  const std::shared_ptr<Conf::SkillConf>& SkillCnf() const { return mSkillCfg; }
  const std::shared_ptr<Conf::SkillUpgradeConf>& SkillUpCnf() const { return mSkillUpCfg; }

 protected:
  std::weak_ptr<HeroData> mHero;  // which holds this
  std::shared_ptr<Conf::HeroConf> mHeroCfg;
  std::shared_ptr<Conf::HeroUpgradeConf> mHeroUpCfg;
  std::shared_ptr<Conf::SkillConf> mSkillCfg;
  std::shared_ptr<Conf::SkillUpgradeConf> mSkillUpCfg;
  DESCRIBED(HeroDataDecorator)
};

// Of the hero who makes rocks fall.
struct OctavianDecorator : HeroDataDecorator {
  void InitConfs() override;
  std::shared_ptr<Conf::RockFallConf> RockCnf() const;  // none while it has another skill
  std::shared_ptr<Conf::RockFallUpConf> RockUpCnf() const;
  DESCRIBED(OctavianDecorator)
};

}  // namespace QuvData
