#include "heroes/data/HeroDataDecorator.h"

namespace QuvData {

DESCRIBE(HeroDataDecorator, Gof::IQelObserver) {}

DESCRIBE(OctavianDecorator, HeroDataDecorator) {}

}  // namespace QuvData
