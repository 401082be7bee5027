/*
 * Declares the agreement window and its data, both extending their announcement counterparts.
 */
#pragma once

#include "boot/ServerAnnounceLog.h"

class ServerAgreementUI : public ServerAnnounceLog {
 public:
  struct AgreementData : ServerAnnounceLog_AnnounceData {
    DESCRIBED(AgreementData)
  };
  DESCRIBED(ServerAgreementUI)
};
