/*
 * Declares the SocketMessageCenter component, its int-backed status enum and its network-error
 * types.
 */
#pragma once

#include "engine/object/Component.h"

/* Lets the class alias NetErrConf before the struct is defined below it. */
struct SocketMessageCenter_NetErrConf;

class SocketMessageCenter : public Component {
 public:
  enum class SK_STATUS : int {};
  using NetErrConf = SocketMessageCenter_NetErrConf;
  struct NetErrData {
    DESCRIBED(NetErrData)
  };
  DESCRIBED(SocketMessageCenter)
};

struct SocketMessageCenter_NetErrConf {
  DESCRIBED(SocketMessageCenter_NetErrConf)
};
