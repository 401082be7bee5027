/*
 * Looks up the table rows of one hero and keeps them for quick reading. SetHero registers with the
 * hero's proxy, and each Notify there runs InitConfs again. The hero is held weakly because it
 * holds the decorator itself; a strong pointer back would keep both alive for good.
 */
#include "heroes/data/HeroDataDecorator.h"

#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "config/units/HeroSkillConfManager.h"
#include "config/units/SkillConf.h"
#include "heroes/data/HeroData.h"

namespace QuvData {

DESCRIBE(HeroDataDecorator, Gof::IQelObserver) {}

HeroDataDecorator::~HeroDataDecorator() {
  if (const auto hero = mHero.lock()) hero->Observer()->RemoveObserver(this);
}

void HeroDataDecorator::InitConfs() {
  const auto hero = mHero.lock();
  if (!hero) return;
  mHeroCfg = Conf::HeroConfManager::Instance()->GetConf(static_cast<QELObjectID>(hero->objectID));
  mHeroUpCfg = mHeroCfg ? mHeroCfg->upgradeData.find(hero->level) : nullptr;
  mSkillCfg =
      mHeroCfg ? Conf::HeroSkillConfManager::Instance()->GetData(mHeroCfg->skillID) : nullptr;
}

void HeroDataDecorator::SetHero(const std::shared_ptr<HeroData>& hero) {
  if (const auto old = mHero.lock()) old->Observer()->RemoveObserver(this);
  mHero = hero;
  // InitConfs is virtual, so a derived decorator loads its own rows here too.
  InitConfs();
  if (hero) hero->Observer()->AddObserver(this);
}

DESCRIBE(OctavianDecorator, HeroDataDecorator) {}

void OctavianDecorator::InitConfs() {
  // The base has to run first, because RockCnf casts the mSkillCfg that it fills.
  HeroDataDecorator::InitConfs();
  const auto hero = mHero.lock();
  const auto skill = RockCnf();
  if (hero && skill) mSkillUpCfg = skill->upgradeData.find(hero->SkillLevel());
}

std::shared_ptr<Conf::RockFallConf> OctavianDecorator::RockCnf() const {
  return std::dynamic_pointer_cast<Conf::RockFallConf>(mSkillCfg);
}

std::shared_ptr<Conf::RockFallUpConf> OctavianDecorator::RockUpCnf() const {
  return std::dynamic_pointer_cast<Conf::RockFallUpConf>(mSkillUpCfg);
}

}  // namespace QuvData
