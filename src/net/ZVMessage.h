#pragma once

struct ZVMessage {
  virtual ~ZVMessage() = default;
  DESCRIBED(ZVMessage)
};
