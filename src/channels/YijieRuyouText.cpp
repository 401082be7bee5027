#include "channels/YijieRuyouText.h"

namespace QuvSP {

DESCRIBE(YijieRuyouText, Component) {}

}  // namespace QuvSP
