// Cards of a barracks' or spell factory's own queue: what is trained, how many, and how far the
// first one is. A click cancels one unit, holding the card cancels more.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class Node;
class QuvUIBase;
class TrainingPanel;
struct ArmyData;
namespace QuvUI {
struct ITouchListener;
}

class TrainingQueueCard : public Component {
 public:
  Ref<Label> m_Count, m_RemainTime;
  Ref<Image> m_Icon, m_Progress;
  Ref<Node> m_RemainTimeRoot;

  // A progress below 0 without a time means that the queue has stopped.
  void Init(QuvUIBase* root, int id, const std::string& name, float progress,
            const std::string& remainTime, int count);
  void UpdateData(const std::string& name, float progress, const std::string& remainTime,
                  int count);
  void UpdateRemainTime(float progress, const std::string& remainTime);
  int GetItemId() const { return mId; }

  void OnPress(bool isDown);
  virtual void OnClick();

 protected:
  void Show(const std::string& icon, int count);

 private:
  int mId = 0;
  Ref<TrainingPanel> mMessageReceiver;  // none when a listener takes the clicks
  DESCRIBED(TrainingQueueCard)
};

class TrainingSoldierCard : public TrainingQueueCard {
 public:
  void SetArmyData(QuvUI::ITouchListener* listener, const std::shared_ptr<ArmyData>& data);
  const std::shared_ptr<ArmyData>& Data() const { return mData; }
  void RefreshUI();

  void OnClick() override;

 private:
  std::shared_ptr<ArmyData> mData;
  Ref<QuvUI::ITouchListener> mListener;
  DESCRIBED(TrainingSoldierCard)
};

class TrainingMagicCard : public TrainingQueueCard {
  DESCRIBED(TrainingMagicCard)
};
