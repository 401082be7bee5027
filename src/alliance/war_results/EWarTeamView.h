// The members of one alliance in a war: their attacks on one tab, their defences on the other.
#pragma once

#include "engine/object/Component.h"

class CheckBox;
class Grid;
namespace EWarData {
struct BattleResultDetailData;
}
namespace ZVTools {
class InfiniteScrollView;
}

namespace EWar {

class EWarTeamAtkCard;
class EWarTeamDefCard;
enum class EWarStatistics_TabPage : int;

class EWarTeamView : public Component {
 public:
  Ref<EWarTeamAtkCard> pfbAtkCard;
  Ref<EWarTeamDefCard> pfbDefCard;
  Ref<ZVTools::InfiniteScrollView> scrollView;
  std::vector<Ref<CheckBox>> ckTabs;  // attacks, defences

  void Init(const std::shared_ptr<EWarData::BattleResultDetailData>& dt,
            EWarStatistics_TabPage page);
  void OnCheckStateChanged(bool bChecked);

 private:
  void RefreshUI();

  std::shared_ptr<EWarData::BattleResultDetailData> mData;
  EWarStatistics_TabPage mPage{2};
  int mTabIdx = 0;
  Ref<Grid> mGrid;
  DESCRIBED(EWarTeamView)
};

}  // namespace EWar
