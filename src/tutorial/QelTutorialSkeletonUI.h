// The column of missions on the home screen. It can slide out of the way; a hand points at it now
// and then while the player is new. The full list in the window is a kind of it with larger cards.
#pragma once

#include "engine/object/Component.h"
#include "tutorial/QelTutorialData.h"

class Image;
class Label;
class TweenPosition;

namespace QelTut {

class QelSkeletonTutorialCard;

class QelTutorialSkeletonUI : public Component,
                              public Gof::IQelObserver,
                              public IMissionDataObserver {
 public:
  enum class HandSk : int { Show = 0, Hide = 1 };  // in view or slid out

  static constexpr const char* cSkeletonName = "QelTutorialSkeletonUI";  // its template

  int maxMission = -1;  // cards; 0 and below have no limit
  // Inside a grid, and that inside a scroll panel.
  Ref<QelSkeletonTutorialCard> pfbCard;
  Ref<TweenPosition> moveArrow;  // slides it out
  bool is_left_hide = false;     // to the left
  Ref<Image> sprLeftArrow, sprRightArrow;
  Ref<Node> goHintBar;     // with the hand; may be none
  float hintDuration = 0;  // seconds

  // The open panel of that class; made from its template when there is none. Without data nothing
  // opens.
  template <class T>
  static T* Open(const std::shared_ptr<QelTutorialData>& dt, const std::string& resName,
                 Node* tRoot) {
    return static_cast<T*>(Open(typeOf<T>(), dt, resName, tRoot));
  }
  template <class T>
  static T* Instance() {
    return static_cast<T*>(Instance(typeOf<T>()));
  }

  void OnDataChanged() override;
  void OnMissionDataChanged(const std::shared_ptr<QelMissionData>& dt) override;
  void onFrame() override;
  virtual std::vector<std::shared_ptr<QelMissionData>> ActivityMissions();

  void SetData(const std::shared_ptr<QelTutorialData>& dt);
  void RefreshUI();
  void OnUpdateLanguage() { RefreshUI(); }
  void RefreshHint();
  void OnHideHint();
  void OnCloseClick();
  void OnMoveArrowClick();
  void OnShowDetailClick();

  void onStart() override;
  void onDestroy() override;

 private:
  static constexpr const char* cMaxTownLevelForTutorial = "MaxTownLevelForTutorial";
  static constexpr const char* cAutoHintDuration = "AutoHintDuration";
  static inline Static<std::vector<Ref<QelTutorialSkeletonUI>>> sCachedInsts;

  static QelTutorialSkeletonUI* Open(const Type& type, const std::shared_ptr<QelTutorialData>& dt,
                                     const std::string& resName, Node* tRoot);
  static QelTutorialSkeletonUI* Instance(const Type& type);
  const std::vector<Ref<QelSkeletonTutorialCard>>& CachedCards();  // without destroyed ones
  void ClearCardsData();
  void HideAllCards(int start);
  void RearrangeCards();

  float mWaitingDuration = 1;  // seconds from hint to hint
  bool mAutoHint = false;
  float mHintElapseTime = 0, mShowElapseTime = 0;
  HandSk mHdState = HandSk::Show;
  std::shared_ptr<QelTutorialData> mData;
  std::vector<Ref<QelSkeletonTutorialCard>> mCards;
  DESCRIBED(QelTutorialSkeletonUI)
};

class QelTutorialUI : public QelTutorialSkeletonUI {
 public:
  static constexpr const char* cUIName = "QelTutorialUI";
  static void Close();
  DESCRIBED(QelTutorialUI)
};

}  // namespace QelTut
