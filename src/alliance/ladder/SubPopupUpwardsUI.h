// The ladder's page in the window of the alliances. It asks for the player's place and shows the
// view that fits; after a change of level that view comes first, once.
#pragma once

#include "engine/object/Component.h"

class GetUpwardDataEvent;
class Node;
class UpwardsCongratulationViewUI;
class UpwardsDemotionViewUI;
class UpwardsDetailUI;
class UpwardsNoLadderViewUI;
class UpwardsNormalViewUI;
class UpwardsNotStartViewUI;
struct LadderConfgData;
struct LadderConfig;
struct LadderData;
struct UpwardsStateData;

class SubPopupUpwardsUI : public Component {
 public:
  enum class DataState : int {
    None = -100,
    NotStart = -1,
    NotInLeaderBoard = -2,
    NoChanged = -3,  // the data held is still right
    NeedRefresh = 0
  };
  enum class UIState : int {
    None = 0,
    NotStart = 1,
    WaitData = 2,
    NoLadder = 3,
    Init = 4,
    Reload = 5,
    CreateRankUIs = 6,
    Done = 7
  };
  // The views.
  struct TopUIRef {
    Ref<Node> rootWait;
    Ref<UpwardsNotStartViewUI> rootNotStart;
    Ref<UpwardsNoLadderViewUI> rootNoUpwards;
    Ref<UpwardsNormalViewUI> rootNormal;
    Ref<UpwardsDetailUI> rootDetail;
    Ref<UpwardsCongratulationViewUI> rootCongratulation;
    Ref<UpwardsDemotionViewUI> rootDemotion;
    DESCRIBED(TopUIRef)
  };

  float m_GetDataInterval = 30;  // seconds for which data is used again
  TopUIRef topRefs;

  static SubPopupUpwardsUI* sInstance();

  void Open();
  void OpenWithRefresh();  // asks in any case
  void OpenCongratulation(const std::shared_ptr<UpwardsStateData>& upData);
  void OpenDemotion(const std::shared_ptr<UpwardsStateData>& upData);
  void OpenNormal();
  void Close();
  const std::shared_ptr<LadderConfig>& CurrentConfig() const { return mCurCfg; }
  const std::shared_ptr<LadderConfig>& NextConfig() const { return mNextCfg; }  // none at the top

  void OnNormalClick();
  void OnWaitClick();
  void OnDetailClick();
  void OnNotStartClick();
  void OnNoLadderClick();

  void onWake() override;
  void onFrame() override;

 private:
  void HideAll();
  void RequestData();
  void Take(GetUpwardDataEvent& answered);

  UIState mState = UIState::None;
  std::shared_ptr<LadderConfgData> mLdrCfg;
  std::shared_ptr<LadderData> mLdrData;
  float mLastTimeGetUpwardData = 0;  // real time
  std::shared_ptr<LadderConfig> mCurCfg, mNextCfg;
  DESCRIBED(SubPopupUpwardsUI)
};
