#include "l10n/LangConfManager.h"

namespace Conf {

DESCRIBE(LangConfManager, Conf::AConf) {}

}  // namespace Conf
