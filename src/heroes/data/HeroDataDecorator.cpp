#include "heroes/data/HeroDataDecorator.h"

namespace QuvData {

DESCRIBE(HeroDataDecorator, Gof::IQelObserver) {}

HeroDataDecorator::~HeroDataDecorator() { NOT_BUILT(); }

void HeroDataDecorator::InitConfs() { NOT_BUILT(); }

void HeroDataDecorator::SetHero(const std::shared_ptr<HeroData>& /*hero*/) { NOT_BUILT(); }

DESCRIBE(OctavianDecorator, HeroDataDecorator) {}

void OctavianDecorator::InitConfs() { NOT_BUILT(); }

std::shared_ptr<Conf::RockFallConf> OctavianDecorator::RockCnf() const { NOT_BUILT(); }

std::shared_ptr<Conf::RockFallUpConf> OctavianDecorator::RockUpCnf() const { NOT_BUILT(); }

}  // namespace QuvData
