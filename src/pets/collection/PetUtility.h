// Lists of items that pets cost, and item rows out of the older text tables.
#pragma once

namespace Inv {
struct Item;
}  // namespace Inv

namespace QelPet {

struct CsvPetItem;
struct CsvPetSoul;
struct PetItemConf;
struct PetSoulConf;

struct PetUtility {
  using Items = std::vector<std::shared_ptr<Inv::Item>>;

  static void AddItemToListEx(Items& srcLst, const std::string& cd, int stack);  // if there is such
  static std::vector<std::shared_ptr<PetItemConf>> CopyCsvToPetItemList(
      const std::vector<std::shared_ptr<CsvPetItem>>& lst);
  static std::vector<std::shared_ptr<PetSoulConf>> CopyCsvToPetSoulList(
      const std::vector<std::shared_ptr<CsvPetSoul>>& lst);
  DESCRIBED(PetUtility)
};

}  // namespace QelPet
