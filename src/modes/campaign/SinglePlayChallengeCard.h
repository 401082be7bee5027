// A challenge against the computer on the attack menu. It begins the battle or the sweep.
// Challenges come with the program or from the dungeon table.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class Node;
class ZVSnsEvent;
enum class LevelSaveData_Difficulty : int;
struct LevelSaveData_Challenge;
namespace Conf {
struct ChallengeConf;
}

class SinglePlayChallengeCard : public Component {
 public:
  Ref<Image> m_SprBgMedal, m_SprId;
  std::vector<Ref<Node>> m_Stars;
  Ref<Label> txtName;

  // With the challenge listed before it, if there is one.
  void Init(const std::shared_ptr<LevelSaveData_Challenge>& data, int index,
            const std::shared_ptr<LevelSaveData_Challenge>& previousChallenge);
  void Init(const std::shared_ptr<Conf::ChallengeConf>& data, int index,
            const std::shared_ptr<Conf::ChallengeConf>& preCfg);
  void OnClick();
  // The captions of the two choices, as scripts tell them.
  void OnPlayChallengedConfirm(const std::string& bResult);
  void OnPlayNewChallengedConfirm(const std::string& bResult);
  void EnterSingleBattle();
  void OnSingleMapDataReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void CloudFadeInEnd();
  void onBagFullConfirm(bool bConfirm);

 private:
  void Enter();
  void Sweep();
  void Show(LevelSaveData_Difficulty difficulty, bool extra, int index, int stars);

  std::shared_ptr<LevelSaveData_Challenge> mChallenge;  // one of these two
  std::shared_ptr<Conf::ChallengeConf> mNewData;
  bool mIsEnable = false;
  bool mIsPreStageComplete = true;  // the stage that unlocks it
  DESCRIBED(SinglePlayChallengeCard)
};
