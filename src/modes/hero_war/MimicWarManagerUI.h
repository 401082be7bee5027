// The screen of the mimic war. Its pages follow each other: the heroes' roads, an opponent, the
// match, the battle, its result. The roads and the battle are components of their own.
//
// Its source is split: the screen itself, _Player (the panel of one side with its buffs).
#pragma once

#include "engine/object/Component.h"
#include "modes/hero_war/MimicSummaryData.h"

class Bundle;
class ClickListener;
class Image;
class Label;
class Node;
class PlayerAvatar;
class TweenPosition;
namespace QuvLua {
class UIStatusManager;
}

namespace MimicWar {

class MimicWarReportUI;
class MimicWarSettingsUI;
struct MimicWarData;

struct MimicWarManagerUI_UIBuffRef : std::enable_shared_from_this<MimicWarManagerUI_UIBuffRef> {
  using BuffDlg = Delegate<void(const std::shared_ptr<MimicBuffer>& dt)>;

  std::shared_ptr<MimicBuffer> data;
  Ref<Image> icon;

  void SetupListener(const BuffDlg& dlg);
  void RefreshUI();
  void OnIconClick(Node* go);

 private:
  Ref<ClickListener> mListener;
  BuffDlg mDlg;
  DESCRIBED(MimicWarManagerUI_UIBuffRef)
};

// One side: portrait, name, stars and buffs.
struct MimicWarManagerUI_UIPlayerRef {
  using BufferListPtr = std::shared_ptr<MimicWarBuffers::BufferList>;

  Ref<PlayerAvatar> player;
  Ref<Label> txtName;
  Ref<Node> goStar;   // copied for each star
  Ref<Node> bfRoot;   // its pictures are the places of the buffs
  Ref<Node> comboUi;  // all buffs are the same

  // Hidden without a player; without buffs only those hide.
  void RefreshUI(const std::shared_ptr<MimicPlayerData>& dt, const BufferListPtr& buffs);
  void SetVisiable(bool bShow);
  void SetBuffVisiable(bool bShow);
  void SetPlayerData(const std::shared_ptr<MimicPlayerData>& dt);
  void InitBuffs();
  void RefreshBuffsUI(const BufferListPtr& buffs);
  void SetBufCombo();

 private:
  std::vector<std::shared_ptr<MimicWarManagerUI_UIBuffRef>> mBuffs;
  std::vector<Ref<Node>> mStars;
  DESCRIBED(MimicWarManagerUI_UIPlayerRef)
};

class MimicWarManagerUI : public Component, public Gof::IQelObserver {
 public:
  using UIPlayerRef = MimicWarManagerUI_UIPlayerRef;
  using UIBuffRef = MimicWarManagerUI_UIBuffRef;
  // The pages are groups of nodes with these names.
  enum class UIStatus : int {
    Init = 0,
    Setting = 1,
    Search = 2,
    Match = 3,
    Report = 4,
    Result = 5
  };

  static constexpr const char* cAbName = "mimicwar/mimicwar";
  static constexpr const char* cResName = "MimicWarManagerUI";

  UIPlayerRef player, oppo;
  Ref<MimicWarSettingsUI> mSettingUI;
  Ref<MimicWarReportUI> mReportUI;
  std::vector<Ref<Node>> goSettings, goReports;  // what belongs to each of the two
  Ref<Node> goSearchView;
  std::vector<Ref<Node>> goFound;  // in the search view, as soon as there is an opponent
  Ref<Label> txtSearchHint;
  Ref<Label> txtBuffHint;  // in a bubble, its parent
  Ref<Label> txtRemainTimes;
  std::vector<Ref<Label>> txtSearchNums, txtBuyBufNums;  // prices
  // What slides in with the opponent.
  std::vector<Ref<TweenPosition>> bgTws, mPlayerTws;

  static Ref<MimicWarManagerUI> Instance();  // the open one, or none
  static Ref<Node> NewUIInst(const std::string& abName, const std::string& uiName);
  static Ref<MimicWarManagerUI> Open();

  void EnterSettingUI();
  void EnterReportUI();
  void EnterRelayUI(const std::string& jstr);  // a log that was kept
  void ReturnToSettingUI();
  void RevertSearchView();
  void SetUiStatus(UIStatus sk);
  void RefreshCostNums();
  bool HasEnoughResource(Resource rType, int rNum);
  void InitButtons() {}

  void OnSearchMatch(Node* go);
  void OnEnterWarClick(Node* go);
  void OnStartMatch(Node* go);
  void OnBuyChallengeClick(Node* go);
  void OnChangeBufClick(Node* go);
  void OnBuffClick(const std::shared_ptr<MimicBuffer>& dt);
  void OnBuffHintClick();
  void OnCloseClick();

  void OnDataChanged() override;
  void OnSettingDataReceived(const std::shared_ptr<MimicSummaryData>& dt);
  void OnSearchMatchReceived(const std::shared_ptr<MimicSummaryData>& dt);
  void OnLockOpponentBufsReceived(const std::shared_ptr<MimicSummaryData>& dt);
  void OnChangeBufReceived(const std::shared_ptr<MimicSummaryData>& dt);
  void OnBuyChallengeReceived(const std::shared_ptr<MimicSummaryData>& dt);
  void OnReportDataReceived(const std::shared_ptr<MimicWarData>& dt);

  void onWake() override;

 private:
  static void SetDisplays(const std::vector<Ref<Node>>& srcLst, bool bShow);
  static void PlayTweenPositions(const std::vector<Ref<TweenPosition>>& tws, bool forward);
  void SetupUI();
  bool CountsAgain();
  void ShowSearchView();
  void Ask(const std::string& message, void (MimicWarManagerUI::*agreed)());
  void OnRevertSearchViewFinish();
  void OnConfirmClose();
  void OnBuyChallengeConfirm();
  void OnChangeBufConfirm();
  void OnShowBuyBufDialogChanged(bool state) { noBuyBufTips = state; }

  static Ref<Bundle>& sMimicAb();
  Ref<QuvLua::UIStatusManager> mUiMgr;
  bool noBuyBufTips = false;  // new buffs are bought without a question
  std::shared_ptr<MimicSummaryData> mData;
  int mDay = 0;  // on which it came
  DESCRIBED(MimicWarManagerUI)
};

}  // namespace MimicWar
