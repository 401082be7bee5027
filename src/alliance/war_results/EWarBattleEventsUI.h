// Every battle of a war, with replays.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
namespace EWarData {
struct BattleResultDetailData;
}
namespace ZVTools {
class InfiniteScrollView;
class ScrollItem;
}  // namespace ZVTools

namespace EWar {

class EWarBattleLogCard;

class EWarBattleEventsUI : public Component {
 public:
  Ref<Label> txtMyName, txtOppoName;
  Ref<Image> sprMyFlag, sprOppoFlag;
  Ref<Label> txtScores;
  Ref<ZVTools::InfiniteScrollView> scrollView;
  // The template that Init gives to the scroll view for its cards.
  Ref<EWarBattleLogCard> pfbLogCard;

  // Activates the page itself, so the caller only has to hide the others. A null record changes
  // nothing.
  void Init(const std::shared_ptr<EWarData::BattleResultDetailData>& dt);
  void OnReplayClick(const std::string& battle_id);
  void OnLogCardCreated(ZVTools::ScrollItem* item);

 private:
  // Given to StartReplay as its callback; closes the windows that the replay replaces.
  void OnReplayStarted();
  DESCRIBED(EWarBattleEventsUI)
};

}  // namespace EWar
