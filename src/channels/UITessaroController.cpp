#include "channels/UITessaroController.h"

namespace Tessaro {

DESCRIBE(UITessaroController, Component) {}

}  // namespace Tessaro
