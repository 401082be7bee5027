#include "heroes/data/FollowHeroDecorator.h"

namespace QuvData {

DESCRIBE(FollowHeroDecorator) {}

}  // namespace QuvData
