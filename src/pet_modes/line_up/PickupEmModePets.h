// A line-up that is being picked: which pet stands in which place.
#pragma once

namespace QelPet {
struct BattlePet;
struct PetItem;
}  // namespace QelPet

namespace QelPet {

struct PickupEmModePets {
  using Entries = std::vector<std::shared_ptr<BattlePet>>;
  using Items = std::vector<std::shared_ptr<PetItem>>;

  std::shared_ptr<Entries> pets = std::make_shared<Entries>();  // may be shared with a side

  void AddPet(const std::string& pet_id, int mode);
  void RemovePet(const std::string& pet_id);
  std::shared_ptr<BattlePet> GetPet(const std::string& pet_id) const;
  static bool HasPet(const Items* items, const std::string& pet_id);
  void ClearInvalidPets(int maxNum);
  const Entries& CheckBattlePets(const Items* items);  // without those that are not owned
  int CurPickupNum(int maxNum);
  void SetBattlePets(const Items* items);
  bool IsChanged() const { return mChanged; }
  void IsChanged(bool changed) { mChanged = changed; }

 private:
  bool mChanged = false;
  DESCRIBED(PickupEmModePets)
};

}  // namespace QelPet
