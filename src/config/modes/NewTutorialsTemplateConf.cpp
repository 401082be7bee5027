/*
 * Lists the fields of a guide step for table reading.
 */
#include "config/modes/NewTutorialsTemplateConf.h"

namespace Conf {

DESCRIBE(NewTutorialsTemplateConf) {
  FIELDS(id, category, action, args_1, args_2, args_3, args_4, args_5);
}

}  // namespace Conf
