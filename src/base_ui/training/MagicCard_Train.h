// A spell that the alchemy factory can make, with its price or the reason why not. A press makes
// one, holding the card makes more.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class MagicTrainingUI;
class Node;
enum Resource : int;

enum class UnavailableReason : int {
  None = 0,
  NoSpace = 1,      // in the factory
  LevelLimited = 2  // the factory's level is too low
};

class MagicCard_Train : public Component {
 public:
  static constexpr Color sNormalColor{1, 1, 1, 1}, sDisabledColor{1, 1, 1, 0.3f};

  Ref<Label> m_Count, m_Cost, m_RequirementText;
  Array<Ref<Node>> m_LevelStars;
  Ref<Image> m_Icon, m_ResourceIcon, m_Background;
  Ref<Node> m_EnabledUIRoot, m_DisabledUIRoot;
  Ref<Node> m_BtnInfo;

  // Available, or not.
  void Init(MagicTrainingUI* root, int id, int count, int cost, Resource resourceType, int level,
            const std::string& name);
  void Init(MagicTrainingUI* root, int id, int count, const std::string& name,
            const std::string& requirementText, UnavailableReason reason);
  void UpdateData(int count, int cost, Resource resourceType, int level);
  void UpdateData(const std::string& requirementText, UnavailableReason reason);
  void UpdateCount(int count);
  void HideCard();  // of a spell that is not released yet: it shows a lock and takes no clicks
  int GetItemId() const { return mId; }
  UnavailableReason unavailableReason() const { return mUnavailableReason; }

  void OnPress(bool isDown);
  void OnInfoClick();

 private:
  void ShowSpell(MagicTrainingUI* root, int id, const std::string& name);
  void Show(UnavailableReason reason);

  int mId = 0;
  UnavailableReason mUnavailableReason = UnavailableReason::None;
  Ref<MagicTrainingUI> mMessageReceiver;
  DESCRIBED(MagicCard_Train)
};
