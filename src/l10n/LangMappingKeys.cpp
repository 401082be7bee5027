#include "l10n/LangMappingKeys.h"

namespace Conf {

DESCRIBE(LangMappingKeys) {}

}  // namespace Conf
