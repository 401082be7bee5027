#pragma once

namespace Conf {

struct ISerialConf {
  virtual ~ISerialConf() = default;
  DESCRIBED(ISerialConf)
};

}  // namespace Conf
