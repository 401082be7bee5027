#include "boot/AgreementManager.h"

DESCRIBE(AgreementManager, Component) {}

DESCRIBE(AgreementManager_AgreementConf) {}
