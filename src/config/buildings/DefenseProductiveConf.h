// What a defence gives for a while once it has been filled.
#pragma once

namespace Conf {

struct DefenseProductiveConf {
  std::string name;  // a text key
  std::string productive_id;
  std::string productive_type;
  int build_type = 0;  // object id of the building
  int fill_type = 0;
  int fill_amount = 0;
  int effect_time = 0;
  int damage_val = 0, range_val = 0;  // in hundredths
  std::string ui_effect_name;
  DESCRIBED(DefenseProductiveConf)
};

}  // namespace Conf
