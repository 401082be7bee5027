// The base of rows from which a guide can be made: arrows that lead the player to a button or a
// building. The steps take their arguments from here, by the columns' names.
#pragma once

#include "config/core/Rows.h"

namespace Conf {

struct ATutConf {
  int force = 0;  // above 0 nothing else can be touched
  std::string factor_1, factor_2, factor_3, factor_4, factor_5;

  virtual ~ATutConf() = default;
  // All columns whose names begin with "factor_", also those of the derived class.
  const Dictionary<std::string, std::string>& Args() const;

 private:
  Parsed<Dictionary<std::string, std::string>> mArgs;
  DESCRIBED(ATutConf)
};

}  // namespace Conf
