// The guides of a mission that is first to build and then to upgrade something: one for each
// category.
#pragma once

#include "tutorial/RecAchArrowRoot.h"

namespace QelTut {

class MixedGuildCollection : public RecAchArrowRoot::GuildCollection {
 public:
  // One that is there already stays; none is allowed.
  void SetCategoryGuildCollection(const std::string& category, const RecAchArrowRoot::Guild& cc) {
    mDict.add(category, cc);
  }
  RecAchArrowRoot::Guild GetGuildCollectionByCategory(const std::string& category) const {
    return mDict.get(category);
  }

 private:
  Dictionary<std::string, RecAchArrowRoot::Guild> mDict;
};

}  // namespace QelTut
