// A troop that a barracks can train. A click trains one. Its stars for levels are shared by all
// cards.
#pragma once

#include "base_ui/training/TrainCard.h"

class QuvUIBase;
namespace QuvUI {
struct ITouchListener;
}

class SoldierCard_Train : public TrainCard {
 public:
  using UnavailableReason = ::UnavailableReason;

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

  void OnPress(bool isDown);
  void OnClick();
  void OnDrag(Vec2 pixels);
  void onFrame() override;

  // Shows as many stars as there are levels, copied from the first.
  static void SetSoldierStars(Node* star, std::vector<Ref<Node>>& stars, int level);
  static void SetStarsGrayScale(const std::vector<Ref<Node>>& stars, float grey);

 private:
  void ShowLevel(int level) override;
  std::string LevelLimit() const override;
  const char* NoSpaceText() const override { return "ITT_NOMORESPACE"; }

  std::vector<Ref<Node>> mLvStars;
  bool mIsContinue = false;  // the press counts as holding
  bool mIsPress = false;
  float mPressTime = 0;
  Ref<QuvUI::ITouchListener> mLister;
  DESCRIBED(SoldierCard_Train)
};
