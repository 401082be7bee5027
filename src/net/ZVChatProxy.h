/*
 * Declares ZVChatProxy, with nothing but the DESCRIBED macro in it.
 */
#pragma once

struct ZVChatProxy {
  DESCRIBED(ZVChatProxy)
};
