#include "config/modes/NewTutorialsTemplateConf.h"

namespace Conf {

DESCRIBE(NewTutorialsTemplateConf) {}

}  // namespace Conf
