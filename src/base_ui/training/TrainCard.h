// A unit that a building can train, with its price or the reason why not. Who holds the card trains
// one after another.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class Node;
class TrainingPanel;
enum Resource : int;

enum class UnavailableReason : int {
  None = 0,
  NoSpace = 1,      // in the queue
  LevelLimited = 2  // the building's level is too low
};

class TrainCard : public Component {
 public:
  static constexpr Color sNormalColor{1, 1, 1, 1}, sDisabledColor{1, 1, 1, 0.3f};

  Ref<Label> m_Count, m_Cost, m_RequirementText;
  Ref<Image> m_Icon, m_ResourceIcon, m_Background;
  Ref<Node> m_EnabledUIRoot, m_DisabledUIRoot;

  // Available, or not.
  void UpdateData(int count, int cost, Resource resourceType, int level);
  void UpdateData(const std::string& requirementText, UnavailableReason reason);
  void UpdateCount(int count);
  int GetItemId() const { return mId; }
  UnavailableReason unavailableReason() const { return mUnavailableReason; }

  void OnInfoClick();

 protected:
  void ShowUnit(int id, const std::string& name);
  void Show(UnavailableReason reason);
  void StartTrain();  // or tells the player why not
  virtual void ShowLevel(int level) = 0;
  virtual std::string LevelLimit() const = 0;  // which level the building needs
  virtual const char* NoSpaceText() const = 0;

  int mId = 0;
  UnavailableReason mUnavailableReason = UnavailableReason::None;
  Ref<TrainingPanel> mMessageReceiver;  // none when a listener takes the clicks
  DESCRIBED(TrainCard)
};
