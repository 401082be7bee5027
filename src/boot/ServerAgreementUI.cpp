#include "boot/ServerAgreementUI.h"

DESCRIBE(ServerAgreementUI, ServerAnnounceLog) {}

DESCRIBE(ServerAgreementUI::AgreementData, ServerAnnounceLog_AnnounceData) {}
