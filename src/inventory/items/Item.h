// One item that a player owns, or a sample of one that is only shown. Its table row says what it
// is; the class below Item that the row names says what it can do. The bag, the hero that wears it
// and the windows share the object.
#pragma once

#include "config/core/EConfig.h"

struct HeroData;
struct IFindHeroData;
struct IFindSmithData;
struct ItemConfig;

namespace Gof {
class QelObserverProxy;
}  // namespace Gof

namespace Inv {

struct SmithData;

// What an item adds to one attribute of its wearer.
struct Item_Benefit {
  EConfig::Attrs att = EConfig::Attrs::hp;
  float bsVal = 0;     // base
  float upVal = 0;     // by its level
  float extraVal = 0;  // found by chance
  int smVal = 0;       // by smithing

  float TVal() const { return LegacyTVal() + extraVal; }
  float LegacyTVal() const { return bsVal + upVal + float(smVal); }
  DESCRIBED(Item_Benefit)
};

enum class Item_CType : int { None = 0, Moved = 1, Placed = 2 };

// Gains experience when others are given up for it.
struct ISacrifice {
  virtual ~ISacrifice() = default;
  virtual int GetCurrentExp() const = 0;
  virtual int GetUpgradeExp() const = 0;
  DESCRIBED(ISacrifice)
};

struct Item {
  using CType = Item_CType;
  using Benefit = Item_Benefit;
  using BenefitList = std::vector<std::shared_ptr<Benefit>>;

  static constexpr int InTheBag = 0, InTheHero = 1, InTheWallet = 2;

  std::string item_guid;
  std::string item_code;
  int level = 0;
  int place = InTheBag;
  int position = 0;  // the cell in the bag
  int stack = 0;
  int add_stack = 0;  // what the last merge into the bag brought

  virtual ~Item() = default;

  virtual bool IsValid() const { return true; }
  virtual void CopyProperties(const Item& cIt);  // plain fields that both have
  virtual void SetLevel(int /*lv*/) {}
  virtual BenefitList LegacyBenefits() const;
  virtual std::shared_ptr<ItemConfig> ItCf() const;  // its table row, looked up once
  virtual void ItCf(const std::shared_ptr<ItemConfig>& row);
  virtual bool CanEnhanced() const { return false; }
  virtual bool CanDecomposed() const { return false; }
  virtual std::string PropertyDesc(const std::string& spProp, const std::string& spLine) const;
  virtual bool HasItemCfx() const { return false; }  // worn visibly
  virtual bool IsBeConsumed() const;                 // may be used up without regret
  virtual bool CanAddToBag() const { return true; }
  virtual int CalculatePlace() const { return place; }
  virtual EConfig::Parts EquipParts() const;
  virtual int EquipHeroId() const { return -1; }
  virtual bool CanEquip() const { return false; }
  virtual bool IsHeroCanEquip(int /*hid*/) const { return false; }
  virtual BenefitList CalculateBenefits() const;
  virtual std::string TgtHeroCode() const;

  BenefitList Benefits() const;  // with smithing
  static std::shared_ptr<Benefit> FindBenefitByAtt(const BenefitList& srcLst, EConfig::Attrs at);
  static void AddSmBenefitToList(BenefitList& srcLst, EConfig::Attrs att, int aVal);

  std::shared_ptr<SmithData> SmData() const;
  int SmLevel() const;
  bool CanSmith() const;
  std::shared_ptr<HeroData> HData() const;  // who wears it
  void SetISmithData(const std::shared_ptr<IFindSmithData>& finder) { mSmithFinder = finder; }
  void SetIHeroData(const std::shared_ptr<IFindHeroData>& finder) { mHeroFinder = finder; }

  const std::shared_ptr<Gof::QelObserverProxy>& Observer();
  void Notify();
  Event<const Item&>& sOnDataChanged() { return mDataChanged; }
  void NotifyDataChanged();

  bool IsIntegrate() const { return mIntegrate; }
  void IsIntegrate(bool integrate) { mIntegrate = integrate; }
  CType OpType() const { return mOpType; }
  void OpType(CType type) { mOpType = type; }
  bool IsSample() const { return mSample; }
  void IsSample(bool sample) { mSample = sample; }

  static std::shared_ptr<Item> NewInstance(const Type& type);  // none for what is no item
  static std::shared_ptr<Item> Clone(const Item& srcIt);       // the same class, nothing copied

 protected:
  static std::shared_ptr<Benefit> BenefitOf(BenefitList& list, EConfig::Attrs att);  // or a new one

 private:
  Event<const Item&> mDataChanged;
  bool mIntegrate = false;
  CType mOpType = CType::None;
  mutable std::shared_ptr<ItemConfig> mItCf;
  bool mSample = false;
  std::shared_ptr<Gof::QelObserverProxy> mObserver;
  std::weak_ptr<IFindSmithData> mSmithFinder;  // the player
  std::weak_ptr<IFindHeroData> mHeroFinder;
  DESCRIBED(Item)
};

}  // namespace Inv
