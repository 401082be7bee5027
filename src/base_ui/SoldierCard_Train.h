// A troop that a barracks can train, with its price or the reason why not. A click trains one,
// holding the card trains more. Its stars for levels are shared by all cards.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class Node;
class QuvUIBase;
class TrainingUI;
enum Resource : int;
namespace QuvUI {
struct ITouchListener;
}

class SoldierCard_Train : public Component {
 public:
  enum class UnavailableReason : int {
    None = 0,
    NoSpace = 1,      // in the queue
    LevelLimited = 2  // the building's level is too low
  };

  static constexpr Color sNormalColor{1, 1, 1, 1}, sDisabledColor{1, 1, 1, 0.3f};

  Ref<Label> m_Count, m_Cost;
  Ref<Image> m_Icon, m_ResourceIcon;
  Ref<Label> m_RequirementText;
  Ref<Image> m_Background;
  Ref<Node> m_EnabledUIRoot, m_DisabledUIRoot;
  Ref<Node> pfbStar;
  float continueTime = 1;  // seconds until a press counts as holding

  // For the training panel, or for another listener; available, or not.
  void Init(QuvUIBase* root, int id, int count, int cost, Resource resourceType, int level,
            const std::string& name);
  void Init(QuvUIBase* root, int id, const std::string& name, const std::string& requirementText,
            UnavailableReason reason);
  void Init(QuvUI::ITouchListener* listener, int id, int count, int cost, Resource resourceType,
            int level, const std::string& name);
  void Init(QuvUI::ITouchListener* listener, int id, const std::string& name,
            const std::string& requirementText, UnavailableReason reason);
  void UpdateData(int count, int cost, Resource resourceType, int level);
  void UpdateData(const std::string& requirementText, UnavailableReason reason);
  void UpdateCount(int count);
  int GetItemId() const { return mId; }
  UnavailableReason unavailableReason() const { return mUnavailableReason; }

  void OnInfoClick();
  void OnPress(bool isDown);
  void OnClick();
  void OnDrag(Vec2 pixels);
  void onFrame() override;

  // Shows as many stars as there are levels, copied from the first.
  static void SetSoldierStars(Node* star, std::vector<Ref<Node>>& stars, int level);
  static void SetStarsGrayScale(const std::vector<Ref<Node>>& stars, float grey);

 private:
  void ShowTroop(int id, const std::string& name);
  void Show(UnavailableReason reason);
  void StartTrain();

  std::vector<Ref<Node>> mLvStars;
  int mId = 0;
  UnavailableReason mUnavailableReason = UnavailableReason::None;
  Ref<TrainingUI> mMessageReceiver;
  bool mIsContinue = false;  // the press counts as holding
  bool mIsPress = false;
  float mPressTime = 0;
  Ref<QuvUI::ITouchListener> mLister;
  DESCRIBED(SoldierCard_Train)
};
