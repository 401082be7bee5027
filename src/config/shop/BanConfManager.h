// Words that nobody may write: they turn into asterisks, or a name that holds one is refused.
#pragma once

#include <regex>

#include "config/core/BaseConf.h"

namespace Conf {

struct BanConf {
  int id = 0;
  std::string ban_string;
  DESCRIBED(BanConf)
};

class BanConfManager : public BaseConf<BanConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_ban_strings";

  void ParseServerConf(const std::string& bts) override;

  // All words, or only the first one that occurs.
  std::string GetBanStringEx(const std::string& input, bool isRecursion);
  bool ContainsBanString(const std::string& input);
  std::string GetBanString(const std::string& input);  // only what stands in lower case
  // All words, joined with "|". These two are made once and know no later words.
  std::string CachedBanString();
  const std::wregex& CachedBanRegex();  // whatever the case of the letters

 private:
  std::vector<BanConf> mBanCfgs;  // in lower case
  std::string mCachedBanString;
  std::optional<std::wregex> mCachedReg;
  DESCRIBED(BanConfManager)
};

}  // namespace Conf
