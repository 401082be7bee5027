#include "l10n/LangConf.h"

namespace Conf {

DESCRIBE(LOrderAttribute) {}

DESCRIBE(LangConf) {}

DESCRIBE(LangHelp) {}

DESCRIBE(UJsonLang) {}

}  // namespace Conf
