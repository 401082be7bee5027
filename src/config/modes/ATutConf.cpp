#include "config/modes/ATutConf.h"

namespace Conf {

DESCRIBE(ATutConf) { FIELDS(force, factor_1, factor_2, factor_3, factor_4, factor_5); }

const Dictionary<std::string, std::string>& ATutConf::Args() const { NOT_BUILT(); }

}  // namespace Conf
