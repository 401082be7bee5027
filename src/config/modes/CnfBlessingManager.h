// The older managers of the blessings, one for each table. BleesingConfigManager has taken their
// place.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

// Declares a holder struct and a manager for each of four blessing tables. The manager shares
// ownership of its holder with whoever copies the pointer from GetConfig. The row types are only
// declared here, which is enough for lists of shared pointers; code that reads the fields of a row
// needs BlessingData.h. ParseServerConf sets the holder, and Clear lets go of it.
struct BlessingCategoryData;
struct BlessingData;
struct BlessingExpData;
struct GodData;

struct CnfBlessing {
  Rows<BlessingData> cnf_blessing;
  DESCRIBED(CnfBlessing)
};

class CnfBlessingManager : public BaseConf<CnfBlessingManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_blessing";

  void ParseServerConf(const std::string& bts) override;
  // Gives up only the manager's own share: the rows live on while a caller still holds them.
  void Clear() { cnf = nullptr; }

  // This refers to the member itself, so it changes with the next parse or Clear. Copy the pointer
  // to keep one set of rows; it is null before the first parse.
  const std::shared_ptr<CnfBlessing>& GetConfig() const { return cnf; }
  std::shared_ptr<BlessingData> GetData(const std::string& id);

 private:
  std::shared_ptr<CnfBlessing> cnf;
  DESCRIBED(CnfBlessingManager)
};

struct CnfBlessingCategory {
  Rows<BlessingCategoryData> cnf_blessing_category;
  DESCRIBED(CnfBlessingCategory)
};

class CnfBlessingCategoryManager : public BaseConf<CnfBlessingCategoryManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_blessing_category";

  void ParseServerConf(const std::string& bts) override;
  void Clear() { cnf = nullptr; }

  const std::shared_ptr<CnfBlessingCategory>& GetConfig() const { return cnf; }
  // The list is the caller's own to sort or shorten, but its rows are shared with the table.
  Rows<BlessingCategoryData> GetCategoryDatas(const std::string& category);

 private:
  std::shared_ptr<CnfBlessingCategory> cnf;
  DESCRIBED(CnfBlessingCategoryManager)
};

struct CnfBlessingExp {
  Rows<BlessingExpData> cnf_blessing_exp;
  DESCRIBED(CnfBlessingExp)
};

class CnfBlessingExpManager : public BaseConf<CnfBlessingExpManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_blessing_exp";

  void ParseServerConf(const std::string& bts) override;
  void Clear() { cnf = nullptr; }

  const std::shared_ptr<CnfBlessingExp>& GetConfig() const { return cnf; }
  std::shared_ptr<BlessingExpData> GetData(int quality);

 private:
  std::shared_ptr<CnfBlessingExp> cnf;
  DESCRIBED(CnfBlessingExpManager)
};

struct CnfBlessingPrice {
  Rows<GodData> cnf_blessing_price;
  DESCRIBED(CnfBlessingPrice)
};

class CnfBlessingPriceManager : public BaseConf<CnfBlessingPriceManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_blessing_price";

  void ParseServerConf(const std::string& bts) override;
  void Clear() { cnf = nullptr; }

  // There is no lookup by rank or name here, so readers of the gods go through this list
  // themselves.
  const std::shared_ptr<CnfBlessingPrice>& GetConfig() const { return cnf; }

 private:
  std::shared_ptr<CnfBlessingPrice> cnf;
  DESCRIBED(CnfBlessingPriceManager)
};

}  // namespace Conf
