#pragma once

namespace Conf {

enum class RepressCategory : int {};

struct JobRepressConf {
  DESCRIBED(JobRepressConf)
};

struct RepressLevelConf {
  DESCRIBED(RepressLevelConf)
};

}  // namespace Conf
