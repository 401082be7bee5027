// The heroes who have dungeons of their own. It opens over the attack menu, which then lists the
// challenges of the chosen one.
#pragma once

#include "engine/object/Component.h"

class BattleChooseUI;
class Image;
enum QELObjectID : int;
namespace Conf {
struct StageConf;
}

namespace QuvUI {

class HeroDungeonCard;

class NewDungeonsUI : public Component {
 public:
  // A stage as a flag on a map.
  struct UIStageRef {
    Ref<Node> go;
    std::shared_ptr<Conf::StageConf> data;
    Ref<Image> icon;

    void RefreshUI();
    void SetStageActive();
    void SetIcon();

   private:
    bool mIsPreComplete = false;  // the stage before it
    DESCRIBED(UIStageRef)
  };

  static constexpr const char* ResName = "UIHeroDungeon";
  static constexpr const char* cArtifactKey = "ArtifactHeroes";  // of the gameplay table

  Ref<HeroDungeonCard> pfbCard;

  static Ref<NewDungeonsUI> Open(Node* root, BattleChooseUI* uiHost);
  static void Close();
  void OnCloseClick();
  void SetStageView();
  void OnStageClick(Node* go);

 private:
  Ref<BattleChooseUI> mUIHost;
  std::vector<Ref<HeroDungeonCard>> mUICards;
  std::vector<QELObjectID> mArtifactHeroes;
  DESCRIBED(NewDungeonsUI)
};

}  // namespace QuvUI
