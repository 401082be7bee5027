// A step of the guides of one category.
#pragma once

namespace Conf {

struct NewTutorialsTemplateConf {
  int id = 0;
  std::string category;
  std::string action;  // "ClickButton", "SelectBuilding", "ShowAvatar", "SelectResearchCard"
  // What names a column of the guide's row ("factor_1") stands for its value.
  std::string args_1, args_2, args_3, args_4, args_5;
  DESCRIBED(NewTutorialsTemplateConf)
};

}  // namespace Conf
