// The steps of a guide: each points at something, selects it or lets the villager speak. One that
// does not find its target yet is tried again in the next frames, a limited number of times.
#pragma once

#include "game/objects/QELObjectID.h"

class BoxCollider;

// Tables name the steps by these names.
enum class ActionSk : int {
  ClickButton = 0,
  SelectBuilding = 1,
  ShowAvatar = 2,
  SelectResearchCard = 3
};

class IGuildStep {
 public:
  virtual ~IGuildStep() = default;
  virtual void Execute() = 0;
  int Retry() const { return mRetry; }  // failures in a row
  void Retry(int times) { mRetry = times; }
  virtual void Reset() { mRetry = 0; }

 protected:
  int mRetry = 0;
};

class GuildStepClickButton : public IGuildStep {
 public:
  explicit GuildStepClickButton(std::string path) : mColliderPath(std::move(path)) {}
  void Execute() override;
  void Reset() override;

 private:
  std::string mColliderPath;  // in the scene
  Ref<BoxCollider> mCollider;
};

// Selects the first building of a kind that is not being upgraded, up to a level.
class GuildStepSelectBuilding : public IGuildStep {
 public:
  static constexpr int AnyLevel = 99999;
  explicit GuildStepSelectBuilding(QELObjectID type, int maxLevel = AnyLevel)
      : mBuildingType(type), mMaxLevel(maxLevel) {}
  void Execute() override;

 private:
  QELObjectID mBuildingType;
  int mMaxLevel;
};

class GuildStepShowAvatar : public IGuildStep {
 public:
  explicit GuildStepShowAvatar(std::string message) : mMsg(std::move(message)) {}
  void Execute() override;

 private:
  std::string mMsg;  // a text key
};

// Points at the card of a troop or spell in the list of researches.
class GuildStepSelectResearchCard : public IGuildStep {
 public:
  GuildStepSelectResearchCard(std::string path, QELObjectID research)
      : mRootPath(std::move(path)), mResearchId(research) {}
  void Execute() override;

 private:
  std::string mRootPath;  // of the list
  QELObjectID mResearchId;
  Ref<BoxCollider> mCollider;
};
