#pragma once

struct InvitationManager {
  struct InvitationData {
    DESCRIBED(InvitationData)
  };
  DESCRIBED(InvitationManager)
};
