/*
 * Declares three separate interfaces, which PlayerData implements together; code that needs one
 * kind of lookup can depend on that one alone.
 */
#pragma once

struct IFindHeroData {
  /* Virtual, so that deleting an implementation through this interface runs the destructor of the
     real type. The other two interfaces keep the same rule. */
  virtual ~IFindHeroData() = default;
  DESCRIBED(IFindHeroData)
};

struct IFindItemData {
  virtual ~IFindItemData() = default;
  DESCRIBED(IFindItemData)
};

struct IFindSmithData {
  virtual ~IFindSmithData() = default;
  DESCRIBED(IFindSmithData)
};
