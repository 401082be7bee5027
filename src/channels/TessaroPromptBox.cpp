#include "channels/TessaroPromptBox.h"

namespace Tessaro {

DESCRIBE(TessaroPromptBox, Component) {}

DESCRIBE(TessaroPromptBox::ResRef) {}

}  // namespace Tessaro
