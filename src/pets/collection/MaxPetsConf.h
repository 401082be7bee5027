// How many pets a line-up has in each kind of battle; and texts that come with the program.
#pragma once

namespace ZVTools {
struct CustomTextData;
}  // namespace ZVTools

namespace QelPet {

struct MaxPetsConf {
  int MaxPvpPets = 0;
  int MaxChampionPets = 0;
  int MaxCrossChampionPets = 0;
  DESCRIBED(MaxPetsConf)
};

struct LocalJsonDesc {
  std::vector<std::shared_ptr<ZVTools::CustomTextData>> desc_list;
  DESCRIBED(LocalJsonDesc)
};

}  // namespace QelPet
