#pragma once

struct IConsumer {
  virtual ~IConsumer() = default;
  DESCRIBED(IConsumer)
};
