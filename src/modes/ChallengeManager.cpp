#include "modes/ChallengeManager.h"

namespace Pvp {

DESCRIBE(ChallengeManager, AbstractManager) {}

}  // namespace Pvp
