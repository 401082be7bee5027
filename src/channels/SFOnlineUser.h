/*
 * Declares a plain described record that has no base class.
 */
#pragma once

struct SFOnlineUser {
  DESCRIBED(SFOnlineUser)
};
