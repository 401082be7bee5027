// Where the player puts his heroes on the roads of the mimic war. He changes the list in the shared
// summary, which the battle is started with.
#pragma once

#include "modes/hero_war/MimicWarManagerUI.h"

struct HeroData;

namespace MimicWar {

class MimicHeroIcon;
class MimicPathSelector;

class MimicWarSettingsUI : public Component, public Gof::IQelObserver {
 public:
  using SummaryDlg = Delegate<void(const std::shared_ptr<MimicSummaryData>&)>;

  static constexpr const char* cResName = "MimicWarSettingsUI";

  std::vector<Ref<MimicPathSelector>> paths;
  Ref<Node> pfbHeroIcon;  // its parent holds the heroes without a road
  float xOffset = 80;     // between heroes on a road
  Ref<Node> goHint;       // while a hero is dragged off a road
  MimicWarManagerUI_UIPlayerRef player, oppo;
  int maxWarAvatar = 5;   // heroes in all
  int maxPathAvatar = 3;  // on one road

  static Ref<MimicWarSettingsUI> Instance();  // one that was opened on its own, or none
  static Ref<MimicWarSettingsUI> Open();
  void OnCloseClick(Node* go);

  void Init();
  void InitData(const SummaryDlg& dlg);
  const std::shared_ptr<MimicSummaryData>& Data() const { return mData; }  // none at first
  void OnPlayerDataReceived(const std::shared_ptr<MimicSummaryData>& dt);
  void OnHeroSelectorReceived(MimicPathSelector* sel);
  void OnHeroIconDrag(MimicHeroIcon* icon);
  void OnDataChanged() override;

  void InitHeros();
  Ref<Node> NewHeroIcon(const std::shared_ptr<HeroData>& dt, Node* tRoot);
  void RefreshIconsUI();
  void RefreshSelectorHeros();
  void RefreshRoadHeros(Node* pTsf, int road);
  std::shared_ptr<MimicAvatar> FindAvatar(int hid) const;
  int GetPathAvatar(int road) const;
  Ref<MimicHeroIcon> FindHeroIcon(const std::shared_ptr<HeroData>& dt) const;
  Ref<MimicHeroIcon> FindHeroIcon(int hid) const;
  void RefreshPlayerUIs(const std::shared_ptr<MimicSummaryData>& dt);
  void RefreshPlayerUI(PlayerAvatar* ui, const std::shared_ptr<MimicPlayerData>& dt);
  void RefreshStatus() {}

 private:
  void SetupUI();

  std::vector<Ref<MimicHeroIcon>> mIcons;
  std::shared_ptr<MimicSummaryData> mData;
  SummaryDlg mDataDlg;
  DESCRIBED(MimicWarSettingsUI)
};

}  // namespace MimicWar
