// Who knows the items, the smithing and the heroes of a player. Items and heroes ask through these,
// so that they need not know the player's record, which implements all three.
#pragma once

struct HeroData;

namespace Inv {
struct Item;
struct SmithData;
}  // namespace Inv

struct IFindItemData {
  virtual ~IFindItemData() = default;
  virtual std::shared_ptr<Inv::Item> GetItemData(const std::string& guid) const = 0;
  DESCRIBED(IFindItemData)
};

struct IFindSmithData {
  virtual ~IFindSmithData() = default;
  virtual std::shared_ptr<Inv::SmithData> GetSmithData(const std::string& guid) const = 0;
  DESCRIBED(IFindSmithData)
};

struct IFindHeroData {
  virtual ~IFindHeroData() = default;
  virtual std::shared_ptr<HeroData> GetHeroData(const std::string& guid) const = 0;  // who wears it
  DESCRIBED(IFindHeroData)
};
