// The attacks of both alliances in one war, counted.
#pragma once

#include "engine/object/Component.h"

// Declares a component whose widget references are grouped in nested records, so that both sides
// share one type for the header and one for the column of numbers. The panel shares ownership of
// the war's record, which therefore stays alive between two redraws.
class Image;
class Label;
namespace EWarData {
struct BattleResultDetailData;
struct TeamOverview;
}  // namespace EWarData

namespace EWar {

class EWarBattleOverview : public Component {
 public:
  struct UITeamRef {
    Ref<Label> txtName;
    Ref<Image> sprFlag;
    DESCRIBED(UITeamRef)
  };
  struct UITitleRef {
    UITeamRef myTeam, oppoTeam;
    Ref<Label> txtScores;
    DESCRIBED(UITitleRef)
  };
  struct UIResultRef {
    Ref<Label> txtAll, txtWin, txtLost, txtLeft;
    Ref<Label> txtStar3, txtStar2, txtStar1;
    Ref<Label> txtPBattle, txtAvgRate;
    Ref<Label> txtOptTime;  // may be missing

    void RefreshUI(const EWarData::TeamOverview& dt);
    DESCRIBED(UIResultRef)
  };

  UITitleRef title;
  // These are the columns of numbers; the members of the same names inside title hold name and
  // flag.
  UIResultRef myTeam, oppoTeam;

  void Init(const std::shared_ptr<EWarData::BattleResultDetailData>& dt);
  void RefreshUI();

 private:
  std::shared_ptr<EWarData::BattleResultDetailData> mData;
  DESCRIBED(EWarBattleOverview)
};

}  // namespace EWar
