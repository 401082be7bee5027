// Flies in when an achievement has been reached and shows its stars one after the other. What comes
// meanwhile waits, the newest first.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class Particles;
struct QELAchievementData;

class PopupAchievementUI : public Component {
 public:
  enum class Step : int {
    Sleep = 0,
    Wakeup = 1,
    Flyin = 2,
    FadeinStar0 = 3,
    FadeinStar1 = 4,
    FadeinStar2 = 5,
    Waiting = 6,
    Flyout = 7
  };

  std::vector<Ref<Image>> m_Stars;  // three
  Ref<Image> m_Shine, m_Shine2;
  Ref<Label> m_Title;
  Ref<Particles> m_PS;
  Vec2 m_ShineRandomSize;  // the smallest and the largest scale
  float m_ShineMaxAlpha = 0;
  float m_ShineInterval = 0;  // times are in seconds
  float m_FlyinPositionX = 0;
  float m_FlyDuration = 0;
  float m_StarEnlargeFactor = 0;  // from which a star shrinks to its size
  float m_StarFadeDuration = 0;
  float m_WaitingDuration = 0;
  float m_WakeupDuration = 0;

  void Play(const std::shared_ptr<QELAchievementData>& achievement);
  void Init();  // hides the stars

  void onStart() override;
  void onFrame() override;

 private:
  void Go(Step step);
  float Share(float duration) const;
  void FlyTo(float share);  // of the way into the screen
  void PlayNext();
  void Shine();
  void BeginFadeStar(int star);  // or waits, when it was not reached
  bool FadingStar(int star);     // true when it is done

  Step mStep = Step::Sleep;
  double mStepBeginTime = 0;
  Vec3 mStarEndSize;
  int mCompleteAchievementStep = -1;  // the last one reached
  std::vector<std::shared_ptr<QELAchievementData>> mStack;
  DESCRIBED(PopupAchievementUI)
};
