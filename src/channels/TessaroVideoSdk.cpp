#include "channels/TessaroVideoSdk.h"

namespace Tessaro {

DESCRIBE(TessaroVideoSdk, Component) {}

}  // namespace Tessaro
