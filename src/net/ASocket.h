/*
 * Declares the chat socket's base, its state type and its listener.
 */
#pragma once

namespace ZVChat {

enum class SK_STATUS : int {};

struct ASocket {
  virtual ~ASocket() = default;
  DESCRIBED(ASocket)
};

struct RefListener {
  DESCRIBED(RefListener)
};

}  // namespace ZVChat
