// The screen over a replay: time left, stars and destruction so far, speed, once more, and a hint
// at the end. Replays of pet battles use it too.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class Node;
class TextureImage;

// A picture with advice; each time the next one.
struct ReplayUI_BattleHintRef {
  Ref<Node> uiRoot;
  Ref<TextureImage> texIcon;
  Ref<Label> txtTitle, txtHint;

  void Init(const std::vector<std::string>& icons, const std::vector<std::string>& hints);
  void SetHint(int star);  // none without a star
  void HideHint();

 private:
  std::vector<std::string> mIcons, mHints;  // resources and text keys
  int mCurIdx = 0;
  float mTxtDepth = 0;
  DESCRIBED(ReplayUI_BattleHintRef)
};

class ReplayUI : public Component {
 public:
  using BattleHintRef = ReplayUI_BattleHintRef;

  static constexpr std::array<int, 3> Scale = {1, 2, 4};  // speeds
  static inline const std::vector<std::string> TexNames = {
      "BattleHints/BattleDef01", "BattleHints/BattleDef02", "BattleHints/BattleDef03",
      "BattleHints/BattleDef04"};
  static inline const std::vector<std::string> HintStrKeys = {
      "BattleHints_Def01", "BattleHints_Def02", "BattleHints_Def03", "BattleHints_Def04"};

  Ref<Label> attackName;
  Ref<Node> btnAgain, btnSpeed;
  Ref<Label> lblSpeed, lblEndTime;
  int SpeedScale = 0;  // place in Scale
  Array<Ref<Image>> m_OverallDamageStars;
  Ref<Label> m_OverallDamagePercent;
  BattleHintRef hintRef;

  void OpenUI();
  void InitUI();
  void ReplayStart();
  void ReplayUpdate(int endTime, int releasedArmy);  // seconds left, units put down so far
  void ReplayComplete();
  void UpdateOverallDamageStars(int count);
  void UpdateOverallDamagePercent(int percent);

  void OnClickScaleSpeed();
  void OnClickPlayAgain();
  void OnClickReplayReturn();

  void StartPetReplay();
  void UpdatePetReplay(int endTime, int releasedArmy);
  void EndPetReplay();

  void onWake() override;
  void onDestroy() override;

 private:
  void ShowButtons(bool over);
  void ShowSpeed();
  void GoHome();
  void CloudFadeInEnd();
  void OnPetReplayCloudEnd();

  int mReplayStars = 0;
  int mLastEndTime = 0;
  DESCRIBED(ReplayUI)
};
