#include "channels/VkGameProxy.h"

DESCRIBE(MaGameBaseAPI, Component) {}

DESCRIBE(MaGameProxy, MaGameBaseAPI) {}

DESCRIBE(OdnoklassnikiWebplayerAPI, Component) {}

DESCRIBE(OkGameProxy, OdnoklassnikiWebplayerAPI) {}

DESCRIBE(VkGameBaseAPI, Component) {}

DESCRIBE(VkGameProxy, VkGameBaseAPI) {}
