#include "boot/EMailManager.h"

DESCRIBE(EMailManager, BaseEmail) {}

DESCRIBE(UIUserData, Component) {}

DESCRIBE(UpdateDTEvent, ZVSnsEvent) {}

DESCRIBE(UpdateEmailEvent, ZVSnsEvent) {}
